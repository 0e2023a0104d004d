import { Pressable, ScrollView } from 'react-native';

import { useCanAccessFeature } from '@/core/accessHooks';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon, tellFailure, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';
import { chosenState } from '@/ui/base/chosenState';
import type { IconName } from '@/ui/base/Icon';

import { useMarkAllRead, useNewsPushPreference, useSavePushPreference } from '../hooks';

export type View = 'feed' | 'saved' | 'hidden';

interface Props {
  view: View;
  onView: (view: View) => void;
  unread: number;
  onCompose: () => void;
  onInterests: () => void;
}

/** What can be done with the news as a whole. */
export function Toolbar({ view, onView, unread, onCompose, onInterests }: Props) {
  const { t } = useTranslation();
  const mayAdd = useCanAccessFeature('news.add');
  const markAll = useMarkAllRead();
  const { data: push = false } = useNewsPushPreference();
  const savePush = useSavePushPreference();
  const tell = (title: string) => (failure: Error) => tellFailure(title, failure);
  const toggle = (wanted: View) => () => onView(view === wanted ? 'feed' : wanted);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      {mayAdd && <ToolChip icon="add" label={t('news.newPost')} tone="primary" onPress={onCompose} />}
      <ToolChip icon="bookmark" label={t('news.saved')} active={view === 'saved'} onPress={toggle('saved')} />
      <ToolChip
        icon="visibility_off"
        label={t('news.hidden')}
        active={view === 'hidden'}
        onPress={toggle('hidden')}
      />
      <ToolChip
        icon="done_all"
        label={t('news.markAllRead')}
        disabled={unread === 0 || markAll.isPending}
        onPress={() => markAll.mutate(undefined, { onError: tell(t('news.markAllReadError')) })}
      />
      <ToolChip icon="tune" label={t('news.interests')} onPress={onInterests} />
      <ToolChip
        icon={push ? 'notifications_active' : 'notifications_off'}
        label={t('news.push')}
        active={push}
        disabled={savePush.isPending}
        onPress={() => savePush.mutate(!push, { onError: tell(t('news.notificationsError')) })}
      />
    </ScrollView>
  );
}

interface ChipProps {
  icon: IconName;
  label: string;
  onPress: () => void;
  active?: boolean;
  disabled?: boolean;
  tone?: 'default' | 'primary';
}

function ToolChip({ icon, label, onPress, active, disabled = false, tone = 'default' }: ChipProps) {
  const filled = active || tone === 'primary';
  const ink = filled ? colors.onBrand : colors.inkSoft;
  return (
    <Pressable
      onPress={onPress}
      disabled={disabled}
      accessibilityRole="button"
      aria-disabled={disabled}
      {...(active !== undefined && chosenState(active))}
      style={({ pressed }) => [
        styles.chip,
        filled && styles.filled,
        disabled && styles.off,
        pressed && styles.pressed,
      ]}
    >
      <Icon name={icon} size={16} color={filled ? colors.gold : colors.brandInk} />
      <Text size="small" weight="extrabold" color={ink}>
        {label}
      </Text>
    </Pressable>
  );
}

const styles = themedStyleSheet((palette) => ({
  strip: { flexGrow: 0, marginHorizontal: -18 },
  chips: { gap: 8, paddingHorizontal: 18 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: palette.borderStrong,
    borderRadius: radius.pill,
    backgroundColor: palette.surface,
  },
  filled: { borderColor: palette.navy, backgroundColor: palette.navy },
  off: { opacity: 0.45 },
  pressed: { opacity: 0.72 },
}));
