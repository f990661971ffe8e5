import decoderUrl from 'zxing-wasm/reader/zxing_reader.wasm';

/**
 * Prepares a decoder for browsers that can't read QR codes and barcodes. expo-camera would load the decoder's
 * WebAssembly from a public host, so this sets the URL of the copy that is served with the app.
 */
export async function prepareScanner(): Promise<void> {
  if ('BarcodeDetector' in globalThis) return;
  const { prepareZXingModule } = await import('barcode-detector');
  prepareZXingModule({ overrides: OVERRIDES });
}

// Tells the decoder where its WebAssembly is. Always pass this same object, because the decoder loads the file again if
// it gets another one.
const OVERRIDES = { locateFile: () => decoderUrl };
