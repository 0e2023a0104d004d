import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { chosenState, Icon, LiveText } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  /** 0 for none. */
  rating: number;
  onRate: (stars: number) => void;
}

export function Stars({ rating, onRate }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      {[1, 2, 3, 4, 5].map((stars) => (
        <Pressable
          key={stars}
          onPress={() => onRate(stars)}
          accessibilityRole="button"
          accessibilityLabel={t('crm.support.rateStars', { count: stars })}
          {...chosenState(stars <= rating)}
          style={({ pressed }) => [styles.star, pressed && styles.pressed]}
        >
          <Icon
            name={stars <= rating ? 'star' : 'star_border'}
            size={30}
            color={stars <= rating ? colors.gold : colors.muted}
          />
        </Pressable>
      ))}
      <LiveText size="small" weight="bold" color={colors.muted} style={styles.words}>
        {rating > 0 ? t('crm.support.ratingValue', { rating }) : t('crm.support.noRating')}
      </LiveText>
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginStart: -7 },
  star: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  words: { marginStart: 10 },
}));
