import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { PlanPlayer } from '@/data/plans/player';
import type { RowId } from '@/data/shared/rows';
import { PersonIdentity, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  plan: RowId & PlanPlayer;
  /** Under the player's name: a sport or a team. */
  meta: string;
  status?: ReactNode;
}

/** Whose plan a card is about, and its number. */
export function PlanHead({ plan, meta, status }: Props) {
  const number = plan.code || (plan.noId ? '' : plan.id);
  return (
    <View style={styles.line}>
      <PersonIdentity name={plan.playerName} avatarUrl={plan.playerImage} meta={meta} />
      <View style={styles.end}>
        {status && <View>{status}</View>}
        {number !== '' && (
          <Text size="caption" weight="semibold" color={colors.muted}>
            {`#${number}`}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  end: { alignItems: 'flex-end', gap: 4 },
}));
