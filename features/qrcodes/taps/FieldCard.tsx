import type { ReactNode } from 'react';
import { View } from 'react-native';

import { listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { Pill, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import type { QrField } from '../records/form';

interface Props {
  field: QrField;
  /** What can be done with it. */
  children?: ReactNode;
}

/** A question that is asked at a scan. */
export function FieldCard({ field: { label, type, required, options }, children }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.card}>
      <View style={styles.words}>
        <Text weight="extrabold">{label || '—'}</Text>
        <View style={styles.pills}>
          <Pill label={t.code('qrcodes.type', type)} color={colors.brandInk} background={colors.tintNavy} />
          {required && <Pill label={t('qrcodes.required')} color={colors.red} background={colors.tintRed} />}
        </View>
        {options.length > 0 && (
          <Text size="small" color={colors.muted}>
            {t('qrcodes.optionsList', { options: listed(options) })}
          </Text>
        )}
      </View>
      {children}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 12,
    borderWidth: 1,
    borderColor: palette.borderSoft,
    borderRadius: radius.lg,
    backgroundColor: palette.surface,
  },
  words: { flex: 1, gap: 6 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
}));
