import { View } from 'react-native';

import { useLoyaltyProfile } from '@/data/loyalty/hooks';
import type { LoyaltyProfile } from '@/data/loyalty/records';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, Eyebrow, Text, TextButton } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

import { metalFor } from '../badges/metalFor';
import { localNumber, shortDate } from '../format';
import { Medallion } from '../look/Medallion';
import { StreakCard } from '../look/StreakCard';
import { StreakPage } from '../StreakPage';
import { MemberIdentity } from './MemberIdentity';

/** The member's own page of the programme. */
export function StreakMemberScreen() {
  const { t } = useTranslation();
  const profile = useLoyaltyProfile();
  return (
    <StreakPage title={t('streaks.member.title')} query={profile}>
      {profile.data && <Member profile={profile.data} />}
    </StreakPage>
  );
}

function Member({
  profile: { memberName, membership, stats, currentTier, badges },
}: {
  profile: LoyaltyProfile;
}) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const toCabinet = wayTo('/streak-badges');
  const toLedger = wayTo('/streak-activity');
  return (
    <>
      <MemberIdentity
        name={memberName}
        since={membership.memberSince}
        tier={currentTier}
        onPressTier={toCabinet}
      />
      <View style={styles.figures}>
        <Figure label={t('streaks.member.stats.streak')} value={String(stats.currentStreak)} />
        <Figure label={t('streaks.member.stats.longest')} value={String(stats.longestStreak)} />
        <Figure label={t('streaks.member.stats.checkins')} value={localNumber(stats.totalCheckins)} />
        <Figure label={t('streaks.member.stats.points')} value={localNumber(stats.pointsBalance)} />
      </View>
      {badges.length > 0 && (
        <View style={styles.section}>
          <Eyebrow label={t('streaks.member.badges')}>
            {toCabinet && <TextButton label={t('streaks.member.viewCabinet')} onPress={toCabinet} />}
          </Eyebrow>
          <StreakCard onPress={toCabinet} label={t('streaks.member.viewCabinet')} style={styles.shelf}>
            {badges.map((badge) => (
              <Medallion key={badge.id} tier={metalFor(badge)} size={38} earned={badge.earned} />
            ))}
          </StreakCard>
        </View>
      )}
      <View style={styles.section}>
        <Eyebrow label={t('streaks.member.membership')} />
        <Membership {...membership} />
      </View>
      {toLedger && <Button label={t('streaks.activity.title')} onPress={toLedger} />}
    </>
  );
}

const Figure = ({ label, value }: { label: string; value: string }) => (
  <View accessible style={styles.figure}>
    <StreakCard padding={10} style={styles.count}>
      <Text size="heading" weight="extrabold" numberOfLines={1} adjustsFontSizeToFit>
        {value}
      </Text>
      <Text align="center" size="micro" weight="bold" color={colors.muted}>
        {label}
      </Text>
    </StreakCard>
  </View>
);

function Membership({ membershipNumber, status, isExpired, renewalDate }: LoyaltyProfile['membership']) {
  const { t } = useTranslation();
  return (
    <StreakCard padding={0}>
      <RecordRow label={t('streaks.member.membershipId')} value={membershipNumber} />
      <RecordRow
        label={t('streaks.member.status')}
        value={isExpired ? t('streaks.member.expired') : t.code('crm.members.status', status)}
        tone={isExpired ? colors.red : undefined}
      />
      <RecordRow label={t('streaks.member.renewal')} value={shortDate(renewalDate)} last />
    </StreakCard>
  );
}

interface RecordRowProps {
  label: string;
  value: string;
  tone?: string;
  last?: boolean;
}

const RecordRow = ({ label, value, tone = colors.ink, last = false }: RecordRowProps) => (
  <View accessible style={[styles.fact, !last && styles.line]}>
    <Text size="small" color={colors.muted}>
      {label}
    </Text>
    <Text align="end" size="small" weight="bold" color={tone} style={styles.value}>
      {value || '—'}
    </Text>
  </View>
);

const styles = themedStyleSheet((palette) => ({
  figures: { flexDirection: 'row', gap: 8 },
  figure: { flex: 1 },
  // On the narrowest phones "Check-ins" needs nearly all of it.
  count: { flex: 1, alignItems: 'center', gap: 2, paddingHorizontal: 4 },
  section: { gap: 10 },
  shelf: { flexDirection: 'row', justifyContent: 'space-between' },
  fact: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: 14,
    paddingVertical: 12,
  },
  line: { borderBottomWidth: 1, borderBottomColor: palette.borderSoft },
  value: { flex: 1 },
}));
