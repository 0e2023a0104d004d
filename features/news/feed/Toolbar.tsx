import { useMarkAllRead, useNewsPushPreference, useSavePushPreference } from '@/data/news/hooks';
import { useTranslation } from '@/i18n/useTranslation';
import { Chip, chosenState, FilterLine, PrimaryAction, tellFailure } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';

export type View = 'feed' | 'saved' | 'hidden';

interface Props {
  view: View;
  onView: (view: View) => void;
  /** Undefined while it isn't known. */
  unread: number | undefined;
  /** Absent for those who may not. */
  onCompose?: () => void;
  onInterests: () => void;
}

/** What can be done with the news as a whole. */
export function Toolbar({ view, onView, unread, onCompose, onInterests }: Props) {
  const { t } = useTranslation();
  const markAll = useMarkAllRead();
  const { data: push = false } = useNewsPushPreference();
  const savePush = useSavePushPreference();
  const tell = (title: string) => (failure: Error) => tellFailure(title, failure);
  const toggle = (wanted: View) => () => onView(view === wanted ? 'feed' : wanted);
  return (
    <FilterLine>
      {onCompose && <PrimaryAction icon="add" label={t('news.newPost')} onPress={onCompose} />}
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
        disabled={!unread || markAll.isPending}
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
    </FilterLine>
  );
}

interface ChipProps {
  icon: IconName;
  label: string;
  onPress: () => void;
  active?: boolean;
  disabled?: boolean;
}

const ToolChip = ({ active, ...chip }: ChipProps) => (
  <Chip {...chip} chosen={active} {...(active !== undefined && chosenState(active))} />
);
