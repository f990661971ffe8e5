/**
 * Does nothing on phones. Some browsers can't read QR codes and barcodes, and load a decoder here
 * (`prepareScanner.web.ts`).
 */
export async function prepareScanner(): Promise<void> {}
