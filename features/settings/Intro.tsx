import { View } from 'react-native';

import { SectionHead, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';

interface Props {
  icon: IconName;
  title: string;
  subtitle: string;
}

/** Begins a section, and says what it is for. */
export const Intro = ({ icon, title, subtitle }: Props) => (
  <View style={styles.intro}>
    <SectionHead icon={icon} title={title} />
    <Text size="small" color={colors.muted}>
      {subtitle}
    </Text>
  </View>
);

const styles = themedStyleSheet(() => ({ intro: { gap: 6 } }));
