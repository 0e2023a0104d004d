/*
 * Draws a row of equal columns on a brand ground, each with a figure over its label. The line
 * first works out one label size from the column width and the longest word, then hands it to
 * every column so that all labels match. Each column decides for itself whether it shows a
 * skeleton or a value, and whether it can be pressed.
 */
import { Pressable, View } from 'react-native';

import { figure } from '@/core/words/numbers';
import { colors, radius, themedStyleSheet } from '@/theme';
import { heardAs } from '@/ui/base/heardAs';
import { Text, textSizes } from '@/ui/base/Text';
import { useColumnWidth } from '@/ui/screen/column';
import { Skeleton } from '@/ui/state/Skeleton';
import { BrandGround } from '@/ui/surface/BrandGround';

export interface LineFigure {
  label: string;
  /** A number, or a text where it is none; undefined while it isn't known. */
  value: string | number | undefined;
  /**
   * Takes precedence over the value: a skeleton stands in its place even if a value is given.
   */
  loading?: boolean;
  /** Shows what is counted. */
  onPress?: () => void;
}

/** Of a screen, on either side. */
const MARGIN = 20;
/** How wide a letter is, as a part of the size. */
const LETTER = 0.57;
const CREST = { size: 120, top: -32, end: -26, opacity: 0.1 };

/** What a list adds up to, above it. */
export function FigureLine({ figures }: { figures: readonly LineFigure[] }) {
  // The width of one column less its padding of 5 on either side. A column width of 320 with four
  // figures gives (320 - 40) / 4 - 10 = 60.
  const room = (useColumnWidth() - 2 * MARGIN) / figures.length - 10;
  // Labels may wrap at spaces, so the longest single word counts, not the whole label. With 60 to
  // spare and a word of 12 letters the limit is 60 / (12 * 0.57), about 8.8; the usual micro size
  // holds if it is smaller.
  const longest = Math.max(...figures.flatMap(({ label }) => label.split(' ').map(({ length }) => length)));
  // On a narrow phone the labels are smaller rather than broken in mid-word.
  const size = Math.min(textSizes.micro, room / (longest * LETTER));
  return (
    <View style={styles.raised}>
      <BrandGround crest={CREST} style={styles.line}>
        {figures.map((one, place) => (
          <Figure key={place} {...one} first={place === 0} size={size} />
        ))}
      </BrandGround>
    </View>
  );
}

interface FigureProps extends LineFigure {
  first: boolean;
  /** Of the label. */
  size: number;
}

/**
 * The dash stands in only for an undefined value; 0 and an empty text are passed on as they are.
 */
function Figure({ label, value = '—', loading = false, onPress, first, size }: FigureProps) {
  const shown = figure(value);
  // While loading, only the label is read out, as the value would be a dash or one that isn't
  // shown.
  const said = loading ? label : `${shown} ${label}`;
  const content = (
    <>
      {!first && <View style={styles.divider} />}
      {loading ? (
        <Skeleton tone="brand" width={34} height={16} style={styles.coming} />
      ) : (
        <Text
          size="heading"
          weight="extrabold"
          align="center"
          color={colors.onBrand}
          numberOfLines={1}
          adjustsFontSizeToFit
          style={styles.value}
        >
          {shown}
        </Text>
      )}
      <Text size={size} weight="semibold" align="center" color={colors.onBrandMuted} numberOfLines={3}>
        {label}
      </Text>
    </>
  );
  // Without a handler it is a plain view, so it isn't announced as a button. Both branches use the
  // same content and the same words.
  if (!onPress) {
    return (
      <View {...heardAs(said)} style={styles.figure}>
        {content}
      </View>
    );
  }
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={said}
      style={({ pressed }) => [styles.figure, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

/**
 * The equal flex of the figures is what the label size counts on: columns of unequal width would
 * make its sum wrong. The divider is placed absolutely and so takes no width from its column.
 */
const styles = themedStyleSheet((palette, shadows) => ({
  raised: { borderRadius: radius.xxl, backgroundColor: palette.navy, ...shadows.lifted },
  line: { flexDirection: 'row', paddingHorizontal: 4, borderRadius: radius.xxl },
  figure: {
    flex: 1,
    gap: 1,
    minHeight: 54,
    paddingVertical: 8,
    paddingHorizontal: 5,
    outlineOffset: -2,
  },
  divider: {
    position: 'absolute',
    top: 10,
    bottom: 10,
    start: 0,
    width: 1,
    backgroundColor: palette.brandFillStrong,
  },
  value: { lineHeight: 22 },
  coming: { alignSelf: 'center', marginVertical: 3 },
  pressed: { opacity: 0.6 },
}));
