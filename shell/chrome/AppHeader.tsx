import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n/useTranslation';
import { colors } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { column, useColumnWidth } from '@/ui/screen/column';

import { Bell } from './Bell';
import { HeaderButton } from './HeaderButton';
import { ThemeToggle } from './ThemeToggle';
import { UserPhoto } from './UserPhoto';

interface Props {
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
const GAP = 3;
const BUTTON = 44;
const SIZE = 17;
/** Narrower phones have no room for a title beside five buttons, so it has a line of its own on every screen. */
const NARROW = 350;
/** How wide a letter is, as a part of the size. */
const LETTER = 0.54;
/** How high a line is, as a part of the size. Faces ask for more, Arabic ones half as much again. */
const LINE = 1.2;

/** The size at which no word of the title breaks. One that needs two lines is a little smaller. */
function fittingSize(title: string, room: number): number {
  const longest = Math.max(...title.split(/\s/).map((word) => word.length));
  const usual = title.length * LETTER * SIZE > room ? SIZE - 2 : SIZE;
  return Math.min(usual, room / (longest * LETTER));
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
}: Props) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const { width, fontScale } = useWindowDimensions();
  const buttons = 2 + Number(!!onBack) + Number(showAnnouncements) + Number(showNotifications);
  const room = (useColumnWidth() - 2 * EDGE - buttons * BUTTON - 3 * GAP) / Math.min(fontScale, 1.2);
  const beside = width >= NARROW;
  const size = beside ? fittingSize(title, room) : SIZE;
  const words = (
    <View style={beside ? styles.beside : styles.below}>
      {firstName ? (
        <Text
          size="caption"
          weight="medium"
          color={colors.muted}
          numberOfLines={1}
          style={[styles.whole, { lineHeight: 13 }]}
        >
          {firstName}
        </Text>
      ) : null}
      <Text
        accessibilityRole="header"
        size={size}
        weight="extrabold"
        tracking={-0.3}
        numberOfLines={beside ? 2 : 1}
        style={[styles.whole, { lineHeight: LINE * size }]}
      >
        {title}
      </Text>
    </View>
  );
  return (
    <View role="banner" style={[styles.header, column, { paddingTop: top + 10 }]}>
      <View style={styles.row}>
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
        {beside && words}
        <View style={styles.tools}>
          {showAnnouncements && (
            <HeaderButton label={t('announcements.eyebrow')} onPress={onPressAnnouncements}>
              <Icon name="campaign" size={21} color={colors.brandInk} />
            </HeaderButton>
          )}
          <ThemeToggle />
          {showNotifications && <Bell hasUnread={hasUnread} onPress={onPressNotifications} />}
        </View>
      </View>
      {!beside && words}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 4, paddingHorizontal: EDGE, paddingBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: GAP },
  photo: { width: BUTTON, height: BUTTON, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.75 },
  // No higher than the buttons, so that every screen begins at the same height: two lines reach into the margins.
  beside: { flex: 1, height: BUTTON, justifyContent: 'center' },
  // Phones cut a text off at its own edge: what rises above so low a line has its room there.
  whole: { flexShrink: 0, marginVertical: -3, paddingVertical: 3 },
  // In line with the discs, which are smaller than their buttons.
  below: { marginHorizontal: 3 },
  tools: { flexDirection: 'row', marginStart: 'auto' },
});
