import { held } from '@/club-server/testing';
import { queryClient } from '@/core/server/queryClient';
import '@/i18n/testing';
import { Alert, closeAlerts, isRaised } from '@/ui/alerts/queue';

import { leaveApp } from './leaving';

test('what the club answers to somebody who signs out isn’t told to the next user', async () => {
  const answer = held();
  const options = { mutationFn: () => answer.until, gcTime: Infinity };
  const write = queryClient.getMutationCache().build(queryClient, options);
  const told = write.execute(undefined).then(() => Alert.alert('Your code'));
  const signedOut = new Promise<void>((resolve) => {
    leaveApp(() => {
      closeAlerts();
      resolve();
    });
  });
  answer.release();
  await Promise.all([told, signedOut]);
  expect(isRaised('Your code')).toBe(false);
});
