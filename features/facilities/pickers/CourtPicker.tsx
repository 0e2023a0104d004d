import { View } from 'react-native';

import { localised } from '@/i18n/localised';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, NoteLine, SectionHead } from '@/shell/uiKit';

import { PriceTag } from '../look/PriceTag';
import { StateLegend } from '../look/StateLegend';
import { isBookable, stateLabel } from '../look/states';
import { groupCourts } from '../records/availability';
import type { FacilityCourt } from '../records/availability';
import { money } from '../words';
import { Hours } from './Hours';
import { sharedPrice } from './picking';
import type { PickerProps } from './picking';

export function CourtPicker({ availability: { courts }, busy, onPick }: PickerProps) {
  const { t } = useTranslation();
  const groups = groupCourts(courts);
  if (groups.length === 0) return <NoteLine icon="stadium">{t('facilities.court.none')}</NoteLine>;
  const cardOf = (court: FacilityCourt, price: string) => (
    <CourtCard key={court.id} court={court} price={price} busy={busy} onPick={onPick} />
  );
  return (
    <>
      <StateLegend states={['free', 'partial', 'full', 'unpriced']} />
      {groups.map(({ whole, parts }) => (
        <View key={whole.id} style={{ gap: 12 }}>
          {parts.length > 0 && (
            <NoteLine icon="grid_view">{t('facilities.court.dividedNote', { count: parts.length })}</NoteLine>
          )}
          {parts.map((part) => cardOf(part, sharedPrice(parts)))}
          {cardOf(whole, whole.price)}
        </View>
      ))}
    </>
  );
}

interface CardProps extends Pick<PickerProps, 'busy' | 'onPick'> {
  court: FacilityCourt;
  price: string;
}

function CourtCard({ court, price, busy, onPick }: CardProps) {
  const { t } = useTranslation();
  const name = localised(court.name, court.nameAr);
  const hours = court.slots.map((slot) => ({
    ...slot,
    note:
      slot.left !== null && isBookable(slot.state)
        ? t('facilities.court.left', { count: slot.left })
        : stateLabel(slot.state, t),
  }));
  const count = hours.filter(({ state }) => isBookable(state)).length;
  return (
    <Card about={name} style={{ gap: 14 }}>
      <SectionHead
        title={name}
        subtitle={hours.length ? t('facilities.court.freeToday', { count }) : t('facilities.court.noHours')}
      >
        {!!price && <PriceTag>{money(price, t)}</PriceTag>}
      </SectionHead>
      <Hours
        hours={hours}
        busy={busy}
        onPick={({ from, to }) => onPick({ courtId: court.id, fromHour: from, toHour: to })}
      />
    </Card>
  );
}
