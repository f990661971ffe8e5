import decoderUrl from 'zxing-wasm/reader/zxing_reader.wasm';

/** Loads a decoder for browsers that can't read QR codes and barcodes. */
export async function prepareScanner(): Promise<void> {
  if ('BarcodeDetector' in globalThis) return;
  const { prepareZXingModule } = await import('barcode-detector');
  // With other `OVERRIDES`, the decoder may load its WebAssembly file again.
  prepareZXingModule({ overrides: OVERRIDES });
}

// Without this URL, expo-camera would load the file from a public host.
const OVERRIDES = { locateFile: () => decoderUrl };
