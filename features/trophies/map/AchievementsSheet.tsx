import { useTranslation } from '@/i18n/useTranslation';
import { BottomSheet, NoteLine, Rows, SectionHead, useAfterClosing } from '@/shell/uiKit';

import type { TrophyEntry } from './records';
import { SheetScroller } from './SheetScroller';
import { TrophyEntryRow } from './TrophyEntryRow';

interface Props {
  visible: boolean;
  onClose: () => void;
  entries: readonly TrophyEntry[];
  /** How many of them the map can't show. */
  unpinned: number;
  onSelect: (id: string) => void;
}

/** All wins, also those that have no place on the map. */
export function AchievementsSheet({ visible, onClose, entries, unpinned, onSelect }: Props) {
  const { t } = useTranslation();
  const { defer, run } = useAfterClosing();
  const open = ({ id }: TrophyEntry) => {
    defer(() => onSelect(id));
    onClose();
  };
  return (
    <BottomSheet
      visible={visible}
      onClose={onClose}
      onDismiss={run}
      label={t('trophyTrail.map.achievements')}
    >
      <SectionHead icon="emoji_events" title={t('trophyTrail.map.achievements')} count={entries.length} />
      <SheetScroller>
        {unpinned > 0 && (
          <NoteLine icon="location_off">{t('trophyTrail.map.unmapped', { count: unpinned })}</NoteLine>
        )}
        <Rows rows={entries} keyOf={({ id }) => id}>
          {(entry) => <TrophyEntryRow entry={entry} onOpen={open} />}
        </Rows>
      </SheetScroller>
    </BottomSheet>
  );
}
