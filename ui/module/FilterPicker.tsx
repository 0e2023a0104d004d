import { use, useState } from 'react';
import type { ComponentProps } from 'react';
import { Pressable, View } from 'react-native';

import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { DropdownAnchor } from '@/ui/form/select/DropdownAnchor';
import { MissingOptions, optionsState } from '@/ui/form/select/MissingOptions';
import { OptionList } from '@/ui/form/select/OptionList';
import { OptionRow } from '@/ui/form/select/OptionRow';
import type { QueryState } from '@/ui/state/QueryBoundary';
import { Chip } from '@/ui/surface/Chip';

import { InFilterLine } from './FilterLine';

export interface FilterOption<Id extends string | number = string | number> {
  id: Id;
  label: string;
}

interface Props<Id extends string | number> {
  /** What is filtered by. */
  label: string;
  /** Null for all. */
  value: Id | null;
  options: readonly FilterOption<Id>[];
  /** Where the options come from. */
  query?: QueryState;
  onChange: (value: Id | null) => void;
  /** The choice that takes the filter away. */
  allLabel: string;
  icon?: IconName;
  /** A box with the label in small capitals over what is chosen. */
  boxed?: boolean;
  /** While nothing is chosen the chip says so, not what it filters by. */
  saysAll?: boolean;
}

/** One filter as a chip or a box with a list. Outside a `FilterLine` two share a row. */
export function FilterPicker<Id extends string | number>(props: Props<Id>) {
  const { label, value, options, query, onChange, allLabel, icon, boxed, saysAll } = props;
  const [open, setOpen] = useState(false);
  const isInLine = use(InFilterLine);
  const listed = options.find(({ id }) => id === value);
  const [known, setKnown] = useState(listed);
  if (listed && (listed.id !== known?.id || listed.label !== known.label)) setKnown(listed);
  // What is filtered by may have left the list, or the list isn't there: it filters all the same.
  const unlisted = known?.id === value ? known : { label };
  const chosen = value === null ? undefined : (listed ?? unlisted);
  const isWhole = optionsState(query) === 'there';
  const rows = [{ id: null, label: allLabel }, ...options];

  const words = chosen?.label ?? allLabel;
  const button = {
    endIcon: open ? 'expand_less' : 'expand_more',
    onPress: () => setOpen(!open),
    accessibilityLabel: `${label}: ${words}`,
    'aria-expanded': open,
  } as const;
  const trigger = boxed ? (
    <Box {...button} caption={label} label={words} />
  ) : (
    <Chip {...button} icon={icon} label={saysAll ? words : (chosen?.label ?? label)} chosen={!!chosen} />
  );
  return (
    <DropdownAnchor
      open={open}
      onRequestClose={() => setOpen(false)}
      trigger={trigger}
      style={isInLine ? styles.inLine : styles.shares}
    >
      <OptionList options={rows} selected={rows.findIndex(({ id }) => id === value)}>
        {(option, last) => (
          <OptionRow
            label={option.label}
            selected={option.id === value}
            last={last}
            onPress={() => {
              setOpen(false);
              onChange(option.id);
            }}
          />
        )}
      </OptionList>
      {!isWhole && <MissingOptions query={query} />}
    </DropdownAnchor>
  );
}

interface BoxProps extends Pick<ComponentProps<typeof Pressable>, 'onPress' | 'accessibilityLabel'> {
  caption: string;
  label: string;
  endIcon: IconName;
  'aria-expanded': boolean;
}

const Box = ({ caption, label, endIcon, ...press }: BoxProps) => (
  <Pressable
    accessibilityRole="button"
    {...press}
    style={({ pressed }) => [styles.box, pressed && styles.pressed]}
  >
    <View style={styles.words}>
      <Text size="micro" weight="bold" tracking={0.6} color={colors.muted} numberOfLines={1}>
        {caption.toUpperCase()}
      </Text>
      <Text size="small" weight="bold" numberOfLines={1}>
        {label}
      </Text>
    </View>
    <Icon name={endIcon} size={18} color={colors.mutedAlt} />
  </Pressable>
);

const styles = themedStyleSheet((palette) => ({
  // The longest name leaves its arrow in sight, and a part of the next filter; the list has all of it.
  inLine: { maxWidth: 240 },
  // What is chosen can be read: where two don't fit, the longer one has a line of its own.
  shares: { flexGrow: 1, flexShrink: 1, minWidth: '46%' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.lg,
    backgroundColor: palette.surface,
  },
  words: { flexGrow: 1, flexShrink: 1, gap: 2 },
  pressed: { opacity: 0.72 },
}));
