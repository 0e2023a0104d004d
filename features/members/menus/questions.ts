import type { TextKey } from '@/i18n/translator';
import { translator } from '@/i18n/translator';
import { askFirst, failureMessage } from '@/shell/uiKit';

interface Somebody {
  name: string;
  active?: boolean;
}

export function askToSetActive({ name, active }: Somebody, title: TextKey, act: () => unknown): void {
  const { t } = translator;
  askFirst({
    title: t(title),
    message: t(active ? 'members.deactivateName' : 'members.activateName', { name }),
    answer: t(active ? 'members.deactivate' : 'members.reactivate'),
    destructive: active,
    act,
    failTitle: t(active ? 'members.couldNotDeactivate' : 'members.couldNotReactivate'),
    failText: failureMessage,
  });
}

export function askToDelete(
  { name }: Somebody,
  title: TextKey,
  failTitle: TextKey,
  act: () => unknown,
): void {
  const { t } = translator;
  askFirst({
    title: t(title),
    message: t('members.permanentlyDeleteName', { name }),
    act,
    failTitle: t(failTitle),
    failText: failureMessage,
  });
}
