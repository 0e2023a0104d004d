import { View } from 'react-native';

import { CRM_MODULES } from '@/core/access/featureKeys';
import { useTranslation } from '@/i18n/useTranslation';
import { RowGroup } from '@/shell/more/RowGroup';
import { Card, Eyebrow, ModuleHero, Page, Picture, scale, Text } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { brandAssets, colors, themedStyleSheet } from '@/theme';

const LOOKS = {
  'crm-members': { tint: 'tintBlue', ink: 'blueDeep' },
  'crm-support': { tint: 'tintRed', ink: 'red' },
  'crm-events': { tint: 'tintGold', ink: 'accentInk' },
  'crm-volunteers': { tint: 'tintGreen', ink: 'greenDeep' },
  'crm-campaigns': { tint: 'tintPurple', ink: 'purple' },
  'crm-facilities': { tint: 'tintOrange', ink: 'orange' },
} as const;

/** The way to the desks of the club's front office, for those who work there. */
export function HubScreen() {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const desks = CRM_MODULES.flatMap(({ key, icon, route }) => {
    const onPress = wayTo(route);
    if (!onPress) return [];
    const [title, desc] = [t(`crm.modules.${key}.title`), t(`crm.modules.${key}.desc`)];
    return { key, icon, ...LOOKS[key], title, desc, onPress };
  });
  return (
    <Page back title={t('crm.title')} withFloatingNav={false}>
      <ModuleHero
        icon="hub"
        eyebrow={t('crm.eyebrow')}
        title={t('crm.heroTitle')}
        subtitle={t('crm.heroSubtitle')}
      />
      <Eyebrow label={t('crm.desks')}>
        <Text size="small" weight="bold" color={colors.muted}>
          {desks.length}
        </Text>
      </Eyebrow>
      {desks.length > 0 ? (
        <RowGroup rows={desks} />
      ) : (
        <Card>
          <Text color={colors.muted}>{t('crm.noAccess')}</Text>
        </Card>
      )}
      <View style={styles.footer}>
        <Picture source={brandAssets.crest} contentFit="contain" style={styles.crest} />
        <Text size="caption" color={colors.muted}>
          {t('crm.footer')}
        </Text>
      </View>
    </Page>
  );
}

const styles = themedStyleSheet(() => ({
  footer: { alignItems: 'center', gap: 6, marginTop: 10 },
  crest: { width: scale(44), height: scale(44) },
}));
