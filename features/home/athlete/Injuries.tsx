import { View } from 'react-native';

import { injuryStatusName } from '@/features/medical/shared/injuryTones';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { EmptyNote, FigureBar, IconChip, PressableCard, scale, ViewMoreList } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

import { LandingRow } from '../landing/LandingRow';
import type { AthleteLanding, LandingProfile } from './records';

interface Props {
  injuries: AthleteLanding['injuries'];
  player: LandingProfile;
}

export function Injuries({ injuries, player: { id } }: Props) {
  const { t } = useTranslation();
  const { ongoing, recovered, recoveryProgress } = injuries;
  const open = useWayTo()('/player-detail', { id, tab: 'injuries' });
  const look = { background: colors.tintRed, color: colors.red };
  return (
    <PressableCard
      icon="healing"
      iconBg={look.background}
      iconColor={look.color}
      title={t('dashboard.athleteHome.injuries')}
      trailing={t('dashboard.athleteHome.injurySplit', { ongoing, recovered })}
      onPress={open}
    >
      <View style={styles.body}>
        {injuries.total === 0 ? (
          <EmptyNote>{t('dashboard.athleteHome.noInjuries')}</EmptyNote>
        ) : (
          <>
            <FigureBar
              label={t('dashboard.athleteHome.recoveryProgress')}
              value={recoveryProgress && Math.round(recoveryProgress)}
              color={colors.green}
            />
            <ViewMoreList
              items={injuries.records}
              listStyle={styles.rows}
              renderItem={({ id: key, name, status, date }) => (
                <LandingRow
                  key={key}
                  start={<IconChip name="healing" {...look} />}
                  title={name}
                  detail={inOneLine([injuryStatusName(status, t), longDate(date)])}
                  onPress={open}
                />
              )}
            />
          </>
        )}
      </View>
    </PressableCard>
  );
}

const styles = themedStyleSheet(() => ({
  body: { gap: scale(12), marginTop: scale(12) },
  rows: { gap: scale(8) },
}));
