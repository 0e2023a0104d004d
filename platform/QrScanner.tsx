import { CameraView, useCameraPermissions } from 'expo-camera';
import { useEffect, useEffectEvent } from 'react';
import { Linking, StyleSheet } from 'react-native';

import { onAppStateChange } from './appState';
import type { CameraAccess, QrScannerProps } from './qrScanner.types';

/** Whether the camera may be used, and a way to ask for it. */
export function useCameraAccess(): [CameraAccess, ask: () => void] {
  const [permission, request, readAgain] = useCameraPermissions();
  const cameBack = useEffectEvent(() => void readAgain());
  // It can be granted in the system's settings meanwhile.
  useEffect(() => onAppStateChange((state) => state === 'active' && cameBack()), []);
  // After a lasting refusal the system doesn't ask again.
  const ask = () => void (permission?.canAskAgain === false ? Linking.openSettings() : request());
  return [permission?.granted ? 'granted' : 'needed', ask];
}

/** The picture of the back camera, which fills its parent. */
export function QrScanner({ onCode }: QrScannerProps) {
  return (
    <CameraView
      facing="back"
      barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
      onBarcodeScanned={({ data }) => onCode(data)}
      style={StyleSheet.absoluteFill}
    />
  );
}
