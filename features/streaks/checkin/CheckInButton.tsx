import { useRef, useState } from 'react';

import { isAborted } from '@/core/abort';
import { whileUserStays } from '@/core/session/userChange';
import type { CheckInPosition } from '@/data/loyalty/calls';
import { useCheckIn } from '@/data/loyalty/hooks';
import type { CheckInResult, LoyaltyStreak } from '@/data/loyalty/streak';
import { localised } from '@/i18n/localised';
import type { Translate } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { Alert, apiErrorText, Button, tellFailure } from '@/shell/uiKit';

import { getCheckInPosition, LOCATION_PROVIDER_AVAILABLE, LocationUnavailableError } from './location';

/** The day's check-in at the club, with the phone's position. */
export function CheckInButton({ streak }: { streak: LoyaltyStreak }) {
  const { t } = useTranslation();
  const { mutateAsync: checkIn } = useCheckIn();
  const [busy, setBusy] = useState(false);
  // A second tap may come before the first has switched the button off.
  const begun = useRef(false);
  if (!LOCATION_PROVIDER_AVAILABLE || streak.checkedInToday) return null;

  const send = async (position: CheckInPosition) => {
    try {
      const { message, data } = await checkIn(position);
      const title = data.alreadyCheckedIn ? 'streaks.checkIn.alreadyTitle' : 'streaks.checkIn.doneTitle';
      Alert.alert(t(title), data.alreadyCheckedIn ? message : celebration(message, data, t));
    } catch (failure) {
      tellFailure(t('streaks.checkIn.failedTitle'), failure, apiErrorText);
    }
  };
  const press = async () => {
    if (begun.current) return;
    begun.current = true;
    setBusy(true);
    try {
      await send(await whileUserStays(getCheckInPosition()));
    } catch (failure) {
      if (isAborted(failure)) return;
      const reason = failure instanceof LocationUnavailableError ? failure.failure : 'unavailable';
      Alert.alert(t('streaks.checkIn.locationTitle'), t(`streaks.checkIn.location.${reason}`));
    }
    begun.current = false;
    setBusy(false);
  };
  return (
    <Button
      look="gold"
      icon="where_to_vote"
      label={t(busy ? 'streaks.checkIn.working' : 'streaks.checkIn.action')}
      disabled={busy}
      onPress={() => void press()}
      style={{ alignSelf: 'stretch' }}
    />
  );
}

/** What the server says, and what the day has brought. */
const celebration = (message: string, { milestonesAwarded, badgesAwarded }: CheckInResult, t: Translate) =>
  [
    message,
    ...milestonesAwarded.map(({ title, titleAr, bonusPoints }) =>
      t('streaks.checkIn.milestoneAwarded', { title: localised(title, titleAr), points: bonusPoints }),
    ),
    ...badgesAwarded.map(({ name }) => t('streaks.checkIn.badgeAwarded', { name })),
  ]
    .filter(Boolean)
    .join('\n');
