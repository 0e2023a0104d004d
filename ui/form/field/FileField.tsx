/*
 * Lets the user attach one file or take it away, with a single tap zone for both. The owner holds
 * the file: `onChange` gets the picked one after its size has been checked, or null on removal.
 * The zone's icon, words and colours all follow from whether `file` is set. The wording comes from
 * the owner, except for the alert shown when picking fails.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import type { PickedFile } from '@/core/server/files';
import { useTranslation } from '@/i18n/useTranslation';
import { pickDocuments } from '@/platform/documentPicker';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Alert } from '@/ui/alerts/queue';
import { Text } from '@/ui/base/Text';
import { IconChip } from '@/ui/surface/IconChip';

import { FieldLabel } from './FieldLabel';
import { fileName } from './photos';

/**
 * In bytes: 25 * 1024 * 1024 = 26,214,400. A file of exactly this size still passes, as only
 * larger ones are refused.
 */
const LARGEST = 25 * 1024 * 1024;

interface Texts {
  /** Without one the field stands under a heading of its owner's. */
  label?: string;
  /**
   * Drawn in the zone while it is empty; once there is a file, its name stands here.
   */
  pick: ReactNode;
  pickA11y: string;
  hint: string;
  tapToRemove: string;
  removeA11y: string;
  tooLarge: string;
  tooLargeBody: string;
}

interface Props {
  file: PickedFile | null;
  onChange: (file: PickedFile | null) => void;
  texts: Texts;
  /** The kinds that are offered; any without them. */
  types?: string[];
  /** The label is only heard. */
  hideLabel?: boolean;
}

/** One file. A tap chooses it, and takes it away again. */
export function FileField({ file, onChange, texts, types, hideLabel = false }: Props) {
  const { t } = useTranslation();
  async function pick() {
    // Only the first document counts. An empty result ends the pick without a word and leaves the
    // field as it was.
    const [picked] = await pickDocuments({ types });
    if (!picked) return;
    // A size that the picker doesn't report counts as 0, so such a file passes this check.
    if ((picked.fileSize ?? 0) > LARGEST) {
      Alert.alert(texts.tooLarge, texts.tooLargeBody);
      return;
    }
    // The fallbacks use `||`, so an empty name or type is replaced as well as a missing one. The
    // name is first sought in the address of the file, then becomes 'document'.
    onChange({
      uri: picked.uri,
      name: picked.fileName || fileName(picked.uri) || 'document',
      type: picked.mimeType || 'application/octet-stream',
    });
  }
  // A press handler waits for no promise, so a failed pick is caught here and told to the user.
  // Removing happens at once and opens no picker.
  const tap = () =>
    file ? onChange(null) : void pick().catch(() => Alert.alert(t('common.error'), t('common.tryAgain')));
  return (
    <View role="group" aria-label={texts.label}>
      {texts.label && !hideLabel && <FieldLabel>{texts.label}</FieldLabel>}
      <Pressable
        onPress={tap}
        accessibilityRole="button"
        accessibilityLabel={file ? texts.removeA11y : texts.pickA11y}
        style={({ pressed }) => [styles.zone, file && styles.chosen, pressed && styles.pressed]}
      >
        <IconChip
          name={file ? 'description' : 'cloud_upload'}
          size={46}
          rounded={radius.pill}
          color={file ? colors.brandInk : colors.accentInk}
          background={colors.surface}
        />
        <Text align="center" weight="bold" numberOfLines={1} ellipsizeMode="middle">
          {file ? file.name : texts.pick}
        </Text>
        <Text align="center" size="small" color={colors.muted}>
          {file ? texts.tapToRemove : texts.hint}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  zone: {
    alignItems: 'center',
    gap: 6,
    padding: 18,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: palette.gold,
    borderRadius: radius.xl,
    backgroundColor: palette.tintGold,
  },
  chosen: { borderStyle: 'solid', borderColor: palette.brandInk, backgroundColor: palette.tintNavy },
  pressed: { opacity: 0.7 },
}));
