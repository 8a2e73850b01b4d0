import { CameraView } from 'expo-camera';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { openAppSettings } from './appSettings';
import { askForCamera } from './cameraPermission';

interface QrScannerProps {
  /** Told the text of a QR code for as long as the camera sees one. */
  onRead: (text: string) => void;
}

/** What the camera at the phone's back sees. Fills its parent. */
export function QrScanner({ onRead }: QrScannerProps) {
  const [isAllowed, setIsAllowed] = useState(false);
  useEffect(() => {
    askForCamera().then(
      (isGranted) => {
        setIsAllowed(isGranted);
        if (!isGranted) openAppSettings?.();
      },
      () => undefined,
    );
  }, []);
  if (!isAllowed) return null;
  return (
    <CameraView
      facing="back"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => onRead(data)}
      style={StyleSheet.absoluteFill}
    />
  );
}

/**
 * For computers without a camera: the text of the QR code in a picture, which the customer chooses.
 * Resolves with nothing when he chooses none, and fails when there is no code in it.
 */
export const readQrPicture: (() => Promise<string | undefined>) | undefined = undefined;
