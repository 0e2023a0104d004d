import type { CompetitionStatus, CompetitionType } from '@/data/competitions/types';
import type { IconName } from '@/shell/uiKit';
import { colors } from '@/theme';

interface TypeLook {
  icon: IconName;
  accent: string;
  tint: string;
}

/** How each type of competition is told from the others. */
export function typeLook(type: CompetitionType): TypeLook {
  switch (type) {
    case 'Camp':
      return { icon: 'local_fire_department', accent: colors.orange, tint: colors.tintOrange };
    case 'League':
      return { icon: 'leaderboard', accent: colors.blueDeep, tint: colors.tintBlue };
    case 'Championship':
      return { icon: 'emoji_events', accent: colors.accentInk, tint: colors.tintGold };
  }
}

interface StatusLook {
  ink: string;
  ground: string;
  /** On the brand's ground. */
  dot: string;
}

export function statusLook(status: CompetitionStatus): StatusLook {
  switch (status) {
    case 'ONGOING':
      return { ink: colors.greenDeep, ground: colors.tintGreen, dot: colors.green };
    case 'SCHEDULED':
      return { ink: colors.blueDeep, ground: colors.tintBlue, dot: colors.blue };
    case 'COMPLETED':
      return { ink: colors.brandInk, ground: colors.tintNavy, dot: colors.gold };
    case 'CANCELLED':
      return { ink: colors.red, ground: colors.tintRed, dot: colors.redBright };
    case 'DRAFT':
      return { ink: colors.mutedAlt, ground: colors.tintNeutral, dot: colors.placeholder };
  }
}
