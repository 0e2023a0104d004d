import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n/useTranslation';
import { MapView } from '@/platform/MapView';
import { activeAppearance, colors, radius, themedStyleSheet } from '@/theme';
import { Button } from '@/ui/base/Button';
import { Icon } from '@/ui/base/Icon';
import { IconButton } from '@/ui/base/IconButton';
import { ModalLayer } from '@/ui/base/ModalLayer';
import { Text } from '@/ui/base/Text';
import { BrandGround } from '@/ui/surface/BrandGround';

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
      <BrandGround style={[styles.header, { paddingTop: insets.top + 14 }]}>
        <IconButton
          icon="arrow_back"
          label={t('common.cancel')}
          onPress={onClose}
          rounded={radius.md}
          color={colors.onBrand}
          background={colors.brandFill}
        />
        <View style={styles.texts}>
          <Text size="heading" weight="extrabold" color={colors.onBrand} accessibilityRole="header">
            {title ?? t('locationPicker.title')}
          </Text>
          <Text size="small" color={colors.onBrandMuted} numberOfLines={2}>
            {subtitle ?? t('locationPicker.subtitle')}
          </Text>
        </View>
      </BrandGround>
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
        <Text size="small" weight="bold" numberOfLines={1} style={styles.figures}>
          {`${point.lat.toFixed(6)}, ${point.lng.toFixed(6)}`}
        </Text>
        <Button
          icon="check"
          label={confirmLabel ?? t('locationPicker.confirm')}
          onPress={() => onConfirm(point)}
        />
      </View>
    </View>
  );
}

const PIN = 40;

const styles = themedStyleSheet((palette) => ({
  page: { flex: 1, backgroundColor: palette.canvas },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingBottom: 16, paddingHorizontal: 16 },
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
  figures: { flex: 1 },
}));
