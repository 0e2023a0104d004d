import { Pressable, View } from 'react-native';

import { countFeatureNodes } from '@/data/roles/featureTree';
import type { FeatureNode } from '@/data/roles/featureTree';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, IconButton, InSight, Text } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import { selectionOf } from './permissions';

interface Props {
  nodes: readonly FeatureNode[];
  /** The branches that are open, and what opens and closes them. */
  open: ReadonlySet<number>;
  onToggleOpen: (id: number) => void;
  /** Without a choice the tree only shows what is granted. */
  choice?: { selected: ReadonlySet<number>; onToggle: (node: FeatureNode) => void };
  depth?: number;
}

export function PermissionTree({ nodes, depth = 0, ...tree }: Props) {
  return nodes.map((node) => (
    <InSight key={node.id} open={tree.open.has(node.id)}>
      <Node node={node} depth={depth} {...tree} />
      {node.children.length > 0 && tree.open.has(node.id) && (
        <PermissionTree nodes={node.children} depth={depth + 1} {...tree} />
      )}
    </InSight>
  ));
}

function Node({
  node,
  depth,
  open,
  onToggleOpen,
  choice,
}: Omit<Props, 'nodes'> & { node: FeatureNode; depth: number }) {
  const { t } = useTranslation();
  const { id, name, description, children } = node;
  const isBranch = children.length > 0;
  const isOpen = open.has(id);
  const words = (
    <View style={styles.words}>
      <Text size={depth === 0 ? 'body' : 'small'} weight={depth === 0 ? 'extrabold' : 'semibold'}>
        {name}
      </Text>
      {depth > 0 && description !== '' && (
        <Text size="caption" color={colors.muted} numberOfLines={1}>
          {description}
        </Text>
      )}
    </View>
  );
  return (
    <View style={[styles.row, { paddingStart: depth * 20 }]}>
      {isBranch ? (
        <IconButton
          icon={isOpen ? 'expand_more' : 'chevron_right'}
          label={t(isOpen ? 'settings.roles.collapse' : 'settings.roles.expand', { name })}
          onPress={() => onToggleOpen(id)}
          color={colors.mutedAlt}
        />
      ) : (
        <View style={styles.noBranch} />
      )}
      {choice ? (
        <Choice node={node} {...choice}>
          {words}
        </Choice>
      ) : (
        <View accessible style={styles.node}>
          <Icon
            name={isBranch ? 'folder' : 'check_circle'}
            size={17}
            color={isBranch ? colors.accentInk : colors.green}
          />
          {words}
          {isBranch && <Count>{String(countFeatureNodes(children))}</Count>}
        </View>
      )}
    </View>
  );
}

const MARKS = {
  true: 'check_box',
  mixed: 'indeterminate_check_box',
  false: 'check_box_outline_blank',
} as const;

interface ChoiceProps extends NonNullable<Props['choice']> {
  node: FeatureNode;
  children: React.ReactNode;
}

function Choice({ node, selected, onToggle, children }: ChoiceProps) {
  const { checked, count, total } = selectionOf(node, selected);
  return (
    <Pressable
      onPress={() => onToggle(node)}
      accessibilityRole="checkbox"
      accessibilityLabel={node.name}
      aria-checked={checked}
      style={({ pressed }) => [styles.node, pressed && styles.pressed]}
    >
      <Icon name={MARKS[`${checked}`]} size={19} color={checked ? colors.accentInk : colors.placeholder} />
      {children}
      {total > 0 && <Count>{`${count}/${total}`}</Count>}
    </Pressable>
  );
}

const Count = ({ children }: { children: string }) => (
  <Text size="caption" weight="bold" color={colors.muted}>
    {children}
  </Text>
);

const styles = themedStyleSheet((palette) => ({
  row: { flexDirection: 'row', alignItems: 'center', borderTopWidth: 1, borderTopColor: palette.borderSoft },
  noBranch: { width: 44 },
  node: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 9,
    minHeight: 44,
    paddingVertical: 7,
    paddingEnd: 13,
  },
  words: { flex: 1, gap: 1 },
  pressed: { opacity: 0.72 },
}));
