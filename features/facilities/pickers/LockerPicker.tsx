import { View } from 'react-native';

import { spoken } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, Icon, NoteLine, SectionHead, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { PriceTag } from '../look/PriceTag';
import { isBookable, stateLabel, stateLook } from '../look/states';
import { Unit } from '../look/Unit';
import type { LockerUnit } from '../records/availability';
import { money } from '../words';
import type { PickerProps } from './picking';

export function LockerPicker({ service, availability: { lockers }, busy, onPick }: PickerProps) {
  const { t } = useTranslation();
  if (lockers.length === 0) return <NoteLine icon="lock">{t('facilities.locker.none')}</NoteLine>;
  const free = lockers.filter(({ state }) => isBookable(state));
  const [first] = free;
  const begun = lockers.find(({ daysLeft, price, fullPrice }) => daysLeft !== null && price !== fullPrice);
  return (
    <>
      <NoteLine icon="event">
        {t('facilities.locker.takesFor', { when: t(`facilities.locker.period.${service.rentalPeriod}`) })}
      </NoteLine>
      {begun && (
        <NoteLine icon="sell" tone="warning">
          {t('facilities.locker.prorated', {
            count: Number(begun.daysLeft),
            price: money(begun.price, t),
            full: money(begun.fullPrice, t),
          })}
        </NoteLine>
      )}
      <Card style={{ gap: 14 }}>
        <SectionHead
          title={t('facilities.locker.pick')}
          subtitle={t('facilities.locker.freeOf', { free: free.length, total: lockers.length })}
        >
          {first && <PriceTag>{money(first.price, t)}</PriceTag>}
        </SectionHead>
        <View style={styles.grid}>
          {lockers.map((locker) => (
            <Tile
              key={locker.id}
              locker={locker}
              busy={busy}
              onPress={() => onPick({ lockerUnitId: locker.id })}
            />
          ))}
        </View>
      </Card>
    </>
  );
}

interface TileProps {
  locker: LockerUnit;
  busy: boolean;
  onPress: () => void;
}

function Tile({ locker: { code, state, price }, busy, onPress }: TileProps) {
  const { t } = useTranslation();
  const { accent, struck } = stateLook(state);
  const free = isBookable(state);
  return (
    <Unit
      state={state}
      label={spoken([code, stateLabel(state, t), money(price, t)])}
      busy={busy}
      onPress={onPress}
      style={styles.tile}
    >
      <Icon
        name={free ? 'lock_open' : 'lock'}
        size={16}
        color={free ? colors.accentInk : colors.placeholder}
      />
      <Text size="small" weight="bold" color={accent} numberOfLines={1} style={struck && styles.struck}>
        {code}
      </Text>
    </Unit>
  );
}

const styles = themedStyleSheet(() => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tile: { flexBasis: '18%', minWidth: 56, paddingVertical: 10 },
  struck: { textDecorationLine: 'line-through' },
}));
