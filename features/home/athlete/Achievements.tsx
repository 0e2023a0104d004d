import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { IconChip } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors } from '@/theme';

import { LandingList } from '../landing/LandingList';
import { LandingRow } from '../landing/LandingRow';
import type { LandingAchievement, LandingProfile } from './records';

interface Props {
  achievements: LandingAchievement[];
  player: LandingProfile;
}

export function Achievements({ achievements, player: { id } }: Props) {
  const { t } = useTranslation();
  const open = useWayTo()('/player-detail', { id, tab: 'achievements' });
  return (
    <LandingList
      icon="emoji_events"
      iconBg={colors.tintGold}
      iconColor={colors.accentInk}
      title={t('dashboard.athleteHome.achievements')}
      onPress={open}
      rows={achievements}
      empty={t('dashboard.athleteHome.noAchievements')}
    >
      {({ name, rank, date }, index) => (
        <LandingRow
          key={index}
          start={<IconChip name="military_tech" background={colors.gold} color={colors.onGold} />}
          title={name}
          detail={inOneLine([rank, longDate(date)])}
          onPress={open}
        />
      )}
    </LandingList>
  );
}
