import { Camera, CameraView, scanFromURLAsync, type BarcodeType } from 'expo-camera';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

export type CodeCameraProps = {
  torch: boolean;
  /** Called again and again while a code is in view. */
  onRead: (text: string) => void;
  /** The camera was refused, or there is none. */
  onUnavailable: () => void;
};

const barcodeTypes: BarcodeType[] = [
  'qr',
  'code128',
  'code39',
  'code93',
  'ean13',
  'ean8',
  'upc_a',
  'upc_e',
  'itf14',
];

/** The back camera's picture over the whole of its parent; it runs while it is mounted. */
export function CodeCamera({ torch, onRead, onUnavailable }: CodeCameraProps) {
  const [allowed, setAllowed] = useState(false);
  const refused = useEffectEvent(onUnavailable);
  useEffect(() => {
    Camera.requestCameraPermissionsAsync().then(
      ({ granted }) => (granted ? setAllowed(true) : refused()),
      () => refused(),
    );
  }, []);
  if (!allowed) return null;
  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      facing="back"
      enableTorch={torch}
      barcodeScannerSettings={{ barcodeTypes }}
      onBarcodeScanned={({ data }) => onRead(data)}
      onMountError={onUnavailable}
    />
  );
}

/** The text of the code in a picture, if it holds one. */
export const readCodeIn = async (uri: string): Promise<string | undefined> =>
  (await scanFromURLAsync(uri, barcodeTypes))[0]?.data;
