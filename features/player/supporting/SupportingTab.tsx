import { useTranslation } from '@/i18n/useTranslation';
import { Card, EmptyState, PersonIdentity } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import { useFieldLabel } from '../anything/Value';
import { Report } from '../parts/Report';
import { Section } from '../parts/Section';
import { AssignStaff } from './AssignStaff';
import { usePlayerSupportingTeam } from './hooks';

/** Who looks after the player, and whoever else should. */
export function SupportingTab({ playerId }: { playerId: string }) {
  const { t } = useTranslation();
  const labelOf = useFieldLabel();
  const helpers = usePlayerSupportingTeam(playerId);
  const nobody = (
    <EmptyState
      icon="groups"
      title={t('athletes.supporting.emptyTitle')}
      hint={t('athletes.supporting.emptyHint')}
    />
  );
  return (
    <>
      <Report query={helpers} empty={nobody}>
        {(groups) =>
          groups.length === 0
            ? nobody
            : groups.map(({ role, members }) => (
                <Section key={role} icon={iconOf(role)} title={labelOf(role)} count={members.length}>
                  <Card padding={14} style={styles.members}>
                    {members.map(({ name, imageUrl }, index) => (
                      <PersonIdentity key={index} name={name} avatarUrl={imageUrl} size={40} />
                    ))}
                  </Card>
                </Section>
              ))
        }
      </Report>
      <AssignStaff playerId={playerId} />
    </>
  );
}

const ICONS: [RegExp, IconName][] = [
  [/coach/i, 'sports'],
  [/supervisor/i, 'supervisor_account'],
  [/doctor|medic/i, 'medical_services'],
  [/manager/i, 'manage_accounts'],
];

const iconOf = (role: string): IconName => ICONS.find(([words]) => words.test(role))?.[1] ?? 'person';

const styles = themedStyleSheet(() => ({ members: { gap: 12 } }));
