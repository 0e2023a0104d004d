import { View } from 'react-native';

import { figure } from '@/core/words/numbers';
import type { LoyaltyReward } from '@/data/loyalty/rewards';
import { localised } from '@/i18n/localised';
import { useTranslation } from '@/i18n/useTranslation';
import { Button, IconChip, Text, TonePill } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { localNumber, money } from '../format';
import { StreakCard } from '../look/StreakCard';
import { StreakTrack } from '../look/StreakTrack';

const ICONS: Record<LoyaltyReward['rewardType'], IconName> = {
  guest_pass: 'confirmation_number',
  discount: 'storefront',
  court_credit: 'sports_tennis',
  session: 'fitness_center',
  merch: 'redeem',
  custom: 'card_giftcard',
};

const LOW_STOCK_THRESHOLD = 5;

interface Props {
  reward: LoyaltyReward;
  /** One is being redeemed. */
  busy: boolean;
  onRedeem: () => void;
}

export function RewardCard({ reward, busy, onRedeem }: Props) {
  const { t } = useTranslation();
  const { isReady, progressPercent, stock, vendor, perMemberLimit, redeemedCount } = reward;
  const name = localised(reward.name, reward.nameAr);
  const worth = money(reward.faceValue, reward.currency);
  const atLimit = perMemberLimit !== null && redeemedCount >= perMemberLimit;
  return (
    <StreakCard about={name} style={styles.card}>
      <View style={styles.head}>
        <IconChip
          name={ICONS[reward.rewardType]}
          size={42}
          iconSize={22}
          background={colors.tintGold}
          color={colors.accentInk}
        />
        <View style={styles.words}>
          <Text weight="extrabold">{name}</Text>
          {reward.description ? (
            <Text size="small" color={colors.muted}>
              {reward.description}
            </Text>
          ) : null}
          {vendor && (
            <Text size="small" weight="bold" color={colors.blueDeep}>
              {localised(vendor.name, vendor.nameAr)}
            </Text>
          )}
        </View>
        <TonePill
          tone={isReady ? 'positive' : 'neutral'}
          label={isReady ? t('streaks.rewards.ready').toUpperCase() : `${figure(progressPercent)}%`}
        />
      </View>
      <StreakTrack pct={progressPercent} />
      <View style={styles.foot}>
        <View style={styles.words}>
          <Text weight="bold" color={colors.inkSoft}>
            {t('streaks.rewards.cost', { points: localNumber(reward.pointsCost) })}
          </Text>
          {worth && (
            <Text size="caption" color={colors.muted}>
              {t('streaks.rewards.worth', { value: worth })}
            </Text>
          )}
          {stock !== null && stock <= LOW_STOCK_THRESHOLD && (
            <Text size="caption" weight="bold" color={colors.orange}>
              {t('streaks.rewards.stockLeft', { count: stock })}
            </Text>
          )}
        </View>
        {isReady ? (
          <Button pill look="gold" label={t('streaks.rewards.redeem')} disabled={busy} onPress={onRedeem} />
        ) : (
          <Text size="small" color={colors.muted}>
            {t(atLimit ? 'streaks.rewards.limitReached' : 'streaks.rewards.keepEarning')}
          </Text>
        )}
      </View>
    </StreakCard>
  );
}

const styles = themedStyleSheet(() => ({
  card: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  words: { flex: 1, gap: 1 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 10 },
}));
