/*
 * Checks how a picked photo is accepted, named or refused, with the device's picker and the alerts
 * replaced by mocks. Permission is granted before each test, and each case sets what the picker
 * returns.
 */
import '@/i18n/testing';

import { pickImages, requestPhotoPermission } from '@/platform/imagePicker';
import { Alert } from '@/ui/alerts/queue';

import { WEB_SAFE_IMAGE_EXTENSIONS, fileExtension } from './photos';
import { pickPhoto } from './pickPhoto';

jest.mock('@/platform/imagePicker');
const alert = jest.spyOn(Alert, 'alert').mockImplementation();
const texts = { permissionTitle: 'Permission needed', permissionMessage: 'Allow photo access.' };

beforeEach(() => {
  // Forgets earlier calls but keeps the silent implementation, so the counts below start at 0.
  alert.mockClear();
  jest.mocked(requestPhotoPermission).mockResolvedValue(true);
});

// A dot at the very start begins no extension, so '.png' has none; a query and a hash are cut off
// first.
test.each([
  ['file:///a/b.JPG?x=1#top', 'jpg'],
  ['.png', ''],
  ['archive', ''],
  ['dot.', ''],
])('the extension of %s is "%s"', (file, extension) => expect(fileExtension(file)).toBe(extension));

const webSafe = { ...texts, accept: WEB_SAFE_IMAGE_EXTENSIONS };
// No asset tells its type, so 'image/jpeg' is expected throughout, even for a PNG.
test.each([
  ['a format that browsers show', webSafe, { uri: 'file:///x', fileName: 'photo.PNG' }, 'photo.PNG'],
  ['a format that nothing tells', webSafe, { uri: 'content://7' }, '7'],
  ['any format when all are welcome', texts, { uri: 'file:///tmp/IMG_1.HEIC' }, 'IMG_1.HEIC'],
])('takes %s', async (_name, request, asset, name) => {
  jest.mocked(pickImages).mockResolvedValue([asset]);
  expect(await pickPhoto(request)).toEqual({ uri: asset.uri, name, type: 'image/jpeg' });
});

test('says why a photo is refused, and nothing when none was chosen', async () => {
  jest.mocked(pickImages).mockResolvedValueOnce([{ uri: 'file:///tmp/IMG_1.HEIC' }]);
  expect(await pickPhoto(webSafe)).toBeNull();
  expect(alert).toHaveBeenLastCalledWith(
    'Image format not supported',
    'Pick a JPG, JPEG, PNG, WEBP, GIF, BMP image instead.',
  );

  jest.mocked(pickImages).mockResolvedValueOnce([]);
  expect(await pickPhoto(webSafe)).toBeNull();
  // Still the one alert from the HEIC file: choosing nothing adds none.
  expect(alert).toHaveBeenCalledTimes(1);

  // Refused just once; the picker isn't reached.
  jest.mocked(requestPhotoPermission).mockResolvedValueOnce(false);
  expect(await pickPhoto(webSafe)).toBeNull();
  expect(alert).toHaveBeenLastCalledWith(texts.permissionTitle, texts.permissionMessage);
});
