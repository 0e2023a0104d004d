import { useState } from 'react';

import type { PlayerProfileData } from '@/data/player-profile/records';

/**
 * A form for this player, or for whoever is chosen in it while the profile isn't there. Whom it is for is settled when
 * it opens: a profile that arrives later must not take the place of the one who was chosen.
 */
export function usePlayerForm(profile: PlayerProfileData | undefined) {
  const [{ visible, player }, show] = useState<{ visible: boolean; player?: PlayerProfileData }>({
    visible: false,
  });
  return {
    visible,
    player,
    open: () => show({ visible: true, player: profile }),
    close: () => show({ visible: false, player }),
  };
}
