import { View } from 'react-native';

import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { IconChip, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

interface Props {
  /** How many get one. */
  athletes: number;
  /** The name of the first. */
  first: string | undefined;
  type: string | undefined;
}

/** What the certificate will say, while it is being filled in. */
export function AwardPreview({ athletes, first, type }: Props) {
  const { t } = useTranslation();
  const whom =
    athletes > 1
      ? t('rewards.award.athleteTotal', { count: athletes })
      : (first ?? t('rewards.award.athleteName'));
  return (
    <View style={styles.preview}>
      <IconChip name="workspace_premium" size={40} color={colors.accentInk} background={colors.surface} />
      <View style={styles.words}>
        <Text size="caption" weight="bold" color={colors.inkSoft}>
          {t('rewards.award.preview')}
        </Text>
        <Text weight="extrabold">{inOneLine([whom, type ?? t('rewards.award.type')], ' - ')}</Text>
      </View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  preview: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 14,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: palette.gold,
    borderRadius: radius.lg,
    backgroundColor: palette.tintGold,
  },
  words: { flex: 1, gap: 2 },
}));
