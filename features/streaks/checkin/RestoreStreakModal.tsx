import { View } from 'react-native';

import { useRestoreStreak } from '@/data/loyalty/hooks';
import type { LoyaltyStreak } from '@/data/loyalty/streak';
import { useTranslation } from '@/i18n/useTranslation';
import { cubicBezier } from '@/platform/motion';
import {
  apiErrorText,
  Button,
  Icon,
  IconButton,
  ModalLayer,
  Moving,
  RaisedCard,
  Scrim,
  Text,
  useAnnouncement,
  useMotion,
} from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { localNumber } from '../format';

interface Props {
  visible: boolean;
  streak: LoyaltyStreak;
  onClose: () => void;
}

/** Spends a restoration on a streak that has ended. */
export function RestoreStreakModal({ visible, streak, onClose }: Props) {
  const { t } = useTranslation();
  const restore = useRestoreStreak();
  // Whoever leaves now would not learn what became of the restoration.
  const close = () => !restore.isPending && onClose();
  // An answer may get lost: then the streak itself tells that it is back.
  const back = streak.state === 'active' && { ...streak, restoredStreakValue: streak.currentStreak };
  const restored = restore.data?.data ?? back;
  const failure = !restored && restore.error && apiErrorText(restore.error, t);
  const title = t(restored ? 'streaks.restore.doneTitle' : 'streaks.restore.expiredTitle');
  useAnnouncement(visible && restored ? title : failure || undefined);
  return (
    <ModalLayer visible={visible} onClose={close} onClosed={restore.reset} label={title}>
      <Scrim onPress={close}>
        <RaisedCard style={styles.card}>
          <View style={styles.body}>
            <IconButton
              icon="close"
              label={t('common.close')}
              onPress={close}
              disabled={restore.isPending}
              size={30}
              iconSize={17}
              style={styles.close}
            />
            {restored ? <Relit /> : <Fire ink={colors.faint} ground={colors.canvasAlt} />}
            <Text accessibilityRole="header" align="center" size="heading" weight="extrabold">
              {title}
            </Text>
            <Text align="center" size="small" color={colors.muted}>
              {restored
                ? t('streaks.restore.doneBody', { count: restored.restoredStreakValue })
                : t('streaks.restore.expiredBody')}
            </Text>
            <View style={[styles.box, restored && styles.quiet]}>
              <Text
                align="center"
                size="small"
                weight="bold"
                color={restored ? colors.ink : colors.accentInk}
              >
                {restored
                  ? t('streaks.restore.left', {
                      left: localNumber(restored.restorations.remaining),
                      total: localNumber(restored.restorations.allowance),
                    })
                  : t('streaks.restore.allowance', { count: streak.restorations.remaining })}
              </Text>
            </View>
            {failure && (
              <Text align="center" size="small" color={colors.red}>
                {failure}
              </Text>
            )}
            {restored ? (
              <Button label={t('streaks.restore.continue')} onPress={close} style={styles.button} />
            ) : (
              <>
                <Button
                  look="gold"
                  label={t(restore.isPending ? 'common.saving' : 'streaks.restore.confirm')}
                  disabled={restore.isPending || !streak.canRestore}
                  onPress={() => restore.mutate()}
                  style={styles.button}
                />
                <Button
                  look="soft"
                  label={t('streaks.restore.startFresh')}
                  disabled={restore.isPending}
                  onPress={close}
                  style={styles.button}
                />
              </>
            )}
          </View>
        </RaisedCard>
      </Scrim>
    </ModalLayer>
  );
}

const Fire = ({ ink, ground }: { ink: string; ground: string }) => (
  <View style={[styles.fire, { backgroundColor: ground }]}>
    <Icon name="local_fire_department" size={40} color={ink} />
  </View>
);

/** Swells a little past its size and settles. */
const CATCHING_FIRE = {
  animationName: { from: { opacity: 0, transform: [{ scale: 0.6 }] } },
  animationDuration: 420,
  animationTimingFunction: cubicBezier(0.34, 1.9, 0.64, 1),
};

const Relit = () => (
  <Moving motion={useMotion(CATCHING_FIRE)}>
    <Fire ink={colors.onGold} ground={colors.gold} />
  </Moving>
);

const styles = themedStyleSheet((palette) => ({
  card: { maxWidth: 320 },
  body: { alignItems: 'center', gap: 12, padding: 20, paddingTop: 28 },
  close: { position: 'absolute', top: 10, end: 10 },
  fire: { width: 72, height: 72, alignItems: 'center', justifyContent: 'center', borderRadius: 36 },
  box: { alignSelf: 'stretch', padding: 10, borderRadius: radius.md, backgroundColor: palette.tintGold },
  quiet: { backgroundColor: palette.canvasAlt },
  button: { alignSelf: 'stretch' },
}));
