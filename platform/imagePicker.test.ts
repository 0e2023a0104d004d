import { launchImageLibraryAsync } from 'expo-image-picker';

import { pickImages } from './imagePicker';

let mockContent: number[];
jest.mock('expo-image-picker');
jest.mock('expo-file-system', () => ({
  FileMode: {},
  File: class {
    size = 2000;
    open = () => ({ readBytes: (count: number) => mockContent.slice(0, count), close: () => {} });
  },
}));

const JPEG = [0xff, 0xd8, 0xff, 0xe1];

test.each([
  ['a photo that became a JPEG', JPEG, 'IMG_1.HEIC', 'image/heic', 'IMG_1.jpg', 'image/jpeg'],
  ['one whose name has no extension', JPEG, 'Dr. Omar', 'image/webp', 'Dr. Omar.jpg', 'image/jpeg'],
  ['one that always was', JPEG, 'IMG_1.JPEG', 'image/jpeg', 'IMG_1.JPEG', 'image/jpeg'],
  ['any other', [0x89, 0x50, 0x4e, 0x47], 'a.png', 'image/png', 'a.png', 'image/png'],
])('%s has the name, type and size of its file', async (_photo, content, name, type, fileName, mimeType) => {
  mockContent = content;
  const uri = 'file:///cache/7.jpeg';
  const asset = { uri, fileName: name, mimeType: type, fileSize: 9000, width: 1, height: 1 };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [asset] });
  expect(await pickImages({ mediaTypes: ['images'] })).toEqual([{ uri, fileName, mimeType, fileSize: 2000 }]);
});
