import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { grouped } from '@/core/words/numbers';
import { Pill, SectionHead } from '@/shell/uiKit';
import { colors } from '@/theme';
import type { IconName } from '@/ui/base/Icon';

interface Props {
  icon: IconName;
  title: string;
  count?: number;
  /** What can be done about the section. */
  children?: ReactNode;
}

export function TrophySection({ icon, title, count, children }: Props) {
  return (
    <SectionHead icon={icon} title={title}>
      <View style={styles.end}>
        {count !== undefined && (
          <Pill
            label={grouped(count)}
            color={colors.accentInk}
            background={colors.tintGold}
            style={styles.count}
          />
        )}
        {children}
      </View>
    </SectionHead>
  );
}

const styles = StyleSheet.create({
  end: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  count: { alignSelf: 'center' },
});
