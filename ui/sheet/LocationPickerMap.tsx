import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n/useTranslation';
import { MapView } from '@/platform/MapView';
import { activeAppearance, colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { ModalLayer } from '@/ui/base/ModalLayer';
import { Text } from '@/ui/base/Text';

import { BrandBanner } from './BrandBanner';

export interface Coordinates {
  lat: number;
  lng: number;
}

export interface LocationPickerMapProps {
  visible: boolean;
  initialCoordinates?: Coordinates | null;
  onClose: () => void;
  onConfirm: (point: Coordinates) => void;
  title?: string;
  subtitle?: string;
  confirmLabel?: string;
}

/** The pin stands still and the map moves under it. */
export function LocationPickerMap({ visible, onClose, ...picker }: LocationPickerMapProps) {
  const { t } = useTranslation();
  return (
    <ModalLayer
      visible={visible}
      onClose={onClose}
      label={picker.title ?? t('locationPicker.title')}
      animationType="slide"
    >
      <Picker onClose={onClose} {...picker} />
    </ModalLayer>
  );
}

const CITY: Coordinates = { lat: 30.0444, lng: 31.2357 };
const SPAN = 0.2;

/** Drawn anew at each opening, so it always begins at the stored place. */
function Picker({
  initialCoordinates,
  onClose,
  onConfirm,
  title,
  subtitle,
  confirmLabel,
}: Omit<LocationPickerMapProps, 'visible'>) {
  const { t } = useTranslation();
  const insets = useSafeAreaInsets();
  const [start] = useState(initialCoordinates ?? CITY);
  const [point, setPoint] = useState(start);
  return (
    <View style={styles.page}>
      <BrandBanner style={[styles.header, { paddingTop: insets.top + 14 }]}>
        <Pressable
          onPress={onClose}
          accessibilityRole="button"
          accessibilityLabel={t('common.cancel')}
          style={({ pressed }) => [styles.back, pressed && styles.pressed]}
        >
          <Icon name="arrow_back" size={20} color={colors.onBrand} />
        </Pressable>
        <View style={styles.texts}>
          <Text size={17} weight="extrabold" color={colors.onBrand} accessibilityRole="header">
            {title ?? t('locationPicker.title')}
          </Text>
          <Text size={12} color={colors.onBrandMuted} numberOfLines={2}>
            {subtitle ?? t('locationPicker.subtitle')}
          </Text>
        </View>
      </BrandBanner>
      <View style={styles.map}>
        <MapView
          initialRegion={{
            latitude: start.lat,
            longitude: start.lng,
            latitudeDelta: SPAN,
            longitudeDelta: SPAN,
          }}
          onCenterChange={({ latitude, longitude }) => setPoint({ lat: latitude, lng: longitude })}
          label={title ?? t('locationPicker.title')}
          dark={activeAppearance() === 'dark'}
          colors={{ ground: colors.canvasAlt, line: colors.border, text: colors.muted }}
        />
        <View style={styles.centre}>
          <Icon name="location_on" size={PIN} color={colors.red} style={styles.pin} />
        </View>
      </View>
      <View style={[styles.footer, { paddingBottom: insets.bottom + 14 }]}>
        <Text size={13} weight="bold" numberOfLines={1} style={styles.figures}>
          {`${point.lat.toFixed(6)}, ${point.lng.toFixed(6)}`}
        </Text>
        <Pressable
          onPress={() => onConfirm(point)}
          accessibilityRole="button"
          accessibilityLabel={confirmLabel ?? t('locationPicker.confirm')}
          style={({ pressed }) => [styles.confirm, pressed && styles.pressed]}
        >
          <Icon name="check" size={18} color={colors.onBrand} />
          <Text size={13.5} weight="extrabold" color={colors.onBrand}>
            {confirmLabel ?? t('locationPicker.confirm')}
          </Text>
        </Pressable>
      </View>
    </View>
  );
}

const PIN = 40;

const styles = themedStyleSheet((palette) => ({
  page: { flex: 1, backgroundColor: palette.canvas },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 16, paddingHorizontal: 16 },
  back: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: radius.md,
    backgroundColor: palette.brandFill,
  },
  texts: { flex: 1, gap: 2 },
  map: { flex: 1 },
  centre: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  // Its tip, which stands a twelfth of its height above its foot, marks the point.
  pin: { marginBottom: (PIN * 5) / 6 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 14,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: palette.borderSoft,
    backgroundColor: palette.surface,
  },
  figures: { flex: 1, writingDirection: 'ltr' },
  confirm: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    minHeight: 46,
    paddingHorizontal: 18,
    borderRadius: radius.md,
    backgroundColor: palette.navy,
  },
  pressed: { opacity: 0.72 },
}));
