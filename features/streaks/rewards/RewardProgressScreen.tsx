import { useCancelRedemption, useRedeemReward, useRewards } from '@/data/loyalty/hooks';
import type { LoyaltyReward } from '@/data/loyalty/rewards';
import { localised } from '@/i18n/localised';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, askFirst } from '@/shell/uiKit';

import { localNumber } from '../format';
import { PageHead } from '../look/PageHead';
import { StreakPage } from '../StreakPage';
import { RedemptionHistory } from './RedemptionHistory';
import { RewardCard } from './RewardCard';

/** What the member's points buy, and what they have bought. */
export function RewardProgressScreen() {
  const { t } = useTranslation();
  const catalogue = useRewards();
  const redeem = useRedeemReward();
  const cancel = useCancelRedemption();
  const { rewards = [], pointsBalance = 0 } = catalogue.data ?? {};
  const title = t('streaks.rewards.title');

  const askToRedeem = ({ id, name, nameAr, pointsCost }: LoyaltyReward) =>
    askFirst({
      title: t('streaks.rewards.confirmTitle'),
      message: t('streaks.rewards.confirmBody', {
        name: localised(name, nameAr),
        points: localNumber(pointsCost),
      }),
      answer: t('streaks.rewards.redeem'),
      destructive: false,
      failTitle: t('errors.saveFailedTitle'),
      act: async () => {
        const { message } = await redeem.mutateAsync(id);
        Alert.alert(t('streaks.rewards.redeemedTitle'), message);
      },
    });
  return (
    <StreakPage
      title={title}
      query={catalogue}
      below={
        <RedemptionHistory
          busy={cancel.isPending}
          onCancel={({ id, itemName, itemNameAr }) =>
            askFirst({
              title: t('streaks.rewards.cancelTitle'),
              message: t('streaks.rewards.cancelBody', { name: localised(itemName, itemNameAr) }),
              answer: t('streaks.rewards.cancelConfirm'),
              stay: t('common.no'),
              failTitle: t('errors.saveFailedTitle'),
              act: async () => {
                const { message } = await cancel.mutateAsync(id);
                Alert.alert(t('streaks.rewards.cancelledTitle'), message);
              },
            })
          }
        />
      }
    >
      <PageHead title={title} hint={t('streaks.rewards.available', { points: localNumber(pointsBalance) })} />
      {rewards.map((reward) => (
        <RewardCard
          key={reward.id}
          reward={reward}
          busy={redeem.isPending}
          onRedeem={() => askToRedeem(reward)}
        />
      ))}
    </StreakPage>
  );
}
