/*
 * Shows a place as its coordinates in a form row and opens a map to choose another. The owner
 * holds the place: it comes in as `pin` and goes back through `onChange`, while only the map's
 * being open is state here. A confirmed point is handed over and closes the map, and the cross
 * hands over null.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme';
import { IconButton } from '@/ui/base/IconButton';
import { Text } from '@/ui/base/Text';
import { LocationPickerMap } from '@/ui/sheet/LocationPickerMap';
import type { Coordinates } from '@/ui/sheet/LocationPickerMap';

import { ControlChip } from './ControlChip';
import { FieldButton } from './FieldButton';
import { FormField } from './FormField';

interface Props {
  label: string;
  placeholder: string;
  hint: string;
  /** What a press on the field does, and one on the cross beside it. */
  openLabel: string;
  clearLabel: string;
  /** Over the map; by itself that of the map. */
  mapTitle?: string;
  /**
   * Null means that no place is chosen: the placeholder stands in the field and no cross is drawn.
   */
  pin: Coordinates | null;
  onChange: (pin: Coordinates | null) => void;
}

/** A place on the map, which a press lets the user choose. */
export function PinField({
  label,
  placeholder,
  hint,
  openLabel,
  clearLabel,
  mapTitle,
  pin,
  onChange,
}: Props) {
  const [open, setOpen] = useState(false);
  // { lat: 30.5, lng: 31.25 } reads "30.500000, 31.250000"; only this text is rounded, not `pin`.
  // Without a pin it is null, which lets the placeholder through.
  const place = pin && `${pin.lat.toFixed(6)}, ${pin.lng.toFixed(6)}`;
  return (
    <FormField label={label} required={false} hint={hint}>
      {({ words }) => (
        <View style={styles.row}>
          <View style={styles.field}>
            <FieldButton
              words={words}
              accessibilityLabel={openLabel}
              spoken={place ?? placeholder}
              onPress={() => setOpen(true)}
              mark={<ControlChip icon="place" tone="gold" size={30} />}
            >
              <Text color={place ? colors.ink : colors.faint} numberOfLines={1}>
                {place ?? placeholder}
              </Text>
            </FieldButton>
          </View>
          {pin && <IconButton icon="close" label={clearLabel} onPress={() => onChange(null)} />}
          <LocationPickerMap
            visible={open}
            title={mapTitle}
            initialCoordinates={pin}
            onClose={() => setOpen(false)}
            onConfirm={(point) => {
              // Closing alone reports nothing, so the pin changes only here and by the cross.
              onChange(point);
              setOpen(false);
            }}
          />
        </View>
      )}
    </FormField>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  field: { flex: 1 },
});
