/*
 * Steps through a list of keyed options: an arrow on each side leads to the neighbour, and the
 * card between them opens the whole list. The parent holds the chosen key; only the open state
 * lives here. Arrows and rows alike go through pick, which closes the list and then reports the
 * key. The index found for the value decides what the card says, where the arrows lead and when
 * they are disabled.
 */
import { useState } from 'react';
import { Keyboard, Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/ui/base/Icon';
import type { IconName } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { useIsNarrow } from '@/ui/screen/column';
import { useSuspendPullToRefresh } from '@/ui/screen/Screen';
import type { KeyedOption } from '@/ui/surface/SegmentedControl';
import { colors, radius, themedStyleSheet } from '@/theme';
import { InSight } from '@/ui/screen/InSight';

import { DropdownPanel } from './DropdownPanel';
import { useExclusiveDropdown } from './openDropdowns';
import { OptionList } from './OptionList';
import { OptionEmpty, OptionRow } from './OptionRow';

interface Props {
  options: readonly KeyedOption[];
  value: string;
  onChange: (key: string) => void;
  icon?: IconName;
  noun?: string;
  emptyLabel?: string;
}

/** One item of a row of them: the one before, the one after, or any from the list. */
export function StepperSelect({ options, value, onChange, icon = 'event', noun, emptyLabel }: Props) {
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  // While the list is open, it is registered with the other dropdowns: opening it closes them, and
  // one that opens later closes it through this function.
  useExclusiveDropdown(open, () => setOpen(false));
  useSuspendPullToRefresh(open);
  const isNarrow = useIsNarrow();

  const name = noun ?? t('form.item');
  // A key that no option has gives -1, which is raised to 0: the card then shows the first option
  // and the right arrow leads to the second. The parent isn't told, so its value stays as it was
  // until something is picked.
  const index = Math.max(
    options.findIndex((option) => option.key === value),
    0,
  );
  // Undefined when there are no options, as the index is 0 even then. The card is disabled in that
  // case, shows a dash and gives its position as 0 of 0.
  const current = options[index];
  // Takes undefined because an arrow reads past the ends of the list: at index 0 the one before is
  // options[-1]. Such a pick does nothing. Picking the current option again closes the list and
  // still calls onChange.
  const pick = (option: KeyedOption | undefined) => {
    if (!option) return;
    setOpen(false);
    onChange(option.key);
  };

  // The arrows stop at the ends and don't wrap round. With a single option both are disabled,
  // since 0 is the first index and also the last; with none, 0 >= -1 disables the right one too.
  // The empty text in the panel appears when the options go away while the list is open, because
  // without a current option the card can't be pressed to open it.
  return (
    <View>
      <View style={styles.row}>
        <StepButton
          icon="chevron_left"
          label={t('form.previous', { noun: name.toLowerCase() })}
          disabled={index === 0}
          onPress={() => pick(options[index - 1])}
        />
        <Pressable
          onPress={() => {
            // Only on opening: the list has no search box, so a keyboard left from another field
            // would just take up its room.
            if (!open) Keyboard.dismiss();
            setOpen(!open);
          }}
          disabled={!current}
          accessibilityRole="button"
          accessibilityLabel={t('form.chooseOther', {
            label: current?.label ?? name,
            noun: name.toLowerCase(),
          })}
          aria-expanded={open}
          aria-disabled={!current}
          style={({ pressed }) => [styles.card, open && styles.open, pressed && styles.pressed]}
        >
          {!isNarrow && <Icon name={icon} size={18} color={colors.gold} />}
          <View style={styles.words}>
            <Text weight="extrabold" numberOfLines={2} adjustsFontSizeToFit minimumFontScale={0.7}>
              {current?.label ?? '—'}
            </Text>
            <Text size="caption" weight="semibold" color={colors.muted} numberOfLines={1}>
              {t('form.position', { noun: name, index: current ? index + 1 : 0, total: options.length })}
            </Text>
          </View>
          <Icon name={open ? 'expand_less' : 'expand_more'} size={20} color={colors.mutedAlt} />
        </Pressable>
        <StepButton
          icon="chevron_right"
          label={t('form.next', { noun: name.toLowerCase() })}
          disabled={index >= options.length - 1}
          onPress={() => pick(options[index + 1])}
        />
      </View>
      {open && (
        <InSight>
          <DropdownPanel>
            {current ? (
              <OptionList options={options} selected={index}>
                {(option, last) => (
                  <OptionRow
                    icon={icon}
                    label={option.label}
                    selected={option.key === value}
                    last={last}
                    onPress={() => pick(option)}
                  />
                )}
              </OptionList>
            ) : (
              <OptionEmpty>{emptyLabel ?? t('form.nothingToShow')}</OptionEmpty>
            )}
          </DropdownPanel>
        </InSight>
      )}
    </View>
  );
}

interface StepProps {
  icon: 'chevron_left' | 'chevron_right';
  label: string;
  disabled: boolean;
  onPress: () => void;
}

/**
 * An arrow that leads nowhere is dimmed but stays in its place, so the card keeps its width at
 * both ends of the list.
 */
function StepButton({ icon, label, disabled, onPress }: StepProps) {
  return (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="button"
      accessibilityLabel={label}
      aria-disabled={disabled}
      style={({ pressed }) => [styles.step, disabled && styles.off, pressed && styles.pressed]}
    >
      <Icon name={icon} size={22} color={disabled ? colors.placeholder : colors.brandInk} />
    </Pressable>
  );
}

/**
 * Stretching makes the arrows as tall as the card, whose label may run to two lines. Their minimum
 * of 48 is in turn the least height of the whole row.
 */
const styles = themedStyleSheet((colors) => ({
  row: { flexDirection: 'row', alignItems: 'stretch', gap: 8 },
  step: {
    width: 44,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.lg,
    backgroundColor: colors.surface,
  },
  off: { opacity: 0.5 },
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.lg,
    backgroundColor: colors.surface,
  },
  open: { borderColor: colors.brandInk },
  pressed: { opacity: 0.72 },
  words: { flex: 1, gap: 1 },
}));
