import { View } from 'react-native';

import { themedStyleSheet } from '@/theme';
import { Button } from '@/ui/base/Button';
import { ignoreDouble } from '@/ui/base/strayTap';

import type { SheetAction } from './actions';

const LOOKS = ['ghost', 'danger', 'gold'] as const;

/** Letters of two buttons that a phone has room for beside each other. */
const ONE_LINE = 28;

interface OverlayFooterProps {
  actions: SheetAction[];
  onAction: (action: SheetAction) => void;
}

export function OverlayFooter({ actions, onAction }: OverlayFooterProps) {
  // They need two lines, which end alike.
  const needsTwo = actions.length > 2 || actions.map(({ label }) => label).join('').length > ONE_LINE;
  return (
    <View style={footerStyles.footer}>
      {actions.map((action) => {
        const look = LOOKS.find((name) => name === action.tone) ?? 'navy';
        return (
          <Button
            key={action.label}
            label={action.label}
            accessibilityLabel={action.accessibilityLabel}
            onPress={() => {
              // The answer to a question may take the place of what has asked it.
              ignoreDouble();
              onAction(action);
            }}
            look={look}
            icon={action.icon}
            disabled={action.disabled}
            busy={action.busy}
            style={[
              (look === 'gold' || look === 'navy') && footerStyles.main,
              needsTwo && footerStyles.shares,
            ]}
          />
        );
      })}
    </View>
  );
}

/** The row of buttons at the foot of every dialog. */
export const footerStyles = themedStyleSheet((palette) => ({
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 10,
    paddingVertical: 14,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: palette.borderSoft,
  },
  main: { minWidth: 130 },
  shares: { flexGrow: 1 },
}));
