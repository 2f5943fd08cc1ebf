// The sounds of Latin American Spanish, for the pronunciation trainer. `_` marks the letters that carry the sound.

interface Sound {
  /** The letters that spell the sound: "B", or "ai/ay" for two spellings. */
  letters: string;
  /** Tells apart sounds of the same letter ("hard", "soft"), or names the letter that sounds the same ("like B"). */
  variant?: string;
  /** Whether English speakers have to learn the sound. */
  isNew?: true;
  how: string;
  words: Record<string, string>;
  /** Text of the recording, if it isn't `letters`. */
  say?: string;
}

export const soundGroups: readonly { title: string; sounds: readonly Sound[] }[] = [
  {
    title: "Consonants",
    sounds: [
      {
        letters: "B",
        how: "At the start of a phrase and after _m_, like the b of _boat_. Between vowels the lips come close but never quite shut: _lobo_, _la boca_.",
        words: { _b_oca: "mouth", _b_arco: "ship", tam_b_or: "drum", lo_b_o: "wolf", _b_e_b_é: "baby" },
      },
      {
        letters: "C",
        variant: "hard",
        how: "Before _a_, _o_, _u_ and consonants, like the c of _scar_: without the puff of air that follows the c of car.",
        words: { _c_asa: "house", _c_omer: "to eat", _c_uchara: "spoon", _c_laro: "clear", a_c_tor: "actor" },
      },
      {
        letters: "C",
        variant: "soft",
        how: "Before _e_ and _i_, like the s of _sun_. In most of Spain you will hear the th of _think_ instead.",
        words: { _c_ena: "dinner", _c_ielo: "sky", _c_iudad: "city", do_c_e: "twelve", co_c_ina: "kitchen" },
      },
      {
        letters: "D",
        variant: "hard",
        how: "At the start of a phrase and after _n_ or _l_, like the d of _day_, but with the tongue against the upper teeth.",
        words: { _d_ía: "day", _d_inero: "money", _d_ónde: "where", fal_d_a: "skirt", cuan_d_o: "when" },
      },
      {
        letters: "D",
        variant: "soft",
        isNew: true,
        how: "Between vowels and at the end of a word, like the th of _this_, only softer. Let the air flow past your tongue.",
        words: { na_d_a: "nothing", to_d_o: "everything", mie_d_o: "fear", ca_d_a: "each", uste_d_: "you" },
      },
      {
        letters: "F",
        how: "Like the f of _fun_. Spanish never writes ph for it: a phone is a _teléfono_.",
        words: {
          _f_lor: "flower",
          _f_uego: "fire",
          _f_oto: "photo",
          di_f_ícil: "difficult",
          telé_f_ono: "phone",
        },
      },
      {
        letters: "G",
        variant: "hard",
        how: "At the start of a phrase and after _n_, like the g of _go_. Before e and i it is written _gu_, and that u is silent.",
        words: { _g_ato: "cat", _g_rande: "big", _g_ol: "goal", man_g_o: "mango", _gu_itarra: "guitar" },
      },
      {
        letters: "G",
        variant: "soft",
        isNew: true,
        how: "Between vowels the g melts: start the g of _go_, but don't let your tongue close the way. Air keeps flowing.",
        words: { ami_g_o: "friend", lu_g_ar: "place", ju_g_o: "juice", pa_g_ar: "to pay", la_g_o: "lake" },
      },
      {
        letters: "G",
        variant: "like J",
        isNew: true,
        how: "Before _e_ and _i_ it sounds like the Spanish j: an h from the back of the mouth. Never like the g of _gin_.",
        words: {
          _g_ente: "people",
          _g_irar: "to turn",
          _g_igante: "giant",
          pá_g_ina: "page",
          má_g_ico: "magical",
        },
      },
      {
        letters: "H",
        isNew: true,
        how: "Always silent, like the h of _hour_. Pretend it isn't there, and start with the vowel: _hola_ is said ola.",
        words: { _h_ola: "hello", _h_ijo: "son", _h_otel: "hotel", a_h_ora: "now", almo_h_ada: "pillow" },
      },
      {
        letters: "J",
        isNew: true,
        how: "Like a strong h from the back of the mouth, as if you breathed on a cold window. Never like the j of _jam_.",
        words: { _j_ugar: "to play", _j_ueves: "Thursday", ca_j_a: "box", vie_j_o: "old", traba_j_o: "work" },
      },
      {
        letters: "K",
        how: "Like the k of _sky_. You will only meet it in words that Spanish took from other languages.",
        words: {
          _k_ilo: "kilo",
          _k_oala: "koala",
          _k_iwi: "kiwi",
          _k_arate: "karate",
          _k_ilómetro: "kilometer",
        },
      },
      {
        letters: "L",
        how: "Like the l of _leaf_, light and clear, even at the end of a word, where English makes it dark: _sol_.",
        words: { _l_ibro: "book", _l_imón: "lemon", ma_l_o: "bad", so_l_: "sun", pape_l_: "paper" },
      },
      {
        letters: "M",
        how: "Like the m of _moon_. At the end of a word it is rare, and often sounds like an n: _álbum_.",
        words: { _m_ano: "hand", _m_adre: "mother", _m_undo: "world", a_m_or: "love", pri_m_o: "cousin" },
      },
      {
        letters: "N",
        how: "Like the n of _nine_. Before b, p and v the lips are quicker and turn it into an m: _un beso_ is said um beso.",
        words: { _n_oche: "night", _n_ueve: "nine", _n_ombre: "name", ve_n_ta_n_a: "window", jamó_n_: "ham" },
      },
      {
        letters: "Ñ",
        isNew: true,
        how: "Like the ny of _canyon_, but in one sound. Press the middle of your tongue, not its tip, against the roof of your mouth.",
        words: {
          a_ñ_o: "year",
          ni_ñ_o: "boy",
          ba_ñ_o: "bathroom",
          ma_ñ_ana: "morning",
          espa_ñ_ol: "Spanish",
        },
      },
      {
        letters: "P",
        how: "Like the p of _spin_, without a puff of air. Hold your hand in front of your mouth: you should feel next to nothing.",
        words: { _p_an: "bread", _p_adre: "father", _p_elo: "hair", so_p_a: "soup", ma_p_a: "map" },
      },
      {
        letters: "Q",
        how: "Always written _qu_, and only before e and i. It sounds like the k of _sky_; the u is silent.",
        words: {
          _qu_eso: "cheese",
          _qu_ince: "fifteen",
          _qu_erer: "to want",
          par_qu_e: "park",
          bos_qu_e: "forest",
        },
      },
      {
        letters: "R",
        isNew: true,
        how: "One quick tap of the tongue behind the upper teeth, like the tt of an American _butter_. At the start of a word it is rolled, like rr.",
        words: { pe_r_o: "but", ca_r_a: "face", ho_r_a: "hour", t_r_es: "three", ma_r_: "sea" },
      },
      {
        letters: "S",
        how: "Like the s of _sun_, between vowels too. English rose has a buzz in it; Spanish _rosa_ doesn't.",
        words: { _s_al: "salt", _s_emana: "week", me_s_a: "table", ro_s_a: "rose", lune_s_: "Monday" },
      },
      {
        letters: "T",
        how: "Like the t of _stop_, without a puff of air, and with the tongue against the upper teeth. It stays crisp between vowels.",
        words: { _t_arde: "late", _t_omar: "to take", fru_t_a: "fruit", car_t_a: "letter", zapa_t_o: "shoe" },
      },
      {
        letters: "V",
        variant: "like B",
        isNew: true,
        how: "Exactly like the Spanish _b_: your teeth never touch your lip. _Vaca_, a cow, sounds the same as _baca_, a roof rack.",
        words: { _v_ida: "life", _v_aca: "cow", _v_erde: "green", jo_v_en: "young", no_v_io: "boyfriend" },
      },
      {
        letters: "X",
        how: "Like the x of _taxi_. In _México_ and a few other names it sounds like the Spanish j.",
        words: { ta_x_i: "taxi", e_x_amen: "exam", é_x_ito: "success", te_x_to: "text", pró_x_imo: "next" },
      },
      {
        letters: "Y",
        how: "Like the y of _yes_, a little stronger. In Argentina and Uruguay it sounds like the sh of _shoe_.",
        words: { _y_o: "I", _y_a: "already", a_y_er: "yesterday", pla_y_a: "beach", ma_y_o: "May" },
      },
      {
        letters: "Z",
        variant: "like S",
        isNew: true,
        how: "Like the s of _sun_, never like the buzzing z of _zoo_. In most of Spain you will hear the th of _think_ instead.",
        words: {
          _z_ona: "area",
          a_z_úcar: "sugar",
          man_z_ana: "apple",
          lu_z_: "light",
          feli_z_: "happy",
        },
      },
    ],
  },
  {
    title: "Double Consonants",
    sounds: [
      {
        letters: "CC",
        say: "doble ce",
        how: "Two sounds, a k and then an s, like the cc of _accident_. It only comes before _e_ and _i_.",
        words: {
          a_cc_ión: "action",
          le_cc_ión: "lesson",
          dire_cc_ión: "address",
          a_cc_idente: "accident",
          di_cc_ionario: "dictionary",
        },
      },
      {
        letters: "CH",
        how: "Like the ch of _cheese_, in every word. It is never a k as in _echo_.",
        words: {
          _ch_ico: "boy",
          _ch_ocolate: "chocolate",
          o_ch_o: "eight",
          mu_ch_o: "a lot",
          le_ch_uga: "lettuce",
        },
      },
      {
        letters: "LL",
        isNew: true,
        how: "No l at all: it sounds like the y of _yes_, just as the Spanish y does. In Argentina and Uruguay like the sh of _shoe_.",
        words: { _ll_ave: "key", _ll_uvia: "rain", ca_ll_e: "street", si_ll_a: "chair", po_ll_o: "chicken" },
      },
      {
        letters: "RR",
        isNew: true,
        how: "The rolled r: rest the tip of your tongue behind the upper teeth, and let the air shake it. It matters: _pero_ is but, _perro_ is a dog.",
        words: { pe_rr_o: "dog", ca_rr_o: "car", to_rr_e: "tower", bu_rr_o: "donkey", aho_rr_ar: "to save" },
      },
    ],
  },
  {
    title: "Vowels",
    sounds: [
      {
        letters: "A",
        how: "Like the a of _father_, short and open. It never changes, wherever it stands: say _banana_ with three equal a's.",
        words: {
          _a_l_a_: "wing",
          p_a_p_a_: "potato",
          c_a_m_a_: "bed",
          b_a_n_a_n_a_: "banana",
          _a_lto: "tall",
        },
      },
      {
        letters: "E",
        isNew: true,
        how: "Like the start of the ey of _they_: stop before your mouth glides on toward ee. At the end of a word it is never silent.",
        words: {
          m_e_s: "month",
          tr_e_n: "train",
          l_e_ch_e_: "milk",
          b_e_b_e_r: "to drink",
          _e_l_e_fant_e_: "elephant",
        },
      },
      {
        letters: "I",
        isNew: true,
        how: "Like the ee of _see_, but short. Keep smiling: it never relaxes into the i of _sit_.",
        words: { m_i_l: "thousand", f_i_n: "end", c_i_nco: "five", v_i_s_i_ta: "visit", l_i_sto: "ready" },
      },
      {
        letters: "O",
        how: "Like the o of _more_, short, with round lips that keep still. It never glides away as in _go_.",
        words: {
          _o_j_o_: "eye",
          p_o_c_o_: "not much",
          l_o_c_o_: "crazy",
          r_o_j_o_: "red",
          c_o_l_o_r: "color",
        },
      },
      {
        letters: "U",
        isNew: true,
        how: "Like the oo of _moon_, but short, with round lips. Never like the u of _music_, which starts with a y.",
        words: { _u_no: "one", _u_va: "grape", l_u_na: "moon", n_u_be: "cloud", az_u_l: "blue" },
      },
      {
        letters: "Y",
        variant: "like I",
        say: "i",
        isNew: true,
        how: "On its own, and at the end of a word, the y is a vowel and sounds like the Spanish _i_.",
        words: { _y_: "and", re_y_: "king", ho_y_: "today", bue_y_: "ox", Urugua_y_: "Uruguay" },
      },
    ],
  },
  {
    title: "Diphthongs",
    sounds: [
      {
        letters: "ai/ay",
        isNew: true,
        how: "Spanish _a_ and _i_ in one beat, like the ie of _pie_. The first vowel is the strong one.",
        words: {
          _ai_re: "air",
          b_ai_lar: "to dance",
          p_ai_saje: "landscape",
          v_ai_nilla: "vanilla",
          h_ay_: "there is",
        },
      },
      {
        letters: "au",
        isNew: true,
        how: "Spanish _a_ and _u_ in one beat, like the ow of _now_. Never like the au of _August_.",
        words: {
          _au_to: "car",
          j_au_la: "cage",
          c_au_sa: "cause",
          _au_nque: "although",
          rest_au_rante: "restaurant",
        },
      },
      {
        letters: "ei/ey",
        isNew: true,
        how: "Spanish _e_ and _i_ in one beat, like the ay of _day_. Here the glide that a plain e must not have is right.",
        words: { s_ei_s: "six", r_ei_na: "queen", v_ei_nte: "twenty", ac_ei_te: "oil", l_ey_: "law" },
      },
      {
        letters: "eu",
        isNew: true,
        how: "English has nothing like it: say _eh_ and _oo_ quickly, one after the other, until they join. Never you, as in _Europe_.",
        words: {
          _eu_ro: "euro",
          _Eu_ropa: "Europe",
          d_eu_da: "debt",
          n_eu_tro: "neutral",
          n_eu_mático: "tire",
        },
      },
      {
        letters: "ia",
        isNew: true,
        how: "Like the ya of _yard_, in one beat. With an accent on the _í_ it becomes two: _día_.",
        words: {
          p_ia_no: "piano",
          grac_ia_s: "thanks",
          famil_ia_: "family",
          hac_ia_: "toward",
          estud_ia_r: "to study",
        },
      },
      {
        letters: "ie",
        isNew: true,
        how: "Like the ye of _yes_, in one beat. Both letters are heard, unlike in English _piece_.",
        words: { p_ie_: "foot", b_ie_n: "well", s_ie_te: "seven", n_ie_ve: "snow", t_ie_rra: "earth" },
      },
      {
        letters: "io",
        isNew: true,
        how: "Like the yo of _yogurt_, in one beat. With an accent on the _í_ it becomes two: _tío_.",
        words: {
          jul_io_: "July",
          prem_io_: "prize",
          limp_io_: "clean",
          id_io_ma: "language",
          lab_io_: "lip",
        },
      },
      {
        letters: "oi/oy",
        isNew: true,
        how: "Spanish _o_ and _i_ in one beat, like the oy of _boy_. Round your lips first, then smile.",
        words: {
          b_oi_na: "beret",
          her_oi_co: "heroic",
          c_oi_ncidir: "to coincide",
          s_oy_: "I am",
          conv_oy_: "convoy",
        },
      },
      {
        letters: "ua",
        isNew: true,
        how: "Like the wa of _wander_, in one beat. Start with round lips and open them wide.",
        words: { ag_ua_: "water", c_ua_tro: "four", g_ua_nte: "glove", ig_ua_l: "equal", leng_ua_: "tongue" },
      },
      {
        letters: "ue",
        isNew: true,
        how: "Like the we of _wet_, in one beat. After q, and mostly after g, the u is silent and only the e is left: _queso_.",
        words: { b_ue_no: "good", n_ue_vo: "new", h_ue_vo: "egg", p_ue_rta: "door", esc_ue_la: "school" },
      },
      {
        letters: "uo",
        isNew: true,
        how: "Like the wo of _worn_, in one beat. It is rare, and the lips stay round from start to end.",
        words: {
          c_uo_ta: "installment",
          antig_uo_: "ancient",
          contin_uo_: "continuous",
          individ_uo_: "individual",
          ard_uo_: "arduous",
        },
      },
      {
        letters: "ui/uy",
        isNew: true,
        how: "Like the word _we_, in one beat. After q, and mostly after g, the u is silent and only the i is left: _quince_.",
        words: {
          r_ui_do: "noise",
          c_ui_dar: "to look after",
          j_ui_cio: "judgment",
          b_ui_tre: "vulture",
          m_uy_: "very",
        },
      },
    ],
  },
  {
    title: "Other Sounds",
    sounds: [
      {
        letters: "Acento escrito",
        variant: "á, é, í, ó, ú",
        isNew: true,
        how: "The accent doesn't change the vowel: it shows which part of the word is the loud one. _Papa_ is a potato, _papá_ is dad.",
        words: { pap_á_: "dad", caf_é_: "coffee", aqu_í_: "here", adi_ó_s: "goodbye", m_ú_sica: "music" },
      },
    ],
  },
];

const sounds = soundGroups.flatMap((group) => group.sounds);
const withCourseMarkup = (text: string) => text.replace(/_([^_]+)_/g, "<strong>$1</strong>");

/** Each sound has its name and five words as entries. Their numbers go on from one sound to the next. */
export const pronunciationEntriesPerSound = 6;
export const foreignPronunciationEntries = sounds.flatMap(({ letters, words }) =>
  [`_${letters}_`, ...Object.keys(words)].map(withCourseMarkup),
);
export const englishPronunciationEntries = sounds.flatMap(({ letters, variant, words }) => [
  variant ?? letters,
  ...Object.values(words),
]);
export const soundDescriptions = sounds.map(({ how }) => withCourseMarkup(how));

export const pronunciationRecordingTexts = sounds.flatMap(({ letters, say, words }) => [
  say ?? letters.replace(/\/.*/, ""),
  ...Object.keys(words).map((word) => word.replaceAll("_", "")),
]);

export const pronunciationRecordingPaths = (entry: number) => ({
  male: `pronun/sounds/pronun${entry}.mp3`,
  female: `pronun/sounds/fpronun${entry}.mp3`,
});
