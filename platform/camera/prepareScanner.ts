/**
 * Does nothing on phones. For browsers that can't read QR codes and barcodes, `prepareScanner.web.ts` prepares a
 * decoder.
 */
export async function prepareScanner(): Promise<void> {}
