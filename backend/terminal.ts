/** What a developer reads in the terminal while the app runs. */
export const say = (line: string) => process.stdout.write(`${line}\n`);
