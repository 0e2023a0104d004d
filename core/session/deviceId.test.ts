import { getDeviceId } from '@/core/session/deviceId';

jest.mock('@/platform/documents', () => ({
  readDocument: async () => null,
  writeDocument: () => Promise.reject(new Error('No space left')),
}));

test('a device that can store nothing has one identity for the run', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const [first, second] = await Promise.all([getDeviceId(), getDeviceId()]);
  expect(first).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(second).toBe(first);
  expect(warn).toHaveBeenCalledTimes(1);
});
