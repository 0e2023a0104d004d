import { StyleSheet, View } from 'react-native';

import type { NamedOption } from '@/data/shared/options';
import { Chip, chosenState } from '@/shell/uiKit';

interface Props {
  metrics: readonly NamedOption[];
  chosen: string;
  onChoose: (id: string) => void;
}

export function MetricChips({ metrics, chosen, onChoose }: Props) {
  return (
    <View style={styles.chips}>
      {metrics.map(({ id, name }) => (
        <Chip
          key={id}
          label={name}
          chosen={id === chosen}
          onPress={() => onChoose(id)}
          {...chosenState(id === chosen)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
