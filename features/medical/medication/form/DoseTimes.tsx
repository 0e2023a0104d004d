import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Chip, FieldLabel, FormHint, FormTimeField, PrimaryAction } from '@/shell/uiKit';

import { isNewTime } from './medicationFields';
import type { MedicationFields } from './medicationFields';

interface Props {
  fields: MedicationFields;
  change: (changes: Partial<MedicationFields>) => void;
}

/** The times of day at which it is taken. */
export function DoseTimes({ fields, change }: Props) {
  const { t } = useTranslation();
  const { times, nextTime } = fields;
  const label = t('medical.medication.form.addTime');
  return (
    <>
      <FieldLabel required={false}>{label}</FieldLabel>
      <View style={styles.next}>
        <FormTimeField
          required={false}
          accessibilityLabel={label}
          value={nextTime}
          onChange={(time) => change({ nextTime: time })}
          style={styles.field}
        />
        <PrimaryAction
          icon="add"
          label={t('medical.medication.form.add')}
          disabled={!isNewTime(fields)}
          onPress={() => change({ times: [...times, nextTime].sort(), nextTime: '' })}
        />
      </View>
      {times.length > 0 && isNewTime(fields) && (
        <FormHint>{t('medical.medication.form.timeNotAdded')}</FormHint>
      )}
      <View style={styles.times}>
        {times.map((time) => (
          <Chip
            key={time}
            label={time}
            endIcon="close"
            onPress={() => change({ times: times.filter((other) => other !== time) })}
            accessibilityLabel={t('medical.medication.form.removeTime', { time })}
          />
        ))}
      </View>
      <FormHint tone={times.length === 0 ? 'error' : 'muted'}>
        {times.length > 0
          ? t('medical.medication.form.dosesPerDay', { count: times.length })
          : t('medical.medication.form.timesRequired')}
      </FormHint>
    </>
  );
}

const styles = StyleSheet.create({
  next: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  field: { flex: 1 },
  times: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 },
});
