import { View } from 'react-native';

import type { SystemUser } from '@/data/users/records';
import { useTranslation } from '@/i18n/useTranslation';
import { CardButtons, MetaLine, PeopleCard, PhoneLine, Pill, TonePill } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';
import { IconButton } from '@/ui/base/IconButton';

interface Props {
  user: SystemUser;
  color: string | undefined;
  /** Absent for those who may do nothing with the account. */
  onMenu?: () => void;
}

const MOST_SPORTS = 2;

export function UserRow({ user, color, onMenu }: Props) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const { name, phone, role, sports, team, active } = user;
  const more = sports.length - MOST_SPORTS;
  return (
    <PeopleCard
      person={{ name, imageUrl: user.avatarUrl }}
      onOpen={wayTo('/system-user-detail', user)}
      color={color}
      marked={!onMenu}
      badge={active && <View style={styles.online} />}
      details={phone !== '' && <PhoneLine phone={phone} />}
      actions={
        onMenu && (
          <CardButtons>
            <IconButton
              icon="more_vert"
              color={colors.mutedAlt}
              label={t('members.actionsFor', { name })}
              onPress={onMenu}
            />
          </CardButtons>
        )
      }
    >
      <View style={styles.facts}>
        <TonePill
          label={t(active ? 'common.active' : 'common.inactive')}
          tone={active ? 'positive' : 'negative'}
        />
        {role !== '' && <Pill label={role} background={colors.tintNeutral} color={colors.inkSoft} />}
        {sports.slice(0, MOST_SPORTS).map((sport, index) => (
          <Pill key={index} label={sport} background={colors.tintBlue} color={colors.blueDeep} />
        ))}
        {more > 0 && <Pill label={`+${more}`} background={colors.tintNeutral} color={colors.inkSoft} />}
      </View>
      {team !== '' && <MetaLine icon="groups" text={team} />}
    </PeopleCard>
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
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 10, marginBottom: 2 },
}));
