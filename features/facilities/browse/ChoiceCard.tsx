import { Pressable, View } from 'react-native';

import { Card, Icon, Photo, Picture, Text } from '@/shell/uiKit';
import { brandAssets, colors, radius, themedStyleSheet } from '@/theme';

interface Props {
  /** The club's crest stands in for a missing one. */
  picture?: string;
  name: string;
  details: string[];
  price?: string;
  onPress: () => void;
}

/** A category or a service to choose. */
export const ChoiceCard = ({ picture, name, details, price, onPress }: Props) => (
  <Pressable onPress={onPress} accessibilityRole="button" style={({ pressed }) => pressed && styles.pressed}>
    <Card padding={12} style={styles.card}>
      <View style={styles.picture}>
        <Photo uri={picture}>
          <Picture source={brandAssets.crest} contentFit="contain" style={styles.crest} />
        </Photo>
      </View>
      <View style={styles.words}>
        <Text size="title" weight="extrabold" numberOfLines={2}>
          {name}
        </Text>
        {details.filter(Boolean).map((detail) => (
          <Text key={detail} size="small" color={colors.muted} numberOfLines={1}>
            {detail}
          </Text>
        ))}
      </View>
      {price && <Text weight="extrabold">{price}</Text>}
      <Icon name="chevron_right" size={20} color={colors.faint} />
    </Card>
  </Pressable>
);

const styles = themedStyleSheet((palette) => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: {
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radius.md,
    backgroundColor: palette.canvasAlt,
  },
  crest: { width: 36, height: 36 },
  words: { flex: 1, gap: 1 },
  pressed: { opacity: 0.82 },
}));
