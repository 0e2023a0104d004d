import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Card, CardButtons, IconButton, IconChip, Text } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Action {
  label: string;
  onPress: () => void;
}

interface Props {
  icon: IconName;
  name: string;
  description: string;
  /** Beside the name. */
  mark?: ReactNode;
  /** False for those who may not, and where there is nothing to do it to. */
  edit: Action | false;
  remove: Action | false;
  children: ReactNode;
}

/** A record that the club keeps here, with what may be done to it. */
export function RecordCard({ icon, name, description, mark, edit, remove, children }: Props) {
  return (
    <Card about={name} lifted padding={14} style={styles.card}>
      <View style={styles.head}>
        <IconChip name={icon} size={40} background={colors.tintNavy} color={colors.brandInk} />
        <View style={styles.words}>
          <View style={styles.name}>
            <Text size="title" weight="extrabold" style={styles.text}>
              {name}
            </Text>
            {mark}
          </View>
          {description !== '' && (
            <Text size="small" color={colors.muted}>
              {description}
            </Text>
          )}
        </View>
        <CardButtons>
          {edit && <IconButton icon="edit" {...edit} />}
          {remove && <IconButton icon="delete" color={colors.red} {...remove} />}
        </CardButtons>
      </View>
      {children}
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  card: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
}));
