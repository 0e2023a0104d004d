import { render } from '@testing-library/react-native';
import { Platform } from 'react-native';
import NativeMap from 'react-native-maps';

import MapSurface from './MapSurface';

jest.mock('react-native-maps', () => ({ __esModule: true, default: jest.fn(() => null) }));

test('Google’s map begins with a camera, and a place that nobody has moved stays', () => {
  const system = jest.replaceProperty(Platform, 'OS', 'android');
  const onCenterChange = jest.fn();
  const place = { latitude: 30.0444, longitude: 31.2357 };
  const region = { ...place, latitudeDelta: 0.2, longitudeDelta: 0.2 };
  const colors = { ground: '', line: '', text: '' };
  render(<MapSurface initialRegion={region} label="Map" dark={false} {...{ colors, onCenterChange }} />);
  const props = jest.mocked(NativeMap).mock.lastCall?.[0];
  expect(props).not.toHaveProperty('initialRegion');
  // Zoomed out to 0, the world is 256 points wide.
  expect((256 * 2 ** (props?.initialCamera?.zoom ?? 0) * 0.2) / 360).toBeCloseTo(750, 0);

  const report = (latitude: number) =>
    props?.onRegionChangeComplete?.({ ...region, latitude, latitudeDelta: 0.36 }, {});
  report(30.0446);
  expect(onCenterChange).not.toHaveBeenCalled();
  report(30.0544);
  expect(onCenterChange).toHaveBeenCalledWith({ ...place, latitude: 30.0544 });
  system.restore();
});
