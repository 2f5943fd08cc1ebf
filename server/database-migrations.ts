/** Databases from before their versions were counted have some of them. */
const firstTables = `
  CREATE TABLE IF NOT EXISTS member_group (
    id INTEGER PRIMARY KEY,
    name TEXT NOT NULL UNIQUE
  ) STRICT;

  CREATE TABLE IF NOT EXISTS account (
    id INTEGER PRIMARY KEY,
    email TEXT NOT NULL,
    -- The e-mail in lower case: letter case never tells two accounts apart.
    email_key TEXT NOT NULL UNIQUE,
    name TEXT NOT NULL,
    password_hash TEXT NOT NULL,
    group_id INTEGER REFERENCES member_group,
    owns_group INTEGER NOT NULL DEFAULT 0,
    order_number INTEGER NOT NULL DEFAULT 1
  ) STRICT;

  CREATE TABLE IF NOT EXISTS reset_code (
    id INTEGER PRIMARY KEY,
    account_id INTEGER NOT NULL REFERENCES account,
    code_hash TEXT NOT NULL,
    expires INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX IF NOT EXISTS reset_code_of ON reset_code (account_id);

  -- Where a learner has logged in from: guesses at their password from elsewhere don't lock them out there.
  CREATE TABLE IF NOT EXISTS known_address (
    id INTEGER PRIMARY KEY,
    account_id INTEGER NOT NULL REFERENCES account,
    address TEXT NOT NULL,
    UNIQUE (account_id, address)
  ) STRICT;

  -- What a learner's record holds beyond the record of a new account.
  CREATE TABLE IF NOT EXISTS record_field (
    account_id INTEGER NOT NULL REFERENCES account,
    language TEXT NOT NULL,
    field INTEGER NOT NULL,
    value TEXT NOT NULL,
    PRIMARY KEY (account_id, language, field)
  ) STRICT, WITHOUT ROWID;

  -- The last send of a field that each device has made: an older one that comes late is passed over.
  CREATE TABLE IF NOT EXISTS last_turn (
    account_id INTEGER NOT NULL REFERENCES account,
    field INTEGER NOT NULL,
    device TEXT NOT NULL,
    number INTEGER NOT NULL,
    PRIMARY KEY (account_id, field, device)
  ) STRICT, WITHOUT ROWID;
`;

/** Devices that are logged in go on with the e-mail that their account had: else what they learn would be lost. */
const formerEmails = `
  CREATE TABLE former_email (
    email_key TEXT PRIMARY KEY,
    account_id INTEGER NOT NULL REFERENCES account
  ) STRICT, WITHOUT ROWID;
`;

/** A teacher's plan that was replaced or taken away can be brought back. */
const earlierPlans = `
  CREATE TABLE earlier_plan (
    account_id INTEGER NOT NULL REFERENCES account,
    language TEXT NOT NULL,
    text TEXT NOT NULL,
    PRIMARY KEY (account_id, language)
  ) STRICT, WITHOUT ROWID;
`;

/** Signs the tokens of devices that have logged in. */
const deviceKey = `
  CREATE TABLE device_key (key TEXT NOT NULL) STRICT;
  INSERT INTO device_key VALUES (hex(randomblob(32)));
`;

/** Without an index of its own each search read the long lists that it passed. */
const indexedRecords = `
  CREATE TABLE indexed_record_field (
    account_id INTEGER NOT NULL REFERENCES account,
    language TEXT NOT NULL,
    field INTEGER NOT NULL,
    value TEXT NOT NULL,
    PRIMARY KEY (account_id, language, field)
  ) STRICT;
  INSERT INTO indexed_record_field SELECT * FROM record_field;
  DROP TABLE record_field;
  ALTER TABLE indexed_record_field RENAME TO record_field;
`;

/**
 * What leads from each version of the database to the next; a new one goes through all. To change the tables add a step
 * at the end: the databases of those who run this have gone through the earlier ones as they stand here.
 */
export const migrations: readonly string[] = [
  firstTables,
  formerEmails,
  earlierPlans,
  deviceKey,
  indexedRecords,
];
