import { parseArgs } from "node:util";
import { Accounts, inventPassword } from "./accounts.ts";
import { backUp, openDatabase } from "./database.ts";
import { sayIfNew } from "./first-account.ts";
import { settingsFrom } from "./settings.ts";
import { remedyFor } from "./start-faults.ts";
import { addTrialAccounts, trialAccounts, trialPassword } from "./trial-accounts.ts";

const usage = `npm run accounts -- add E-MAIL NAME [--password PASSWORD] [--group GROUP]
    Adds an account. Without a password it gets one. The first account of a group is its administrator.
npm run accounts -- backup FILE
    Copies the database into a new file, also while the server runs.
npm run accounts -- trial
    Adds accounts that show what the app does on special occasions, or sets them back. Needs DEVELOPMENT=open.`;

const settings = settingsFrom(process.env);
const accounts = () => {
  const opened = new Accounts(openDatabase(settings.dataDir));
  sayIfNew(opened, settings.dataDir);
  return opened;
};

try {
  const { positionals, values } = parseArgs({
    allowPositionals: true,
    options: { password: { type: "string" }, group: { type: "string" } },
  });
  const [command, first, name] = positionals;
  if (command === "add" && first && name) {
    const password = values.password ?? inventPassword();
    const account = await accounts().add({ email: first, name, password, group: values.group });
    console.log(`Log in with ${account.email} and ${password}`);
  } else if (command === "backup" && first) {
    backUp(settings.dataDir, first);
    console.log(`All accounts, as they are now, stand in ${first}`);
  } else if (command === "trial") {
    if (!settings.development)
      throw new Error(
        "Everybody knows the password of the trial accounts: only DEVELOPMENT=open allows them.",
      );
    await addTrialAccounts(accounts());
    console.log(`Log in with the password ${trialPassword} and`);
    for (const { email, shows } of trialAccounts) console.log(`  ${email.padEnd(22)} ${shows}`);
  } else {
    console.log(usage);
    process.exitCode = 1;
  }
} catch (error) {
  console.error(remedyFor(error as Error) ?? (error as Error).message);
  process.exitCode = 1;
}
