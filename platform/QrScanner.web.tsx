import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { CameraAccess, QrScannerProps } from './qrScanner.types';

interface Detector {
  detect: (picture: HTMLVideoElement) => Promise<{ rawValue: string }[]>;
}

declare global {
  interface Window {
    /** Not every browser reads codes. */
    BarcodeDetector?: new (options: { formats: string[] }) => Detector;
  }
}

const canScan = () => !!window.BarcodeDetector && !!navigator.mediaDevices;

const openCamera = () => navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });

const stop = (camera: MediaStream) => camera.getTracks().forEach((track) => track.stop());

export function useCameraAccess(): [CameraAccess, ask: () => void] {
  const [access, setAccess] = useState<CameraAccess>(() => (canScan() ? 'needed' : 'missing'));
  const ask = async () => {
    try {
      stop(await openCamera());
      setAccess('granted');
    } catch (failure) {
      const isMissing = failure instanceof DOMException && failure.name === 'NotFoundError';
      setAccess(isMissing ? 'missing' : 'needed');
    }
  };
  return [access, () => void ask()];
}

const PAUSE = 200;

export function QrScanner({ onCode }: QrScannerProps) {
  const video = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent(onCode);

  useEffect(() => {
    const picture = video.current;
    const detector = window.BarcodeDetector && new window.BarcodeDetector({ formats: ['qr_code'] });
    if (!picture || !detector) return;
    let camera: MediaStream | undefined;
    let timer: ReturnType<typeof setTimeout>;
    let open = true;

    const look = async () => {
      // A picture that isn't there yet can't be read; the next one will be.
      const [code] = await detector.detect(picture).catch(() => []);
      if (!open) return;
      if (code) report(code.rawValue);
      timer = setTimeout(() => void look(), PAUSE);
    };
    const start = async () => {
      camera = await openCamera();
      if (!open) return stop(camera);
      picture.srcObject = camera;
      await look();
    };
    void start();
    return () => {
      open = false;
      clearTimeout(timer);
      if (camera) stop(camera);
    };
  }, []);

  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}
