import { useMutationOnce } from '@/core/server/once';
import { useAuthStore } from '@/core/session/authStore';
import { readUserId } from '@/core/session/identity';
import { deleteOwnAccount } from '@/data/users/calls';
import type { Translate } from '@/i18n/translator';
import { translator } from '@/i18n/translator';
import { apiErrorText } from '@/shell/uiKit';

/** Whether the session says whose account it would be. */
export const useCanDeleteAccount = (): boolean => readUserId(useAuthStore().user) !== null;

/** Only who has really been deleted is signed out, and leaves nothing on the phone. */
export function useDeleteAccount() {
  const { user, signOut } = useAuthStore();
  return useMutationOnce({
    mutationFn: async () => {
      const id = readUserId(user);
      if (id === null) throw new Error(translator.t('failures.noUser'));
      await deleteOwnAccount(String(id));
    },
    onSuccess: signOut,
  });
}

/** The club may keep some roles from deleting themselves, which it says in its own words. */
export function deletionFailure(failure: unknown, t: Translate): string {
  const isForbidden = failure instanceof Error && /403|forbidden|permission|صلاحية/i.test(failure.message);
  return isForbidden ? t('settings.account.forbiddenBody') : apiErrorText(failure, t);
}
