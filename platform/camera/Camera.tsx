import { CameraView } from 'expo-camera';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { prepareScanner } from './prepareScanner';

export type CameraHandle = {
  /** Gives a URL of the photo that `fetch` can read. */
  takePhoto: () => Promise<string>;
};

export type CameraProps = {
  facing: 'front' | 'back';
  /** Turns scanning on. It is called again and again for as long as a QR code or an EAN-13 barcode is in view. */
  onCodeScanned?: (text: string) => void;
  /** The device has no such camera, or it would not start. */
  onUnavailable?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<CameraHandle>;
};

/** The camera's live picture. Ask for the permission before rendering it. */
export function Camera({ onCodeScanned, onUnavailable, ref, ...viewProps }: CameraProps) {
  const view = useRef<CameraView>(null);
  const isScanning = !!onCodeScanned;

  useEffect(() => {
    // If the decoder does not load, no code is read; the picture still shows.
    if (isScanning) prepareScanner().catch(() => undefined);
  }, [isScanning]);

  useImperativeHandle(ref, () => ({
    async takePhoto() {
      const photo = await view.current?.takePictureAsync({ quality: 0.8, imageType: 'jpg' });
      if (!photo) throw new Error('The camera gave no photo');
      return photo.uri;
    },
  }));

  return (
    <CameraView
      {...viewProps}
      ref={view}
      onMountError={onUnavailable}
      barcodeScannerSettings={onCodeScanned && { barcodeTypes: ['qr', 'ean13'] }}
      onBarcodeScanned={onCodeScanned && (({ data }) => onCodeScanned(data))}
    />
  );
}
