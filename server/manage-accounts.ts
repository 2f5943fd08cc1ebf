import "./check-settings.ts";
import { parseArgs } from "node:util";
import { Accounts, generatePassword } from "./accounts/accounts.ts";
import { openDatabase } from "./accounts/database.ts";
import { warnIfNoAccounts } from "./accounts/first-account.ts";
import { deleteUnsentMailOf } from "./accounts/unsent-mail.ts";
import { AccountCommands } from "./commands/account-commands.ts";
import { backUpDatabase, safeBackupPath } from "./commands/backup.ts";
import { addOrResetSampleAccounts, sampleAccounts, samplePassword } from "./commands/sample-accounts.ts";
import { errorAdvice } from "./operator-errors.ts";
import { readSettings } from "./settings.ts";

const usage = `npm run accounts -- list
    Shows all accounts, group by group.
npm run accounts -- add E-MAIL "NAME" [--password PASSWORD] [--group "GROUP"]
    Adds an account, and prints its password. The first account of a group is its administrator.
npm run accounts -- change E-MAIL [--email E-MAIL] [--name "NAME"] [--group "GROUP"] [--password PASSWORD] [--admin yes|no]
    Changes what the options name. --password "" sets a new password and prints it. --group "" means no group.
    Other administrators can't take the right back that --admin yes gives.
npm run accounts -- remove E-MAIL
    Removes an account with all its progress. Backups still contain it.
npm run accounts -- backup FILE
    Copies the database into a new file, also while the server runs.
npm run accounts -- trial
    Adds accounts for special cases, or resets them. Needs DEVELOPMENT=open.`;

const optionsOf: Record<string, readonly string[]> = {
  list: [],
  add: ["password", "group"],
  change: ["email", "name", "group", "password", "admin"],
  remove: [],
  backup: [],
  trial: [],
};

// Ends without an error if the reader of the output stops early, for example "| head".
process.stdout.on("error", () => process.exit());

const settings = readSettings(process.env);
const open = () => {
  const database = openDatabase(settings.dataDir);
  const accounts = new Accounts(database);
  warnIfNoAccounts(accounts, settings.dataDir);
  return { accounts, commands: new AccountCommands(database, accounts) };
};
const print = (lines: readonly string[]) => {
  for (const line of lines) console.log(line);
};
try {
  const { positionals, values } = parseArgs({
    allowPositionals: true,
    options: {
      email: { type: "string" },
      name: { type: "string" },
      password: { type: "string" },
      group: { type: "string" },
      admin: { type: "string" },
      help: { type: "boolean" },
    },
  });
  const [command, first, ...more] = positionals;
  const name = command === "add" ? more.shift() : undefined;
  const options = optionsOf[command ?? ""];
  if (options && more.length > 0)
    throw new Error(`What is "${more.join(" ")}"? Use dashes and quotes like this:
npm run accounts -- add ana@example.org "Ana López" --group "Evening class"`);
  const unsupported = options && Object.keys(values).find((option) => !options.includes(option));
  if (unsupported) throw new Error(`"${command}" takes no --${unsupported}.`);
  if (values.admin !== undefined && !/^(yes|no)$/.test(values.admin))
    throw new Error('--admin is "yes" or "no".');
  const { email, group } = values;
  const isAdmin = values.admin === undefined ? undefined : values.admin === "yes";
  const password = values.password || generatePassword();
  if (command === "list") {
    print(open().commands.list());
  } else if (command === "add" && first && name) {
    const { accounts, commands } = open();
    const account = await accounts.add({ email: first, name, password, group });
    print([`Log in with ${account.email} and ${password}`, commands.groupRole(account.email, true)]);
  } else if (command === "change" && first && Object.keys(values).length > 0) {
    const newPassword = values.password === undefined ? undefined : password;
    const changes = { email, name: values.name, group, password: newPassword, isAdmin };
    print(await open().commands.change(first, changes));
  } else if (command === "remove" && first) {
    const { messages, emails } = open().commands.remove(first);
    deleteUnsentMailOf(settings.dataDir, emails);
    print(messages);
  } else if (command === "backup" && first) {
    const file = safeBackupPath(first, settings.dataDir);
    backUpDatabase(settings.dataDir, file);
    console.log(`All accounts are copied to ${file}`);
  } else if (command === "trial") {
    if (!settings.development)
      throw new Error(
        "Everybody knows the password of the trial accounts: only DEVELOPMENT=open allows them.",
      );
    await addOrResetSampleAccounts(open().accounts);
    console.log(`Log in with the password ${samplePassword} and`);
    for (const { email, shows } of sampleAccounts) console.log(`  ${email.padEnd(22)} ${shows}`);
  } else {
    console.log(usage);
    process.exitCode = 1;
  }
} catch (error) {
  console.error(errorAdvice(error as Error) ?? (error as Error).message);
  process.exitCode = 1;
}
