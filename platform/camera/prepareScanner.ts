/** Does nothing, because phones can read codes. */
export async function prepareScanner(): Promise<void> {}
