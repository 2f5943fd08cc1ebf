import { parseArgs } from "node:util";
import { Accounts, inventPassword } from "./accounts.ts";
import { openDatabase } from "./database.ts";
import { settingsFrom } from "./settings.ts";
import { addTrialAccounts, trialAccounts, trialPassword } from "./trial-accounts.ts";

const usage = `npm run accounts -- add E-MAIL NAME [--password PASSWORD] [--group GROUP]
    Adds an account. Without a password it gets one. The first account of a group is its administrator.
npm run accounts -- trial
    Adds accounts that show what the app does on special occasions, or sets them back. Needs DEVELOPMENT=open.`;

const settings = settingsFrom(process.env);
const accounts = () => new Accounts(openDatabase(settings.dataDir));

try {
  const { positionals, values } = parseArgs({
    allowPositionals: true,
    options: { password: { type: "string" }, group: { type: "string" } },
  });
  const [command, email, name] = positionals;
  if (command === "add" && email && name) {
    const password = values.password ?? inventPassword();
    const account = await accounts().add({ email, name, password, group: values.group });
    console.log(`Log in with ${account.email} and ${password}`);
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
  console.error((error as Error).message);
  process.exitCode = 1;
}
