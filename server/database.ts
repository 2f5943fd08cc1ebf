import { chmodSync, closeSync, mkdirSync, openSync } from "node:fs";
import { join } from "node:path";
import Database from "libsql";

export type { Database, Statement } from "libsql";

const tables = `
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

export function openDatabase(dataDir: string): Database.Database {
  mkdirSync(dataDir, { recursive: true });
  const file = join(dataDir, "accounts.db");
  // Other users of the machine have no business here. SQLite gives its side files the rights of the database.
  closeSync(openSync(file, "a", 0o600));
  chmodSync(file, 0o600);
  const database = new Database(file);
  // Commands write beside the running server: whoever finds the file busy waits. An update is answered when it
  // stands on the disk: the device then counts on it, and takes over the record at its next login.
  database.exec(`PRAGMA busy_timeout = 5000; PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL;
    PRAGMA foreign_keys = ON;`);
  database.exec(tables);
  return database;
}
