import { useDeferredValue } from 'react';
import { Pressable, View } from 'react-native';

import { useAllowedFeatures } from '@/core/access/hooks';
import type { Persona } from '@/core/access/personas';
import { pickString } from '@/core/server/readers';
import { useAuthStore } from '@/core/session/authStore';
import { useTranslation } from '@/i18n/useTranslation';
import { hasSomethingFor, screenOf } from '@/shell/access';
import { nameInMenu } from '@/shell/more/tools';
import { Card, DashboardHero, Icon, IconChip, Pill, Text } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, radius, themedStyleSheet, themedValue } from '@/theme';

import { PERSONA_ICONS } from './personaIcons';

interface Look {
  tint: string;
  ink: string;
}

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

export const ModeratorDashboard = () => <PersonaDashboardShell persona="moderator" />;
export const PhysiotherapistDashboard = () => <PersonaDashboardShell persona="physiotherapist" />;

/** More than a phone shows at once. An administrator has many times as many: they follow when home is there. */
const AT_ONCE = 24;

function Access() {
  const { t } = useTranslation();
  const all = useAllowedFeatures();
  const permissions = useDeferredValue(all, all.slice(0, AT_ONCE));
  const session = useAuthStore();
  const wayTo = useWayTo();
  // Several rights may open one screen.
  const screens = [...new Set(permissions.flatMap((name) => screenOf(name) ?? []))];
  const ways = screens.filter((path) => hasSomethingFor(session, path));
  const others = permissions.filter((name) => !screenOf(name));
  return (
    <>
      <View style={styles.head}>
        <IconChip name="verified" size={28} background={colors.gold} color={colors.onGold} />
        <Text size="title" weight="extrabold" accessibilityRole="header">
          {t('dashboard.persona.accessTitle')}
        </Text>
      </View>
      <Card lifted style={styles.rights}>
        {ways.length + others.length > 0 ? (
          <>
            <View style={styles.pills}>
              {ways.map((path) => (
                <Way key={path} label={nameInMenu(t, path)} onPress={wayTo(path)} />
              ))}
            </View>
            <View style={styles.pills}>
              {others.map((name) => (
                <Pill
                  key={name}
                  label={name}
                  icon="check_circle"
                  background={colors.tintGold}
                  color={colors.accentInk}
                />
              ))}
            </View>
          </>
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

/** Rights that have a screen lead there. */
function Way({ label, onPress }: { label: string; onPress?: () => void }) {
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      style={({ pressed }) => [styles.way, pressed && styles.pressed]}
    >
      <Text size="small" weight="extrabold" color={colors.accentInk}>
        {label}
      </Text>
      <Icon name="chevron_right" size={16} color={colors.accentInk} />
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 3 },
  lines: { lineHeight: 18 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 9, marginTop: 5 },
  rights: { gap: 14 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 7 },
  way: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    minHeight: 44,
    paddingStart: 14,
    paddingEnd: 8,
    borderRadius: radius.pill,
    backgroundColor: palette.tintGold,
  },
  pressed: { opacity: 0.7 },
  none: { flexDirection: 'row', alignItems: 'center', gap: 9 },
}));
