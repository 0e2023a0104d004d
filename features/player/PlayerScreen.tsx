import { useDeferredValue, useState } from 'react';

import { PlayerFormModal } from '@/features/athletes/shared/playerForm/PlayerFormModal';
import { useTranslation } from '@/i18n/useTranslation';
import { useParams } from '@/shell/params';
import { Page, TabStrip } from '@/shell/uiKit';
import { useTabParam } from '@/shell/useTabParam';

import { Hero } from './Hero';
import { useReadAgain } from './reports';
import { TAB_KEYS, TABS } from './tabs';

/** Everything that the club knows of a player. */
export function PlayerScreen() {
  const { t } = useTranslation();
  const { id } = useParams('/player-detail');
  const [shown, choose] = useTabParam(TAB_KEYS, 'profile');
  // Undefined until the form is asked for.
  const [editing, edit] = useState<boolean>();
  // The tap shows at once, before the tab is drawn.
  const drawn = useDeferredValue(shown);
  const { Tab } = TABS[drawn];
  return (
    <Page back title={t('athletes.profileTitle')} withFloatingNav={false} onRefresh={useReadAgain(id)}>
      <Hero playerId={id} onEdit={() => edit(true)} />
      <TabStrip
        tabs={TAB_KEYS.map((key) => ({ key, icon: TABS[key].icon, label: t(TABS[key].label) }))}
        shown={shown}
        onChoose={choose}
      />
      <Tab key={drawn} playerId={id} />
      {editing !== undefined && <PlayerFormModal playerId={editing ? id : ''} onClose={() => edit(false)} />}
    </Page>
  );
}
