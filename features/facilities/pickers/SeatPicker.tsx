import { ScrollView, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { isLayoutRTL } from '@/platform/layoutDirection';
import { Card, NoteLine, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { StateLegend } from '../look/StateLegend';
import { stateLabel, stateLook } from '../look/states';
import { Unit } from '../look/Unit';
import type { PickerProps } from './picking';

export function SeatPicker({ availability: { seatMap }, busy, onPick }: PickerProps) {
  const { t } = useTranslation();
  if (seatMap.rows.length === 0) return <NoteLine icon="event_seat">{t('facilities.seat.none')}</NoteLine>;
  return (
    <Card style={{ gap: 14 }}>
      <View style={styles.stage}>
        <Text align="center" size="caption" weight="bold" tracking={1.5} color={colors.inkSoft}>
          {(seatMap.screenLabel || t('facilities.seat.stage')).toUpperCase()}
        </Text>
      </View>
      <StateLegend states={['free', 'taken']} />
      <View style={styles.row}>
        {/* They stay in view while the seats move. Each seat says its row by itself. */}
        <View aria-hidden style={styles.rows}>
          {seatMap.rows.map(({ row }) => (
            <View key={row} style={styles.name}>
              <Text align="center" size="small" weight="bold" color={colors.muted}>
                {row}
              </Text>
            </View>
          ))}
        </View>
        {/* All rows move together, so that seats stay behind each other. */}
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          <View style={styles.rows}>
            {seatMap.rows.map(({ row, seats }) => (
              <View key={row} style={[styles.row, isLayoutRTL() && styles.turnedBack]}>
                {seats.map(({ id, number, state }) => {
                  const { accent, struck } = stateLook(state);
                  return (
                    <Unit
                      key={id}
                      state={state}
                      label={t('facilities.seat.a11y', { row, number, state: stateLabel(state, t) })}
                      busy={busy}
                      onPress={() => onPick({ seatId: id })}
                      style={styles.seat}
                    >
                      <Text size="small" weight="bold" color={accent} style={struck && styles.struck}>
                        {number}
                      </Text>
                    </Unit>
                  );
                })}
              </View>
            ))}
          </View>
        </ScrollView>
      </View>
    </Card>
  );
}

const styles = themedStyleSheet((palette) => ({
  stage: { paddingVertical: 8, borderRadius: radius.sm, backgroundColor: palette.canvasAlt },
  rows: { gap: 6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  // Seats stand where they stand, whatever way the language runs.
  turnedBack: { flexDirection: 'row-reverse' },
  name: { width: 22, height: 44, justifyContent: 'center' },
  seat: { width: 44, borderRadius: radius.sm },
  struck: { textDecorationLine: 'line-through' },
}));
