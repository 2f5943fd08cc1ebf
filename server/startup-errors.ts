interface Fault extends Error {
  code?: string;
  syscall?: string;
  port?: number;
}

/** Its text tells people all they need. */
export class OperatorError extends Error {}

const remedies: [codes: RegExp, remedy: (fault: Fault) => string][] = [
  [
    /^EADDRINUSE$/,
    ({ port }) => `Port ${port} is taken. End what runs there, or choose another one with PORT=${port! + 1}.`,
  ],
  [/^(ENOTFOUND|EAI_AGAIN|EADDRNOTAVAIL)$/, () => "HOST must be a name or an address of this machine."],
  [/^(EEXIST|ENOTDIR)$/, ({ message }) => `${message}. DATA_DIR must be a folder.`],
  [/^(ENOSPC|SQLITE_FULL|SQLITE_IOERR)/, () => "The disk is full, or broken. Make room, and start again."],
  [
    /^SQLITE_(CORRUPT|NOTADB)/,
    () => 'accounts.db is damaged. README.md says under "Accounts" how to go back to a backup.',
  ],
  [/^SQLITE_BUSY/, () => "Another program keeps accounts.db to itself. End it, and start again."],
  [
    /^(EACCES|EPERM|EROFS)$/,
    ({ message, syscall }) =>
      `${message}. ${syscall === "listen" ? "Choose another PORT." : "Let this user write there, or choose another DATA_DIR."}`,
  ],
];

/** What went wrong and what to do about it, in one line; undefined for a fault of the program. */
export function remedyFor(fault: Fault): string | undefined {
  if (fault instanceof OperatorError) return fault.message;
  return remedies.find(([codes]) => codes.test(fault.code ?? ""))?.[1](fault);
}

/** Whoever starts a program reads what keeps it from running, without a word about its inside. */
export function exitWithRemedy(): void {
  process.once("uncaughtException", (fault) => {
    console.error(remedyFor(fault) ?? fault);
    process.exit(1);
  });
}
