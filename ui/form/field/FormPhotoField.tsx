/*
 * Lets a form take one photo, either newly picked or already stored. A picked `value` goes before
 * `fallbackUri`, and whichever gives an address decides between the row with the picture and the
 * empty box. Both of these call the same `pick`, which waits for `pickPhoto` and hands the result
 * to the owner's `onChange`. The photo itself stays with the owner; only the time of the last
 * accepted pick is kept here.
 */
import { useRef } from 'react';
import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Alert } from '@/ui/alerts/queue';
import type { IconName } from '@/ui/base/Icon';
import { IconButton } from '@/ui/base/IconButton';
import { Picture } from '@/ui/base/Picture';
import { Text } from '@/ui/base/Text';
import { IconChip } from '@/ui/surface/IconChip';
import { colors, radius, spacing, themedStyleSheet } from '@/theme';

import type { FieldWords } from './FormField';
import { FormField } from './FormField';
import type { PickedPhoto } from './photos';
import { pickPhoto } from './pickPhoto';

interface Props {
  label?: string;
  required?: boolean;
  value: PickedPhoto | null;
  onChange: (photo: PickedPhoto | null) => void;
  /** The stored photo's address. */
  fallbackUri?: string | null;
  /**
   * Without it, a stored photo has no button that removes it.
   */
  onRemoveExisting?: () => void;
  title: string;
  hint?: string;
  icon?: IconName;
  round?: boolean;
  permissionTitle: string;
  permissionMessage: string;
  accept?: readonly string[];
}

export function FormPhotoField(props: Props) {
  // `props` also stays whole, because `pickPhoto` and both views below take it as it is.
  const { label, required = false, value, onChange, fallbackUri } = props;
  const { t } = useTranslation();
  // With `||`, an empty address of a picked photo gives way to the stored one as well. When
  // `onChange(null)` clears the value, the stored photo comes back into view.
  const uri = value?.uri || fallbackUri;
  // When the pick was asked for whose photo was accepted last. A ref lets picks that are still
  // running read the newest time, which state caught in their closure would not. The 0 lets the
  // first one through.
  const shownSince = useRef(0);

  async function pick() {
    // Taken before the wait, so it tells the order of asking and not of arrival. Say one pick is
    // asked for at 100 and another at 200. If the second arrives first, it sets `shownSince` to
    // 200, and the first is dropped because 100 < 200. If they arrive in order, both pass.
    const asked = performance.now();
    try {
      const photo = await pickPhoto(props);
      // One that was asked for later may have come sooner.
      if (!photo || asked < shownSince.current) return;
      // Moved on only for an accepted photo: a pick that brings none leaves an earlier one, still
      // running, free to arrive.
      shownSince.current = asked;
      onChange(photo);
    } catch {
      // An error thrown by `onChange` ends here too, since it is called inside the `try`. The
      // value is not touched here.
      Alert.alert(t('common.error'), t('common.tryAgain'));
    }
  }

  return (
    <FormField label={label} required={required}>
      {({ words }) => (
        // Pictures can be dropped on it: its first button takes them.
        <View testID="files">
          {uri ? (
            <ShownPhoto {...props} uri={uri} onPick={pick} />
          ) : (
            <NoPhoto {...props} words={words} onPick={pick} />
          )}
        </View>
      )}
    </FormField>
  );
}

/**
 * The whole box is one button. `words` comes from FormField and is spread first, so the role and
 * the label set here win over it. `label` is drawn by FormField and only decides about the margin
 * here.
 */
function NoPhoto({
  label,
  title,
  hint,
  icon = 'photo_library',
  words,
  onPick,
}: Props & { words: FieldWords; onPick: () => void }) {
  return (
    <Pressable
      {...words}
      onPress={onPick}
      accessibilityRole="button"
      accessibilityLabel={title}
      style={({ pressed }) => [styles.empty, !label && styles.unlabelled, pressed && styles.pressed]}
    >
      <IconChip
        name={icon}
        size={48}
        rounded={radius.pill}
        color={colors.brandInk}
        background={colors.tintNavy}
      />
      <Text size="small" weight="bold" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {!!hint && (
        <Text size="caption" color={colors.muted} style={styles.centred}>
          {hint}
        </Text>
      )}
    </Pressable>
  );
}

/**
 * Names a picked photo by its file name, and a stored one, of which only the address is known, by
 * a general phrase.
 */
function ShownPhoto({ uri, onPick, ...field }: Props & { uri: string; onPick: () => void }) {
  const { t } = useTranslation();
  const { value, onChange, onRemoveExisting, hint, round } = field;
  // Removes one layer at a time. With a picked photo over a stored one, the first press clears the
  // pick and shows the stored photo, and the next press calls `onRemoveExisting`. If the latter is
  // absent, the button goes away.
  const remove = value ? () => onChange(null) : onRemoveExisting;
  return (
    <View style={[styles.photo, !field.label && styles.unlabelled]}>
      <Picture source={uri} contentFit="cover" style={[styles.thumbnail, round && styles.round]} />
      <View style={styles.words}>
        <Text size="small" weight="bold" numberOfLines={2} ellipsizeMode="middle">
          {value ? value.name : t('common.currentPhoto')}
        </Text>
        {!!hint && (
          <Text size="caption" color={colors.muted}>
            {hint}
          </Text>
        )}
      </View>
      <IconButton
        {...BUTTON}
        icon="photo_library"
        label={t('common.changePhoto')}
        onPress={onPick}
        background={colors.tintNavy}
      />
      {remove && (
        <IconButton
          {...BUTTON}
          icon="delete"
          label={t('common.removePhoto')}
          onPress={remove}
          color={colors.red}
          background={colors.tintRed}
        />
      )}
    </View>
  );
}

const BUTTON = { size: 38, iconSize: 18 };

const styles = themedStyleSheet((colors) => ({
  empty: {
    alignItems: 'center',
    gap: 4,
    paddingVertical: 18,
    paddingHorizontal: 16,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: colors.borderStrong,
    borderRadius: radius.lg,
    backgroundColor: colors.canvasAlt,
  },
  // As far from what is above as a label would be.
  unlabelled: { marginTop: spacing.lg },
  title: { marginTop: 6 },
  centred: { textAlign: 'center' },
  photo: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 10,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.lg,
    backgroundColor: colors.surface,
  },
  thumbnail: { width: 60, height: 60, borderRadius: radius.md, backgroundColor: colors.tintNeutral },
  round: { borderRadius: radius.pill },
  words: { flex: 1, gap: 2, paddingHorizontal: 4 },
  pressed: { opacity: 0.72 },
}));
