import { createContext, use } from 'react';
import type { ReactNode } from 'react';

import { IconButton } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors } from '@/theme';

const ReadOnly = createContext(false);

interface Props {
  readOnly: boolean;
  children: ReactNode;
}

/** Whoever may only read sees none of the buttons that change something. */
export const ProfileReadOnly = ({ readOnly, children }: Props) => (
  <ReadOnly value={readOnly}>{children}</ReadOnly>
);

export const useReadOnly = (): boolean => use(ReadOnly);

interface ActionProps {
  icon: IconName;
  label: string;
  onPress: () => void;
  /** It takes something away. */
  danger?: boolean;
}

/** A small round button that changes the profile. */
export function IconAction({ danger = false, ...button }: ActionProps) {
  if (useReadOnly()) return null;
  return (
    <IconButton
      {...button}
      size={32}
      iconSize={17}
      color={danger ? colors.red : colors.brandInk}
      background={danger ? colors.tintRed : colors.tintNavy}
    />
  );
}
