import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { EmptyNote, FigureBar, Pill, PressableCard, scale, ViewMoreList } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { colors, themedStyleSheet } from '@/theme';

import type { CoachLanding } from './records';

export function TrainingReview({ review }: { review: CoachLanding['trainingReview'] }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  const { overallAttendancePercentage: attendance, commonWeakKpis } = review;
  return (
    <PressableCard
      icon="assignment"
      title={t('dashboard.coachHome.trainingReview')}
      onPress={wayTo('/attendance')}
    >
      <View style={styles.body}>
        {attendance !== null && (
          <FigureBar
            label={t('dashboard.coachHome.overallAttendance')}
            value={attendance}
            color={colors.brandInk}
          />
        )}
        {commonWeakKpis.length > 0 ? (
          <ViewMoreList
            items={commonWeakKpis}
            listStyle={styles.pills}
            renderItem={({ name, playersCount }, index) => (
              <Pill
                key={index}
                icon="priority_high"
                label={t('dashboard.coachHome.weakKpiLabel', { name, count: playersCount })}
                color={colors.orange}
                background={colors.tintOrange}
              />
            )}
          />
        ) : (
          <EmptyNote>{t('dashboard.coachHome.noWeakKpis')}</EmptyNote>
        )}
      </View>
    </PressableCard>
  );
}

const styles = themedStyleSheet(() => ({
  body: { gap: scale(12), marginTop: scale(12) },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: scale(7) },
}));
