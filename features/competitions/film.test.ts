import { act } from '@testing-library/react-native';
import type { UploadOptions } from 'expo-file-system';

import { held, startClub } from '@/club-server/testing';
import { AbortError } from '@/core/abort';
import { AnswerLost } from '@/core/server/api';
import { currentSession } from '@/core/session/liveSession';
import { testInClub } from '@/data/shared/testing';
import type { FilePart } from '@/platform/localFile';

import { uploadCompetitionMedia } from './calls';

// Here Node sends the film, which a phone's file system would send by itself.
const mockSending = jest.fn((address: string, init: RequestInit) => fetch(address, init));
jest.mock('expo-file-system', () => ({
  UploadType: { MULTIPART: 'multipart' },
  File: class {
    exists = true;
    async upload(address: string, options: UploadOptions) {
      const { httpMethod: method, fieldName = '', mimeType: type, headers, signal } = options;
      const body = new FormData();
      body.append(fieldName, new Blob(['film'], { type }), 'goal.mp4');
      const answer = await mockSending(address, { method, headers, signal, body });
      return { status: answer.status, headers: {}, body: await answer.text() };
    }
  },
}));
jest.mock('@/platform/localFile', () => ({
  appendPart: (form: FormData, field: string, { uri, name, type }: FilePart) =>
    form.append(field, Object.assign(new File([], name, { type }), { uri })),
}));

const { club } = testInClub(startClub);

const send = () =>
  uploadCompetitionMedia(
    { source: 'event', id: '17' },
    { kind: 'videoFile', file: { uri: 'file:///goal.mp4', name: 'goal.mp4', type: 'video/mp4' } },
  );

test('a phone sends a film from its disk, as it sends everything else', async () => {
  await send();
  const { body, headers } = club().requests.at(-1) ?? {};
  expect(mockSending).toHaveBeenCalledTimes(1);
  expect(headers).toMatchObject({ authorization: expect.stringMatching(/^Bearer ./), language: 'en' });
  expect(body).toEqual({ video_file: expect.objectContaining({ name: 'goal.mp4', type: 'video/mp4' }) });

  club().twist('POST */media/', { status: 400, body: { message: 'Too long' }, times: 1 });
  await expect(send()).rejects.toMatchObject({ status: 400, message: 'Too long' });
  mockSending.mockRejectedValueOnce(new Error('Upload failed'));
  await expect(send()).rejects.toBeInstanceOf(AnswerLost);
});

test('a film isn’t sent on after its user has signed out', async () => {
  const answer = held();
  club().twist('POST */media/', { after: answer.until, times: 1 });
  mockSending.mockClear();
  const sending = send();
  await new Promise((resolve) => setTimeout(resolve, 200));
  act(() => currentSession().signOut());
  await expect(sending).rejects.toBeInstanceOf(AbortError);
  await expect(mockSending.mock.results[0]?.value).rejects.toMatchObject({ name: 'AbortError' });
  answer.release();
});
