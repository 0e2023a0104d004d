import { View } from 'react-native';

import { formatSpan } from '@/core/dates/timeValues';
import type { DayOverride } from '@/data/courts/records';
import { useTranslation } from '@/i18n/useTranslation';
import {
  ChoiceSelect,
  FieldPair,
  FormHint,
  FormSection,
  Icon,
  IconButton,
  PrimaryAction,
  Text,
} from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { areHours, isBegun, isDay, NO_DAY, overridesOf } from './courtFields';
import type { CourtFields } from './courtFields';
import { HourSelect } from './HourSelect';

interface Props {
  fields: CourtFields;
  change: (changes: Partial<CourtFields>) => void;
}

const WEEKDAYS = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'] as const;

/** The weekdays on which a court keeps other hours. */
export function OverrideFields({ fields, change }: Props) {
  const { t } = useTranslation();
  const { nextDay } = fields;
  const begun = isBegun(nextDay);
  const { from, to } = nextDay;
  const neverOpen = from !== '' && to !== '' && !areHours(from, to);
  const enter = (entry: Partial<typeof nextDay>) => change({ nextDay: { ...nextDay, ...entry } });
  const days = WEEKDAYS.map((name, dayOfWeek) => ({ id: String(dayOfWeek), name: t(`dates.days.${name}`) }));
  // A colleague may have added the day that is being entered.
  const dayOverrides = overridesOf(fields).filter(({ dayOfWeek }) => String(dayOfWeek) !== nextDay.day);
  const left = days.filter(({ id }) => !dayOverrides.some(({ dayOfWeek }) => String(dayOfWeek) === id));
  return (
    <>
      <FormSection icon="event_repeat" title={t('courts.overrides.title')} />
      <FormHint>{t('courts.overrides.hint')}</FormHint>
      {dayOverrides.map((override) => (
        <Override
          key={override.dayOfWeek}
          override={override}
          day={days[override.dayOfWeek]?.name ?? ''}
          onRemove={() => change({ dayOverrides: fields.dayOverrides.filter((other) => other !== override) })}
        />
      ))}
      {left.length === 0 ? (
        <FormHint>{t('courts.overrides.allSet')}</FormHint>
      ) : (
        <>
          <ChoiceSelect
            required={begun}
            label={t('courts.overrides.day')}
            placeholder={t('courts.overrides.dayPlaceholder')}
            choices={left}
            value={nextDay.day}
            onChange={(day) => enter({ day })}
          />
          <FieldPair>
            <HourSelect
              required={begun}
              label={t('courts.overrides.from')}
              placeholder={t('courts.overrides.fromPlaceholder')}
              value={from}
              onChange={(time) => enter({ from: time })}
            />
            <HourSelect
              required={begun}
              label={t('courts.overrides.to')}
              placeholder={t('courts.overrides.toPlaceholder')}
              value={to}
              onChange={(time) => enter({ to: time })}
            />
          </FieldPair>
          {begun && !isDay(nextDay) && (
            <FormHint>{t(neverOpen ? 'reservations.neverOpen' : 'courts.overrides.unfinished')}</FormHint>
          )}
          <View style={styles.buttons}>
            {begun && (
              <PrimaryAction
                shares
                tone="ghost"
                icon="close"
                label={t('common.clear')}
                onPress={() => change({ nextDay: NO_DAY })}
              />
            )}
            <PrimaryAction
              shares
              tone="ghost"
              icon="add"
              label={t('courts.overrides.add')}
              onPress={() => change({ dayOverrides: overridesOf(fields), nextDay: NO_DAY })}
              disabled={!isDay(nextDay)}
            />
          </View>
        </>
      )}
    </>
  );
}

interface OverrideProps {
  override: DayOverride;
  day: string;
  onRemove: () => void;
}

function Override({ override: { from, to }, day, onRemove }: OverrideProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.override}>
      <Icon name="schedule" size={16} color={colors.accentInk} />
      <Text weight="bold" style={styles.day}>
        {day}
      </Text>
      <Text size="small">{formatSpan(from, to)}</Text>
      <IconButton
        icon="close"
        size={30}
        iconSize={16}
        color={colors.red}
        background={colors.tintRed}
        label={t('courts.overrides.removeA11y', { day })}
        onPress={onRemove}
      />
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  override: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 9,
    marginTop: 10,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  day: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 12 },
}));
