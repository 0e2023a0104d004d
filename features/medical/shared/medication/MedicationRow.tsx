import { View } from 'react-native';

import type { Medication } from '@/data/medication/records';
import { inOneLine, listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { IconButton, IconChip, Pill, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { frequencyWord, quantityText } from './looks';

interface Props {
  medication: Medication;
  /** Only what is taken and when. */
  brief?: boolean;
  onEdit?: () => void;
  onDelete?: () => void;
}

/** One prescription: what, how much, when, and by whom. */
export function MedicationRow({ medication, brief = false, onEdit, onDelete }: Props) {
  const { t } = useTranslation();
  const { strength, dosageTimes, frequency, typeName, instructions, isActive } = medication;
  const { prescribedDate, expiryDate, addedBy } = medication;
  const name = medication.name || '—';
  const dose = [strength, quantityText(medication, t), frequencyWord(frequency, t), typeName];
  const origin = [
    addedBy && t('medical.medication.prescribedBy', { name: addedBy }),
    prescribedDate && t('medical.medication.prescribedOn', { date: longDate(prescribedDate) }),
    expiryDate
      ? t('medical.medication.expiresOn', { date: longDate(expiryDate) })
      : t('medical.medication.noExpiry'),
  ];
  const inactive = !isActive && (
    <Pill label={t('medical.medication.inactive')} color={colors.muted} background={colors.tintNeutral} />
  );
  return (
    <View style={styles.row}>
      <IconChip
        name="medication"
        color={isActive ? colors.blueDeep : colors.mutedAlt}
        background={isActive ? colors.tintBlue : colors.tintNeutral}
      />
      <View style={styles.words}>
        <View style={styles.title}>
          <Text weight="extrabold" style={styles.name}>
            {name}
          </Text>
          {!brief && inactive}
        </View>
        <Text size="small" numberOfLines={2}>
          {inOneLine(dose)}
        </Text>
        {dosageTimes.length > 0 && (
          <Text size="small" weight="bold" color={colors.brandInk}>
            {t('medical.medication.atTimes', { times: listed(dosageTimes) })}
          </Text>
        )}
        {brief && inactive}
        {!brief && instructions !== '' && (
          <Text size="small" color={colors.muted}>
            {instructions}
          </Text>
        )}
        {!brief && (
          <Text size="caption" color={colors.muted}>
            {inOneLine(origin)}
          </Text>
        )}
      </View>
      {onEdit && (
        <IconButton
          icon="edit"
          label={t('medical.medication.form.editA11y', { name })}
          onPress={onEdit}
          size={36}
        />
      )}
      {onDelete && (
        <IconButton
          icon="delete"
          label={t('medical.medication.form.deleteA11y', { name })}
          onPress={onDelete}
          color={colors.red}
          size={36}
        />
      )}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: {
    flexDirection: 'row',
    gap: 10,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: palette.borderSoft,
  },
  words: { flex: 1, gap: 3 },
  title: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 8 },
  name: { flexShrink: 1 },
}));
