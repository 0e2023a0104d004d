import { Pressable, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';

import { HeaderButton } from './HeaderButton';
import { ThemeToggle } from './ThemeToggle';
import { UserPhoto } from './UserPhoto';

export interface AppHeaderProps {
  title: string;
  initials?: string;
  firstName?: string;
  avatarUrl?: string | null;
  onPressAvatar: () => void;
  onPressNotifications: () => void;
  onPressAnnouncements: () => void;
  hasUnread?: boolean;
  /** The back button exists only with it. */
  onBack?: () => void;
  showNotifications?: boolean;
  showAnnouncements?: boolean;
}

const EDGE = 15;
const GAP = 6;
const BUTTON = 44;

/** On a narrow phone the title becomes smaller before a word would break. */
function titleSize(title: string, room: number): number {
  const longest = Math.max(...title.split(/\s/).map((word) => word.length));
  return Math.min(17, Math.max(12, room / (longest * 0.6)));
}

export default function AppHeader({
  title,
  initials,
  firstName,
  avatarUrl,
  onPressAvatar,
  onPressNotifications,
  onPressAnnouncements,
  hasUnread = true,
  onBack,
  showNotifications = true,
  showAnnouncements = true,
}: AppHeaderProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { width, fontScale } = useWindowDimensions();
  const buttons = 2 + Number(!!onBack) + Number(showAnnouncements) + Number(showNotifications);
  const room = (width - 2 * EDGE - buttons * BUTTON - 3 * GAP) / Math.min(fontScale, 1.2);
  return (
    <View style={[styles.header, { paddingTop: top + 8 }]}>
      {onBack && (
        <HeaderButton label={t('common.back')} onPress={onBack}>
          <Icon name="arrow_back" size={20} />
        </HeaderButton>
      )}
      <Pressable
        onPress={onPressAvatar}
        accessibilityRole="button"
        accessibilityLabel={t('common.profile')}
        style={({ pressed }) => [styles.photo, pressed && styles.pressed]}
      >
        <UserPhoto initials={initials} uri={avatarUrl} size={40} />
      </Pressable>
      <View style={styles.words}>
        {firstName ? (
          <Text size={11.5} weight="medium" color={colors.muted} numberOfLines={1}>
            {firstName}
          </Text>
        ) : null}
        <Text
          accessibilityRole="header"
          size={titleSize(title, room)}
          weight="extrabold"
          tracking={-0.3}
          numberOfLines={room < 60 ? 1 : 2}
        >
          {title}
        </Text>
      </View>
      <View style={styles.tools}>
        {showAnnouncements && (
          <HeaderButton label={t('announcements.eyebrow')} onPress={onPressAnnouncements}>
            <Icon name="campaign" size={21} color={colors.brandInk} />
          </HeaderButton>
        )}
        <ThemeToggle />
        {showNotifications && (
          <HeaderButton label={t('profile.notifications')} onPress={onPressNotifications}>
            <Icon name="notifications" size={21} color={colors.brandInk} />
            {hasUnread && <View style={styles.dot} />}
          </HeaderButton>
        )}
      </View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: GAP,
    paddingHorizontal: EDGE,
    paddingBottom: 14,
  },
  photo: { width: BUTTON, height: BUTTON, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.75 },
  words: { flex: 1 },
  tools: { flexDirection: 'row' },
  dot: {
    position: 'absolute',
    top: 6,
    end: 7,
    width: 10,
    height: 10,
    borderWidth: 2,
    borderColor: palette.surface,
    borderRadius: 5,
    backgroundColor: palette.redBright,
  },
}));
