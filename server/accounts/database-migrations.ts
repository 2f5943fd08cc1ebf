/**
 * Creates the tables of the first version. The oldest databases have no version number, but already have some
 * of these tables.
 */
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

  -- Addresses from which a learner has logged in. Wrong guesses from elsewhere don't lock them out there.
  CREATE TABLE IF NOT EXISTS known_address (
    id INTEGER PRIMARY KEY,
    account_id INTEGER NOT NULL REFERENCES account,
    address TEXT NOT NULL,
    UNIQUE (account_id, address)
  ) STRICT;

  -- Fields of a learner's record that differ from the record of a new account.
  CREATE TABLE IF NOT EXISTS record_field (
    account_id INTEGER NOT NULL REFERENCES account,
    language TEXT NOT NULL,
    field INTEGER NOT NULL,
    value TEXT NOT NULL,
    PRIMARY KEY (account_id, language, field)
  ) STRICT, WITHOUT ROWID;

  -- Number of each device's last update of a field. Older updates that arrive late are ignored.
  CREATE TABLE IF NOT EXISTS last_turn (
    account_id INTEGER NOT NULL REFERENCES account,
    field INTEGER NOT NULL,
    device TEXT NOT NULL,
    number INTEGER NOT NULL,
    PRIMARY KEY (account_id, field, device)
  ) STRICT, WITHOUT ROWID;
`;

/** Former e-mail addresses of accounts. Devices that are still logged in keep sending the old address. */
const formerEmails = `
  CREATE TABLE former_email (
    email_key TEXT PRIMARY KEY,
    account_id INTEGER NOT NULL REFERENCES account
  ) STRICT, WITHOUT ROWID;
`;

const earlierPlans = `
  CREATE TABLE earlier_plan (
    account_id INTEGER NOT NULL REFERENCES account,
    language TEXT NOT NULL,
    text TEXT NOT NULL,
    PRIMARY KEY (account_id, language)
  ) STRICT, WITHOUT ROWID;
`;

const deviceKey = `
  CREATE TABLE device_key (key TEXT NOT NULL) STRICT;
  INSERT INTO device_key VALUES (hex(randomblob(32)));
`;

/**
 * Rebuilds the table so that its index contains only the keys. Before, it also contained the values, so each
 * search read long lists that it didn't need.
 */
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

/** Accounts get a random number, by which devices notice that an account was removed and added again. */
const creationIds = `
  ALTER TABLE account ADD COLUMN creation_id INTEGER NOT NULL DEFAULT 0;
`;

/**
 * Each entry changes the database to the next version. Add new entries at the end, and never edit the others:
 * existing databases have already run them.
 */
export const migrations: readonly string[] = [
  firstTables,
  formerEmails,
  earlierPlans,
  deviceKey,
  indexedRecords,
  creationIds,
];
