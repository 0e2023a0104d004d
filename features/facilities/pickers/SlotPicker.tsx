import { useTranslation } from '@/i18n/useTranslation';
import { Card, NoteLine } from '@/shell/uiKit';

import { StateLegend } from '../look/StateLegend';
import { stateLabel } from '../look/states';
import { Hours } from './Hours';
import type { Hour } from './Hours';
import type { PickerProps } from './picking';

export function SlotPicker({ availability: { slots }, busy, onPick }: PickerProps) {
  const { t } = useTranslation();
  if (slots.length === 0) return <NoteLine icon="schedule">{t('facilities.slot.none')}</NoteLine>;
  const hours = slots.map(({ remaining: count, isOver, ...hour }): Hour => {
    const state = isOver ? 'closed' : count > 0 ? 'free' : 'full';
    const note = state === 'free' ? t('facilities.slot.left', { count }) : stateLabel(state, t);
    return { ...hour, state, note };
  });
  return (
    <>
      <StateLegend states={['free', 'full']} />
      <Card style={{ gap: 14 }}>
        <Hours hours={hours} busy={busy} onPick={({ from, to }) => onPick({ fromHour: from, toHour: to })} />
      </Card>
    </>
  );
}
