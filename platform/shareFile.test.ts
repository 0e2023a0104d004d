import '@/i18n/testing';

import { shareAsync } from 'expo-sharing';

import { shareFile } from './shareFile';

const mockDisk = new Map<string, Uint8Array>();
let mockIsFull = false;
jest.mock('expo-sharing', () => ({ isAvailableAsync: async () => true, shareAsync: jest.fn() }));
jest.mock('expo-file-system', () => {
  class Place {
    uri: string;
    constructor(...parts: (string | Place)[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    create() {}
    write(content: Uint8Array) {
      if (mockIsFull) throw new Error('ENOSPC');
      mockDisk.set(this.uri, content);
    }
  }
  return { Directory: Place, File: Place, Paths: { cache: 'file:///cache' } };
});

const share = (byte: number) =>
  shareFile({ name: '_.pdf', title: 'تقرير', content: new Uint8Array([byte]).buffer });

test('papers of one name stay apart, and a full phone is told in the user’s language', async () => {
  await share(1);
  await share(2);
  const shared = jest.mocked(shareAsync).mock.calls.map(([uri]) => uri);
  expect(shared.map((uri) => mockDisk.get(uri)?.[0])).toEqual([1, 2]);
  expect(shared.every((uri) => uri.endsWith('/_.pdf'))).toBe(true);

  mockIsFull = true;
  await expect(share(3)).rejects.toThrow('The file couldn’t be shared.');
});
