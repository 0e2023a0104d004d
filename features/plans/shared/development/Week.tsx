import { View } from 'react-native';

import type { DevPlanExercise, DevPlanWeek } from '@/data/plans/development/document';
import { useTranslation } from '@/i18n/useTranslation';
import { Eyebrow, Text, TonePill } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { Bullets } from '../Bullets';
import { Video } from './Video';

/** What a week of the plan brings. */
export function Week({ week }: { week: DevPlanWeek }) {
  const { t } = useTranslation();
  const { objectives, exercises, videos, coachingTips } = week;
  return (
    <>
      <Bullets label={t('aiPlans.plan.objectives')} items={objectives.map((text) => ({ text }))} />
      {exercises.length > 0 && <Eyebrow label={t('aiPlans.plan.exercises')} />}
      {exercises.map((exercise, index) => (
        <Exercise key={index} {...exercise} />
      ))}
      {videos.length > 0 && <Eyebrow label={t('aiPlans.plan.videos')} />}
      {videos.map((video, index) => (
        <Video key={index} {...video} />
      ))}
      <Bullets label={t('aiPlans.plan.coachingTips')} items={coachingTips.map((text) => ({ text }))} />
    </>
  );
}

function Exercise({ name, description, target, intensity }: DevPlanExercise) {
  return (
    <View style={styles.exercise}>
      <Text weight="bold">{name}</Text>
      {description !== '' && (
        <Text size="small" color={colors.inkSoft}>
          {description}
        </Text>
      )}
      {(target !== '' || intensity !== '') && (
        <View style={styles.chips}>
          {target !== '' && <TonePill tone="neutral" icon="fitness_center" label={target} />}
          {intensity !== '' && <TonePill tone="warning" label={intensity} />}
        </View>
      )}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  exercise: { gap: 6, padding: 12, borderRadius: radius.md, backgroundColor: palette.canvasAlt },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
}));
