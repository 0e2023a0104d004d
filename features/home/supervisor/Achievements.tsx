/*
 * Draws the supervisor's achievements card, which leads to the rewards page. The count decides
 * only whether the note about having none appears: at 0 the note stands under the title, and above
 * 0 the title stands alone.
 */
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { EmptyNote, PressableCard, scale } from '@/shell/uiKit';
import { useWayTo } from '@/shell/wayTo';
import { themedStyleSheet } from '@/theme';

export function Achievements({ count }: { count: number }) {
  const { t } = useTranslation();
  const wayTo = useWayTo();
  return (
    <PressableCard
      icon="emoji_events"
      title={t('dashboard.supervisorHome.achievements')}
      onPress={wayTo('/rewards')}
    >
      {count === 0 && (
        <View style={styles.none}>
          <EmptyNote>{t('dashboard.supervisorHome.noAchievements')}</EmptyNote>
        </View>
      )}
    </PressableCard>
  );
}

const styles = themedStyleSheet(() => ({ none: { marginTop: scale(12) } }));
