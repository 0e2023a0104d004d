import { View } from 'react-native';

import type { ClubMember } from '@/data/members/records';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { CardButtons, Facts, MetaLine, PeopleCard, PhoneLine, Pill, TonePill } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';
import { IconButton } from '@/ui/base/IconButton';

interface Props {
  member: ClubMember;
  color: string | undefined;
  /** Absent for those who may do nothing with a member. */
  onMenu?: () => void;
}

export function MemberRow({ member, color, onMenu }: Props) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const { name, memberNo, phone, active, expired, expireSoon, openComplaints } = member;
  const due = expired ? 'negative' : expireSoon ? 'warning' : undefined;
  return (
    <PeopleCard
      person={{ name, imageUrl: member.avatarUrl }}
      onOpen={wayTo('/club-member-detail', member)}
      color={color}
      marked={!onMenu}
      details={memberNo !== '' && <MetaLine icon="badge" text={memberNo} />}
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
      <View style={styles.states}>
        <TonePill
          label={t(active ? 'common.active' : 'common.inactive')}
          tone={active ? 'positive' : 'negative'}
        />
        {due && <TonePill label={t(expired ? 'members.expired' : 'members.expiringSoon')} tone={due} />}
        {openComplaints > 0 && (
          <View accessible accessibilityLabel={t('members.openViolationsCount', { count: openComplaints })}>
            <Pill
              icon="gavel"
              label={String(openComplaints)}
              color={colors.red}
              background={colors.tintRed}
            />
          </View>
        )}
      </View>
      <Facts
        columns={2}
        items={[
          { label: t('members.joinedUpper'), value: longDate(member.joinDate) },
          { label: t('members.renewalUpper'), value: longDate(member.renewalDate), tone: due },
        ]}
      />
      {phone !== '' && (
        <View style={styles.phone}>
          <PhoneLine phone={phone} />
        </View>
      )}
    </PeopleCard>
  );
}

const styles = themedStyleSheet(() => ({
  states: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginVertical: 10 },
  phone: { marginTop: 10 },
}));
