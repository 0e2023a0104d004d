import { useState } from 'react';

import type { useUpdateProfile } from '@/core/account/hooks';
import type { AccountProfile } from '@/core/account/records';
import { whileUserStays } from '@/core/session/userChange';
import { useTranslation } from '@/i18n/useTranslation';
import { askFirst, failureMessage, pickPhoto, tellFailure } from '@/shell/uiKit';
import type { PickedPhoto } from '@/shell/uiKit';

/** The user's photo, and what can be done with it. While the profile is edited, a new one waits for the rest. */
export function useOwnPhoto(
  profile: AccountProfile | undefined,
  { isPending, variables, mutateAsync }: ReturnType<typeof useUpdateProfile>,
  editing: boolean,
) {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState<PickedPhoto | null>(null);
  // One that comes after the edit was given up must not look as if it were saved.
  const waiting = editing ? chosen : null;
  const tell = (failure: unknown) => tellFailure(t('account.saveError'), failure);

  const choose = async () => {
    const photo = await whileUserStays(
      pickPhoto({
        permissionTitle: t('account.permissionNeeded'),
        permissionMessage: t('account.photoPermission'),
        quality: 0.85,
        square: true,
        tooLarge: t('account.photoTooLarge'),
      }),
    );
    if (editing) setChosen((before) => photo ?? before);
    else if (photo) await mutateAsync({ avatar: photo });
  };
  const forget = () => setChosen(null);
  const askToRemove = () =>
    askFirst({
      title: t('account.removePhotoTitle'),
      message: t('account.removePhotoBody'),
      answer: t('common.remove'),
      act: () => mutateAsync({ avatar: null }),
      failTitle: t('account.saveError'),
      failText: failureMessage,
    });

  // Optimistic: what is on its way shows at once, and goes back if it is refused.
  const sent = isPending ? variables.avatar : undefined;
  const stored = sent === undefined ? profile?.avatarUrl : sent?.uri;
  return {
    uri: waiting?.uri ?? stored ?? null,
    waiting,
    forget,
    choose: () => void choose().catch(tell),
    remove: waiting ? forget : askToRemove,
  };
}
