import { View } from 'react-native';

import type { ScannedMeal } from '@/data/plans/nutrition/scan';
import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { Facts, Icon, Photo, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { energyText } from './words';

/** What a photo has told of a meal. */
export function ScanCard({ scan }: { scan: ScannedMeal }) {
  const { t } = useTranslation();
  const { name, calories, caloriesUnit, imageUrl, extras } = scan;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.photo}>
          <Photo uri={imageUrl}>
            <Icon name="restaurant" size={22} color={colors.greenDeep} />
          </Photo>
        </View>
        <View style={styles.words}>
          <Text size="micro" weight="extrabold" tracking={0.8} color={colors.greenDeep}>
            {t('aiPlans.scan.scanned').toUpperCase()}
          </Text>
          <Text size="small" weight="extrabold" numberOfLines={2}>
            {name || t('aiPlans.scan.unnamed')}
          </Text>
        </View>
        {calories !== '' && (
          <Text weight="extrabold" color={colors.greenDeep}>
            {energyText(calories, caloriesUnit, t)}
          </Text>
        )}
      </View>
      {extras.length > 0 && (
        <Facts columns={2} items={extras.map(({ label, value }) => ({ label: labelOf(label, t), value }))} />
      )}
    </View>
  );
}

/** What a reading mostly finds has its words in both languages. */
const labelOf = (label: string, t: Translate): string =>
  t.code('aiPlans.scan.figure', label.toLowerCase().replaceAll(' ', '_'), { defaultValue: label });

const styles = themedStyleSheet((palette) => ({
  card: { gap: 10, padding: 12, borderRadius: radius.lg, backgroundColor: palette.tintGreen },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  photo: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: radius.md,
    backgroundColor: palette.surface,
    overflow: 'hidden',
  },
  words: { flex: 1, gap: 2 },
}));
