import { Pressable, StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { PhotoButton } from '@/ui/media/PhotoButton';
import { Pill } from '@/ui/surface/Pill';
import { ProfileHeroCard } from '@/ui/surface/ProfileHeroCard';

import { UserPhoto } from '../UserPhoto';

interface Props {
  name?: string;
  role?: string;
  initials?: string;
  avatarUrl?: string | null;
  onPress?: () => void;
  onPressPhoto: () => void;
}

export function ProfileCard({ name, role, initials, avatarUrl, onPress, onPressPhoto }: Props) {
  const { t } = useTranslation();
  return (
    <ProfileHeroCard>
      {/* Beside the photo's button, not around it: a button can't hold another one. */}
      {onPress && (
        <Pressable
          onPress={onPress}
          accessibilityRole="button"
          accessibilityLabel={name ? t('account.openProfileA11y', { name }) : t('account.title')}
          style={({ pressed }) => [StyleSheet.absoluteFill, pressed && styles.pressed]}
        />
      )}
      <View style={styles.row}>
        <PhotoButton onPress={avatarUrl ? onPressPhoto : undefined} style={styles.photo}>
          <UserPhoto initials={initials} uri={avatarUrl} size={64} />
        </PhotoButton>
        <View style={styles.words}>
          <Text size="heading" weight="extrabold" tracking={-0.3} color={colors.onBrand} numberOfLines={2}>
            {name || t('account.title')}
          </Text>
          {role ? <Pill label={role} color={colors.onGold} background={colors.gold} /> : null}
        </View>
        {onPress && <Icon name="chevron_right" size={22} color={colors.onBrandMuted} />}
      </View>
    </ProfileHeroCard>
  );
}

const styles = themedStyleSheet((palette) => ({
  pressed: { backgroundColor: palette.brandFill },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, padding: 18, pointerEvents: 'box-none' },
  photo: { borderWidth: 2, borderColor: palette.gold, borderRadius: 35, padding: 1 },
  words: { flex: 1, gap: 6, pointerEvents: 'none' },
}));
