interface SystemError extends Error {
  code?: string;
  syscall?: string;
  port?: number;
}

/** An error whose message tells the operator what to do. It is printed without a stack trace. */
export class OperatorError extends Error {}

const remedies: [codes: RegExp, remedy: (error: SystemError) => string][] = [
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
  [/^SQLITE_BUSY/, () => "Another program has locked accounts.db. End it, and start again."],
  [
    /^(EACCES|EPERM|EROFS)$/,
    ({ message, syscall }) =>
      `${message}. ${syscall === "listen" ? "Choose another PORT." : "Let this user write there, or choose another DATA_DIR."}`,
  ],
];

/** Says in one line what went wrong and what to do. Returns undefined for bugs. */
export function errorAdvice(error: SystemError): string | undefined {
  if (error instanceof OperatorError) return error.message;
  return remedies.find(([codes]) => codes.test(error.code ?? ""))?.[1](error);
}

export function printAdviceOnCrash(): void {
  process.once("uncaughtException", (error) => {
    console.error(errorAdvice(error) ?? error);
    process.exit(1);
  });
}
