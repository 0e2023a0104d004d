import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Facts, heardAs, MetaLine, PhoneLine, TonePill } from '@/shell/uiKit';

import { PersonCard } from '../menus/PersonCard';
import type { ClubMember } from './records';

interface Props {
  member: ClubMember;
  color: string | undefined;
  /** Absent for those who may do nothing with a member. */
  onMenu?: () => void;
}

export function MemberRow({ member, color, onMenu }: Props) {
  const { t } = useTranslation();
  const { memberNo, phone, active, expired, expireSoon, openComplaints } = member;
  const due = expired ? 'negative' : expireSoon ? 'warning' : undefined;
  return (
    <PersonCard
      person={member}
      path="/club-member-detail"
      color={color}
      onMenu={onMenu}
      beside={
        <View style={styles.pills}>
          {openComplaints > 0 && (
            <View {...heardAs(t('members.openViolationsCount', { count: openComplaints }))}>
              <TonePill icon="gavel" label={openComplaints} tone="negative" />
            </View>
          )}
          <TonePill
            label={t(active ? 'common.active' : 'common.inactive')}
            tone={active ? 'positive' : 'negative'}
          />
        </View>
      }
      details={memberNo !== '' && <MetaLine icon="badge" text={memberNo} />}
    >
      <View style={styles.facts}>
        <Facts
          columns={2}
          items={[
            { label: t('members.joinedUpper'), value: longDate(member.joinDate) },
            {
              label: t('members.renewalUpper'),
              value: longDate(member.renewalDate),
              tone: due,
              mark: due && t(expired ? 'members.expiredUpper' : 'members.soonUpper'),
            },
          ]}
        />
      </View>
      {phone !== '' && <PhoneLine phone={phone} />}
    </PersonCard>
  );
}

const styles = StyleSheet.create({
  pills: { flexDirection: 'row', gap: 6 },
  facts: { marginVertical: 8 },
});
