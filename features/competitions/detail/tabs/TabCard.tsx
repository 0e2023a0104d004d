import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Answer, IconButton, NoteLine, PressableCard, ViewMoreList } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, radius } from '@/theme';

interface Props<Row> extends Pick<ComponentProps<typeof PressableCard>, 'icon' | 'title' | 'trailing'> {
  /** What can be done about the list, when the user may. */
  action?: { icon: IconName; label: string; onPress: () => void } | false;
  query: ComponentProps<typeof Answer<Row[]>>['query'];
  /** Said when there are no rows. */
  empty: string;
  /** How many rows show before the others are asked for. */
  previewCount?: number;
  before?: ReactNode;
  after?: ReactNode;
  children: (row: Row, index: number) => ReactNode;
}

/** The list of a tab, with the button that changes it. */
export function TabCard<Row>({
  action,
  query,
  empty,
  previewCount,
  before,
  after,
  children,
  ...head
}: Props<Row>) {
  return (
    <PressableCard {...head} headerRight={action && <HeaderButton {...action} />}>
      <View style={styles.body}>
        {before}
        <Answer query={query}>
          {(rows) =>
            rows.length > 0 ? (
              <ViewMoreList
                items={rows}
                renderItem={children}
                previewCount={previewCount}
                listStyle={styles.rows}
              />
            ) : (
              <NoteLine>{empty}</NoteLine>
            )
          }
        </Answer>
        {after}
      </View>
    </PressableCard>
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

const styles = StyleSheet.create({ body: { gap: 14, marginTop: 12 }, rows: { gap: 8 } });
