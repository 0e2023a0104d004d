/*
 * Draws a home made of a hero, a card saying that more is to come, and the list of what the
 * account may use. The persona decides the words, icon and colours of the first two. The list
 * takes no persona: Access reads the allowed features itself, so two people with the same persona
 * can see different ones. ModeratorDashboard and PhysiotherapistDashboard are this shell with the
 * persona filled in.
 */
import { useDeferredValue } from 'react';
import { View } from 'react-native';

import { useAllowedFeatures } from '@/core/access/hooks';
import type { Persona } from '@/core/access/personas';
import { pickString } from '@/core/server/readers';
import { useAuthStore } from '@/core/session/authStore';
import { useTranslation } from '@/i18n/useTranslation';
import { Card, DashboardHero, Icon, IconChip, Pill, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet, themedValue } from '@/theme';

import { PERSONA_ICONS } from './personaIcons';

/**
 * The tint lies behind the icon in its chip, and the ink colours the icon.
 */
interface Look {
  tint: string;
  ink: string;
}

/**
 * The Record type asks for an entry for each persona, so a new one doesn't compile until it has
 * its colours here.
 */
const looks = themedValue((palette): Record<Persona, Look> => ({
  admin: { tint: palette.tintNavy, ink: palette.brandInk },
  coach: { tint: palette.tintGreen, ink: palette.green },
  supervisor: { tint: palette.tintBlue, ink: palette.blueDeep },
  parent: { tint: palette.tintPurple, ink: palette.purple },
  player: { tint: palette.tintGold, ink: palette.accentInk },
  moderator: { tint: palette.tintOrange, ink: palette.orange },
  physiotherapist: { tint: palette.tintRed, ink: palette.red },
}));

/** The home of a persona that has no dashboard of its own. */
export function PersonaDashboardShell({ persona }: { persona: Persona }) {
  const { t } = useTranslation();
  // The account's own type goes above the title. If it is missing or only spaces, the title stands
  // there too.
  const { user } = useAuthStore();
  const { tint, ink } = looks[persona];
  const title = t(`dashboard.personas.${persona}.title`);
  return (
    <>
      <DashboardHero
        eyebrow={pickString(user, ['type']).trim() || title}
        icon={PERSONA_ICONS[persona]}
        title={title}
        subtitle={t(`dashboard.personas.${persona}.subtitle`)}
      />
      <Card lifted style={styles.row}>
        <IconChip name="construction" background={tint} color={ink} />
        <View style={styles.words}>
          <Text weight="extrabold">{t('dashboard.persona.comingSoonTitle')}</Text>
          <Text size="small" color={colors.muted} style={styles.lines}>
            {t('dashboard.persona.comingSoonBody', { persona: title })}
          </Text>
        </View>
      </Card>
      <Access />
    </>
  );
}

/**
 * Takes no props, so it can be drawn by a caller that doesn't know the persona.
 */
export const ModeratorDashboard = () => <PersonaDashboardShell persona="moderator" />;
export const PhysiotherapistDashboard = () => <PersonaDashboardShell persona="physiotherapist" />;

/** More than a phone shows at once. An administrator has many times as many: they follow when home is there. */
const AT_ONCE = 24;

function Access() {
  const { t } = useTranslation();
  const all = useAllowedFeatures();
  // The first drawing uses the second argument, and React then draws the whole list in the
  // background. With 300 features, 24 pills come first and all 300 after; with 10, both lists hold
  // the same names. An empty list stays empty, so the lock is shown at once.
  const permissions = useDeferredValue(all, all.slice(0, AT_ONCE));
  return (
    <>
      <View style={styles.head}>
        <IconChip name="verified" size={28} background={colors.gold} color={colors.onGold} />
        <Text size="title" weight="extrabold" accessibilityRole="header">
          {t('dashboard.persona.accessTitle')}
        </Text>
      </View>
      <Card lifted>
        {permissions.length > 0 ? (
          <View style={styles.pills}>
            {permissions.map((name) => (
              <Pill
                key={name}
                label={name}
                icon="check_circle"
                background={colors.tintGold}
                color={colors.accentInk}
              />
            ))}
          </View>
        ) : (
          <View style={styles.none}>
            <Icon name="lock" size={18} color={colors.faint} />
            <Text color={colors.muted}>{t('dashboard.persona.noAccess')}</Text>
          </View>
        )}
      </Card>
    </>
  );
}

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 3 },
  lines: { lineHeight: 18 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 9, marginTop: 5 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 7 },
  none: { flexDirection: 'row', alignItems: 'center', gap: 9 },
}));
