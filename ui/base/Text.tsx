import type { ComponentProps, Ref } from 'react';
import { createContext, use } from 'react';
import { Platform, Text as NativeText, StyleSheet } from 'react-native';

import { isLayoutRTL } from '@/platform/layoutDirection';
import { bodyFonts, colors, displayFonts, fonts } from '@/theme';
import { fontLangState } from '@/theme/fontViews';

import { useFitText } from './fitText';
import { HeadingLevel } from './headings';
import { directionOf } from './textDirection';

/** The sizes that screens choose from. */
export const textSizes = {
  micro: 10,
  caption: 11.5,
  small: 12.5,
  body: 14,
  title: 15,
  heading: 18,
  figure: 22,
  display: 30,
};

const FAMILIES = { product: fonts, body: bodyFonts, display: displayFonts };

export type FontFamily = keyof typeof FAMILIES;
export type TextWeight = keyof typeof fonts;
export type TextSize = keyof typeof textSizes;

export interface TextProps extends ComponentProps<typeof NativeText> {
  ref?: Ref<NativeText>;
  family?: FontFamily;
  weight?: TextWeight;
  /** A number only for what is measured or drawn to scale, inside the kit. */
  size?: TextSize | number;
  color?: string;
  /** Letter spacing. Arabic has none: its letters would come apart. */
  tracking?: number;
  /** By the layout's direction, whatever language the words are in. */
  align?: keyof typeof aligned;
}

const InsideText = createContext(false);

/** Every text of the app. A text inside a text keeps the outer one's alignment. */
export function Text({
  family = 'product',
  weight = 'regular',
  size = 'body',
  color = colors.ink,
  tracking,
  align = 'start',
  style,
  children,
  ...rest
}: TextProps) {
  const inside = use(InsideText);
  const { mark, text: ownWords, paragraphs, ...direction } = inside ? {} : directionOf(children);
  const level = rest.accessibilityRole === 'header' && { 'aria-level': use(HeadingLevel) };
  const fitted = useFitText(rest.adjustsFontSizeToFit === true, rest.minimumFontScale ?? 0.5);
  const text = (
    <NativeText
      ref={fitted}
      maxFontSizeMultiplier={1.2}
      // No word stands alone on the last line; Android sees to it by itself.
      lineBreakStrategyIOS="push-out"
      {...direction}
      {...level}
      {...rest}
      style={[
        styles.text,
        !inside && aligned[align],
        paragraphs,
        {
          fontFamily: FAMILIES[family][weight],
          fontSize: typeof size === 'number' ? size : textSizes[size],
          color,
        },
        tracking !== undefined && fontLangState.lang !== 'ar' && { letterSpacing: tracking },
        style,
      ]}
    >
      {mark === undefined ? (
        (ownWords ?? children)
      ) : (
        <>
          {mark}
          {children}
        </>
      )}
    </NativeText>
  );
  const mayHoldTexts = typeof children === 'object' && !inside;
  return mayHoldTexts ? <InsideText value={true}>{text}</InsideText> : text;
}

const styles = StyleSheet.create({
  text: { includeFontPadding: false },
});

// Phones turn left and right round with the layout, a browser doesn't.
const turned = Platform.OS === 'web' && isLayoutRTL();
const aligned = StyleSheet.create({
  start: { textAlign: turned ? 'right' : 'left' },
  center: { textAlign: 'center' },
  end: { textAlign: turned ? 'left' : 'right' },
});
