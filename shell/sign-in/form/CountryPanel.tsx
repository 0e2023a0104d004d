/*
 * Opens the country choice as a dropdown in a modal layer, placed by the field it belongs to. The
 * field is measured in window coordinates first; nothing is drawn until that frame has arrived,
 * and then a position and height are worked out from it and the room on the screen. A touch
 * outside the panel calls onClose, while a press on a row only reports its code, so the parent has
 * to close the panel after a choice.
 */
import type { RefObject } from 'react';
import { useLayoutEffect, useState } from 'react';
import { Pressable, StyleSheet, View, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { COUNTRIES, getCountry } from '@/core/phoneCountries';
import type { PhoneCountry } from '@/core/phoneCountries';
import { useTranslation } from '@/i18n/useTranslation';
import { isLayoutRTL } from '@/platform/layoutDirection';
import { radius } from '@/theme';
import { chosenState } from '@/ui/base/chosenState';
import { Icon } from '@/ui/base/Icon';
import { ModalLayer } from '@/ui/base/ModalLayer';
import { Text } from '@/ui/base/Text';
import { OptionList } from '@/ui/form/OptionList';
import { placeDropdown } from '@/ui/form/placeDropdown';
import type { Frame } from '@/ui/form/placeDropdown';

import { authTheme } from '../look/authTheme';

/**
 * The order here is the order on the screen.
 */
const PINNED = ['EG', 'AE', 'SA', 'KW', 'QA', 'GB', 'US'];
/**
 * Built once, when the module loads. The filter takes the pinned countries out of the rest, so
 * they aren't listed twice.
 */
const OPTIONS = [...PINNED.map(getCountry), ...COUNTRIES.filter(({ code }) => !PINNED.includes(code))];

interface PanelProps {
  /** The field that the panel hangs from. */
  anchor: RefObject<View | null>;
  region: string;
  onPick: (region: string) => void;
  onClose: () => void;
}

/** The countries, the club's neighbours first. */
export function CountryPanel({ open, ...panel }: PanelProps & { open: boolean }) {
  const { t } = useTranslation();
  return (
    <ModalLayer visible={open} onClose={panel.onClose} label={t('form.countryCode')} animationType="none">
      <Panel {...panel} />
    </ModalLayer>
  );
}

/**
 * Kept apart from the modal layer so that the measuring belongs to what is shown inside it.
 */
function Panel({ anchor, region, onPick, onClose }: PanelProps) {
  // Undefined until the field has been measured.
  const [frame, setFrame] = useState<Frame>();
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();

  // The window's size is a dependency because turning the device or resizing the window moves the
  // field, and the old frame would leave the panel in the wrong place.
  useLayoutEffect(() => {
    // The rest parameter gathers the field's width and height, so the names width and height go on
    // meaning the window's.
    anchor.current?.measureInWindow((x, y, ...size) => setFrame({ x, y, width: size[0], height: size[1] }));
  }, [anchor, width, height]);

  if (!frame) return null;
  // The room runs from below the top inset to the window's lower edge.
  const place = placeDropdown(frame, { top, bottom: height });
  // The first view covers the whole window, claims the touch and closes on release; it is hidden
  // from screen readers. The strip must come after it to lie on top. With an upward placement the
  // panel is pushed to the strip's lower end, so a list shorter than the strip still touches the
  // field's side.
  return (
    <>
      <View
        aria-hidden
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={() => true}
        onResponderRelease={onClose}
      />
      <View
        style={[
          styles.strip,
          { top: place.top, height: place.height },
          place.upward && styles.upward,
          // Measured from the window's left, wherever the layout begins.
          isLayoutRTL() ? { end: frame.x } : { start: frame.x },
        ]}
      >
        <View style={styles.panel}>
          <OptionList options={OPTIONS} maxHeight={202}>
            {(country) => (
              <CountryRow country={country} selected={country.code === region} onPress={onPick} />
            )}
          </OptionList>
        </View>
      </View>
    </>
  );
}

interface RowProps {
  country: PhoneCountry;
  selected: boolean;
  onPress: (region: string) => void;
}

/**
 * The pressed style comes after the selected one, so a touch shows on the chosen row too.
 */
function CountryRow({ country: { code, name, dialCode, flag }, selected, onPress }: RowProps) {
  return (
    <Pressable
      onPress={() => onPress(code)}
      accessibilityRole="button"
      accessibilityLabel={`${name} ${dialCode}`}
      {...chosenState(selected)}
      style={({ pressed }) => [styles.row, selected && styles.selected, pressed && styles.pressed]}
    >
      <Text size={17}>{flag}</Text>
      <Text
        family="body"
        weight="medium"
        size={13}
        color={authTheme.fieldText}
        numberOfLines={1}
        style={styles.name}
      >
        {name}
      </Text>
      <Text family="body" weight="bold" size={12.5} color={authTheme.textSecondary}>
        {dialCode}
      </Text>
      {selected && <Icon name="check" size={16} color={authTheme.gold} />}
    </Pressable>
  );
}

/**
 * With box-none the strip itself takes no touches, so one on its empty part reaches the view
 * behind and closes the panel. Rows are at least 44 high, so a list of 202 holds at most four
 * whole ones, 176, before it has to scroll.
 */
const styles = StyleSheet.create({
  strip: { position: 'absolute', width: 246, pointerEvents: 'box-none' },
  upward: { justifyContent: 'flex-end' },
  panel: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: authTheme.panelBorder,
    borderRadius: radius.lg,
    backgroundColor: authTheme.panelBg,
    boxShadow: '0px 14px 34px rgba(0, 0, 0, 0.4)',
  },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 13 },
  selected: { backgroundColor: authTheme.panelRowActive },
  pressed: { backgroundColor: authTheme.panelRowPressed },
  name: { flex: 1 },
});
