import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton, ListCard, NoteLine } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, radius } from '@/theme';

type ListProps<Row> = ComponentProps<typeof ListCard<Row>>;

interface Props<Row> extends Omit<ListProps<Row>, 'empty' | 'headerRight'> {
  /** Said when there are no rows. */
  empty: string;
  /** What can be done about the list, when the user may. */
  action?: { icon: IconName; label: string; onPress: () => void } | false;
}

/** The list of a tab, with the button that changes it. */
export function TabCard<Row>({ empty, action, ...card }: Props<Row>) {
  return (
    <ListCard
      {...card}
      empty={
        <View style={styles.empty}>
          <NoteLine>{empty}</NoteLine>
        </View>
      }
      headerRight={action && <HeaderButton {...action} />}
    />
  );
}

function HeaderButton(button: { icon: IconName; label: string; onPress: () => void }) {
  return (
    <IconButton
      {...button}
      size={34}
      iconSize={18}
      rounded={radius.md}
      color={colors.gold}
      background={colors.navy}
    />
  );
}

const styles = StyleSheet.create({ empty: { flex: 1 } });
