import decoderUrl from 'zxing-wasm/reader/zxing_reader.wasm';

/**
 * In a browser that cannot read codes, expo-camera loads a decoder, which would fetch its WebAssembly from a public
 * host. This points it to the copy that is served with the app. Both load only when a scanner opens.
 */
export async function prepareScanner(): Promise<void> {
  if ('BarcodeDetector' in globalThis) return;
  const { prepareZXingModule } = await import('barcode-detector');
  prepareZXingModule({ overrides: OVERRIDES });
}

// The decoder keeps its loaded module for as long as it is given the same overrides.
const OVERRIDES = { locateFile: () => decoderUrl };
