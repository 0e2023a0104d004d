import { useTranslation } from '@/i18n/useTranslation';
import { Card, IconButton, LiveText, Text } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

interface Props {
  value: number;
  onChange: (count: number) => void;
}

/** How many go on a trip. */
export function Attendees({ value, onChange }: Props) {
  const { t } = useTranslation();
  return (
    <Card padding={8} style={styles.row}>
      <Text weight="bold" style={styles.label}>
        {t('facilities.attendees')}
      </Text>
      <IconButton
        icon="remove"
        label={t('facilities.attendeesLess')}
        disabled={value === 1}
        onPress={() => onChange(value - 1)}
      />
      <LiveText align="center" size="heading" weight="extrabold" style={styles.count}>
        {String(value)}
      </LiveText>
      <IconButton icon="add" label={t('facilities.attendeesMore')} onPress={() => onChange(value + 1)} />
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', alignItems: 'center', paddingStart: 14 },
  label: { flex: 1 },
  count: { minWidth: 30 },
}));
