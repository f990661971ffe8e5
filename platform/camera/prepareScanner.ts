/** A phone reads codes by itself. */
export async function prepareScanner(): Promise<void> {}
