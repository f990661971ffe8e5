import { CameraView } from 'expo-camera';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { prepareScanner } from './prepareScanner';

export type CameraHandle = {
  /** Resolves with the photo's URL, for `createPhotoPart`. */
  takePhoto: () => Promise<string>;
};

export type CameraProps = {
  facing: 'front' | 'back';
  /** Called repeatedly while a QR code or an EAN-13 barcode is in view. */
  onCodeScanned?: (text: string) => void;
  /** Called if the camera doesn't start, or if iOS resets it later. */
  onUnavailable?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  ref?: Ref<CameraHandle>;
};

/** Request the permission before you render this. */
export function Camera({ onCodeScanned, onUnavailable, ref, ...viewProps }: CameraProps) {
  const view = useRef<CameraView>(null);
  const isScanning = !!onCodeScanned;

  useEffect(() => {
    // If this fails, some browsers can't read codes, but the camera still shows its picture.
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
