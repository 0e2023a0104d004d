import { useTranslation } from '@/i18n/useTranslation';
import { Card, Text } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';
import { IconButton } from '@/ui/base/IconButton';
import { LiveText } from '@/ui/base/LiveText';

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
