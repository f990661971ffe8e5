/** Phones can read QR codes and barcodes without a decoder. */
export async function prepareScanner(): Promise<void> {}
