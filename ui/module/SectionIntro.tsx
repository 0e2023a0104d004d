import type { ReactNode } from 'react';
import { View } from 'react-native';

import { colors, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

import { SectionHead } from './SectionHead';

interface Props {
  icon?: IconName;
  title: string;
  subtitle: string;
  /** At the end of the title. */
  children?: ReactNode;
}

/** Begins a section, and says what it is for. */
export const SectionIntro = ({ icon, title, subtitle, children }: Props) => (
  <View style={styles.intro}>
    <SectionHead icon={icon} title={title}>
      {children}
    </SectionHead>
    <Text size="small" color={colors.muted}>
      {subtitle}
    </Text>
  </View>
);

const styles = themedStyleSheet(() => ({ intro: { gap: 6 } }));
