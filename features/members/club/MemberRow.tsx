import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Facts, heardAs, MetaLine, PhoneLine, Pill, TonePill } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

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
      details={
        <>
          <View style={styles.line}>
            {memberNo !== '' && <MetaLine icon="badge" text={memberNo} />}
            {phone !== '' && <PhoneLine phone={phone} />}
          </View>
          <View style={styles.pills}>
            <TonePill
              label={t(active ? 'common.active' : 'common.inactive')}
              tone={active ? 'positive' : 'negative'}
            />
            {due && <TonePill label={t(expired ? 'members.expired' : 'members.expiringSoon')} tone={due} />}
            {openComplaints > 0 && (
              <View {...heardAs(t('members.openViolationsCount', { count: openComplaints }))}>
                <Pill
                  icon="gavel"
                  label={String(openComplaints)}
                  color={colors.red}
                  background={colors.tintRed}
                />
              </View>
            )}
          </View>
        </>
      }
    >
      <View style={styles.facts}>
        <Facts
          columns={2}
          items={[
            { label: t('members.joinedUpper'), value: longDate(member.joinDate) },
            { label: t('members.renewalUpper'), value: longDate(member.renewalDate), tone: due },
          ]}
        />
      </View>
    </PersonCard>
  );
}

const styles = themedStyleSheet(() => ({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 4 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  facts: { marginTop: 7 },
}));
