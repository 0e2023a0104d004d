import type { ReactNode } from 'react';
import { View } from 'react-native';

import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { ChoiceSelect, IconButton, Stripe } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import type { LineupPlayer } from '../records/lineup';

interface Props {
  playerId: string;
  lineup: readonly LineupPlayer[];
  /** What the player is chosen for. */
  label: string;
  onChange: (playerId: string) => void;
  onRemove: () => void;
  removeLabel: string;
  /** Of the edge. */
  tone?: string;
  /** What there is to say of the player. */
  children: ReactNode;
}

export function StatRow({ playerId, lineup, label, onChange, onRemove, removeLabel, tone, children }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {tone !== undefined && <Stripe color={tone} />}
      <ChoiceSelect
        label={label}
        placeholder={t('matches.selectPlayer')}
        choices={lineup
          .filter(({ noId }) => !noId)
          .map(({ id, name, number, position }) => ({
            id,
            name,
            detail: inOneLine([number, position]),
          }))}
        value={playerId}
        // Somebody who has left the line-up.
        storedName="—"
        onChange={onChange}
      />
      {children}
      <IconButton
        icon="close"
        label={removeLabel}
        onPress={onRemove}
        size={32}
        iconSize={18}
        color={colors.muted}
        style={styles.remove}
      />
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  row: {
    marginTop: 10,
    paddingHorizontal: 12,
    paddingBottom: 12,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.lg,
  },
  remove: { position: 'absolute', top: 4, end: 4 },
}));
