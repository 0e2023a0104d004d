import { useLocalSearchParams } from 'expo-router';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Text } from '@/ui/base/Text';
import { Screen } from '@/ui/screen/Screen';

import { findPiece } from '../families';

export default function GalleryPage() {
  const { top } = useSafeAreaInsets();
  const { piece: name } = useLocalSearchParams<{ piece: string }>();
  const piece = findPiece(name);
  return (
    <Screen withFloatingNav={false} contentStyle={{ paddingTop: top + 18 }}>
      <Text accessibilityRole="header" family="display" weight="bold" size="heading">
        {name}
      </Text>
      {piece ? piece.render() : <Text>There is no piece of this name.</Text>}
    </Screen>
  );
}
