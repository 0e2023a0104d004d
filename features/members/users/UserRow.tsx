import { View } from 'react-native';

import type { SystemUser } from '@/data/users/records';
import { listed } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { MetaLine, PhoneLine, Pill, TonePill } from '@/shell/uiKit';
import { roleName } from '@/shell/useRoleName';
import { colors, themedStyleSheet } from '@/theme';

import { PersonCard } from '../menus/PersonCard';

interface Props {
  user: SystemUser;
  color: string | undefined;
  /** Absent for those who may do nothing with the account. */
  onMenu?: () => void;
}

const MOST_SPORTS = 2;

export function UserRow({ user, color, onMenu }: Props) {
  const { t } = useTranslation();
  const { phone, role, sports, teams, active } = user;
  const more = sports.length - MOST_SPORTS;
  return (
    <PersonCard
      person={user}
      path="/system-user-detail"
      color={color}
      onMenu={onMenu}
      badge={active && <View style={styles.online} />}
      beside={
        role !== '' && (
          <Pill label={roleName(role, t)} background={colors.tintNeutral} color={colors.inkSoft} />
        )
      }
      details={phone !== '' && <PhoneLine phone={phone} />}
    >
      <View style={styles.underName}>
        <View style={styles.facts}>
          {sports.slice(0, MOST_SPORTS).map((sport, index) => (
            <Pill
              key={index}
              label={sport.toUpperCase()}
              background={colors.tintBlue}
              color={colors.blueDeep}
            />
          ))}
          {more > 0 && <Pill label={`+${more}`} background={colors.tintNeutral} color={colors.inkSoft} />}
          <TonePill
            label={t(active ? 'common.active' : 'common.inactive')}
            tone={active ? 'positive' : 'negative'}
          />
        </View>
        {teams.length > 0 && <MetaLine icon="groups" text={listed(teams)} />}
      </View>
    </PersonCard>
  );
}

const styles = themedStyleSheet((palette) => ({
  online: {
    position: 'absolute',
    bottom: -2,
    end: -2,
    width: 13,
    height: 13,
    borderWidth: 2,
    borderColor: palette.surface,
    borderRadius: 7,
    backgroundColor: palette.green,
  },
  // Past the photo, and with the room below the menu's button: most people's sports share one line.
  underName: { gap: 4, marginTop: 4, marginStart: 58 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
}));
