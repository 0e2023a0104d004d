/*
 * Offers what can be done with one rival in a menu headed by its name and crest. The parent opens
 * it by passing a rival; actionsFor decides which actions exist, and removal is kept apart from
 * the others as the destructive one.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { ActionMenu } from '@/shell/uiKit';

import type { RivalStanding } from './records';
import type { useRivalActions } from './useRivalActions';
import { introduce } from './words';

interface Props {
  /** The menu is open while there is one. */
  rival: RivalStanding | undefined;
  actionsFor: ReturnType<typeof useRivalActions>['actionsFor'];
  onClose: () => void;
}

export function RivalMenu({ rival, actionsFor, onClose }: Props) {
  const { t } = useTranslation();
  // An action that does not apply comes back empty and is filtered out below.
  const { edit, reactivate, remove } = actionsFor(rival);
  return (
    <ActionMenu
      visible={rival !== undefined}
      onClose={onClose}
      {...(rival ? introduce(rival, t) : { title: '' })}
      subtitleIcon="sports"
      avatar={rival && { name: rival.name, uri: rival.logo }}
      actions={[edit, reactivate && { ...reactivate, tone: 'positive' as const }].filter((one) => !!one)}
      destructive={remove}
    />
  );
}
