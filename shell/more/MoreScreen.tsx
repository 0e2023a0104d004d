import { View } from 'react-native';
import Constants from 'expo-constants';

import { useAuthStore } from '@/core/session/authStore';
import { useLoyaltyAccess } from '@/data/loyalty/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { isOffered } from '@/shell/access';
import Page from '@/shell/chrome/Page';
import { useWayTo } from '@/shell/wayTo';
import { brandAssets, colors, themedStyleSheet } from '@/theme';
import { Picture } from '@/ui/base/Picture';
import { scale } from '@/ui/base/scale';
import { Text } from '@/ui/base/Text';

import { RowGroup } from './RowGroup';
import { descriptionOf, sectionsFor } from './tools';

/** The directory of the club's tools: those that the user may use. */
export function MoreScreen() {
  const { t } = useTranslation();
  const session = useAuthStore();
  const wayTo = useWayTo();
  // The club may not run the programme, whatever the role may do.
  const { available } = useLoyaltyAccess(isOffered(session, '/streaks'));
  return (
    <Page title={t('more.title')}>
      {sectionsFor(session, available ? undefined : 'streaks').map(({ key, tools }) => (
        <View key={key} style={styles.section}>
          <View style={styles.head}>
            <View style={styles.bar} />
            <Text accessibilityRole="header" size="small" weight="bold" tracking={0.8} color={colors.inkSoft}>
              {t(`more.sections.${key}`).toUpperCase()}
            </Text>
          </View>
          <RowGroup
            rows={tools.map((tool) => ({
              ...tool,
              title: t(`more.tools.${tool.key}.title`),
              desc: descriptionOf(t, session, tool),
              onPress: () => wayTo(tool.route)?.(),
            }))}
          />
        </View>
      ))}
      <View style={styles.footer}>
        <Picture source={brandAssets.crest} contentFit="contain" style={styles.crest} />
        <Text size="caption" weight="medium" color={colors.muted}>
          {t('more.poweredBy')}
        </Text>
        <Text size="caption" color={colors.muted}>
          v{Constants.expoConfig?.version ?? '1.0.0'}
        </Text>
      </View>
    </Page>
  );
}

const styles = themedStyleSheet((palette) => ({
  section: { gap: 10, marginBottom: 6 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bar: { width: 3, height: 14, borderRadius: 2, backgroundColor: palette.gold },
  footer: { alignItems: 'center', gap: 3, marginTop: 10 },
  crest: { width: scale(60), height: scale(60), marginBottom: 5, opacity: 0.95 },
}));
