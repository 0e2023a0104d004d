import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { outerInitials } from '@/core/session/identity';
import { useTranslation } from '@/i18n/useTranslation';
import { changeGround, Eyebrow, IconButton, PersonIdentity, TonePill } from '@/shell/uiKit';
import { roleName } from '@/shell/useRoleName';
import { colors, radius, themedStyleSheet } from '@/theme';

import type { ApproverRow, ApproversByRole } from '../records/approvers';

interface Props {
  roles: ApproversByRole;
  /** What the button beside each does. */
  action: { icon: 'add' | 'close'; isLocked: boolean; onPress: (person: ApproverRow) => void };
  labelOf: (name: string) => string;
}

/** People under the names of their roles. */
export function PeopleByRole({ roles, action, labelOf }: Props) {
  const { t } = useTranslation();
  const groups = Object.entries(roles).filter(([, people]) => people.length > 0);
  const view = useRef<View>(null);
  // Somebody else stands where one was added or removed, also by a colleague.
  useEffect(() => changeGround(view.current ?? undefined), [roles]);
  const drawn = groups.map(([role, people]) => (
    <View key={role} style={styles.group}>
      <Eyebrow label={roleName(role, t)}>
        <TonePill tone="neutral" label={people.length} />
      </Eyebrow>
      <View style={styles.people}>
        {people.map((person, index) => (
          <View key={person.id} style={[styles.person, index > 0 && styles.ruled]}>
            <PersonIdentity
              compact
              size={36}
              name={person.name}
              initials={outerInitials(person.name)}
              avatarUrl={person.avatarUrl}
            />
            {!person.noId && (
              <IconButton
                icon={action.icon}
                label={labelOf(person.name)}
                color={action.icon === 'close' ? colors.red : colors.brandInk}
                disabled={action.isLocked}
                onPress={() => action.onPress(person)}
              />
            )}
          </View>
        ))}
      </View>
    </View>
  ));
  return <View ref={view}>{drawn}</View>;
}

const styles = themedStyleSheet((palette) => ({
  group: { gap: 8, marginBottom: 14 },
  people: { borderWidth: 1, borderColor: palette.border, borderRadius: radius.lg },
  person: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingStart: 11, paddingVertical: 5 },
  ruled: { borderTopWidth: 1, borderTopColor: palette.borderSoft },
}));
