/** Phones need no decoder. */
export async function prepareScanner(): Promise<void> {}
