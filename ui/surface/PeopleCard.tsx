import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Avatar } from '@/ui/dashboard/Avatar';
import { PressableRow } from '@/ui/dashboard/PressableRow';
import { Card } from '@/ui/surface/Card';

interface Props {
  person: { name: string; imageUrl: string | null };
  /** Opens the profile. Absent where there is none to open. */
  onOpen: (() => void) | undefined;
  lifted?: boolean;
  /** Behind the initials of somebody without a photo. */
  color?: string;
  /** On the corner of the photo. */
  badge?: ReactNode;
  /** After the name; a long one has it below. */
  beside?: ReactNode;
  /** Under the name. */
  details?: ReactNode;
  /** At the end of the first line; buttons in `CardButtons`. */
  actions?: ReactNode;
  /** Shows that the card opens something. */
  marked?: boolean;
  children?: ReactNode;
}

/**
 * Somebody of the club. A touch anywhere opens the profile, but only the name is announced as a button: one around
 * everything would swallow what else the card says, and the buttons inside.
 */
export function PeopleCard({ person, onOpen, lifted, marked = false, children, ...line }: Props) {
  const { t } = useTranslation();
  const content = (
    <>
      <View style={styles.line}>
        <View>
          <Avatar size={46} rounded={radius.lg} name={person.name} uri={person.imageUrl} color={line.color} />
          {line.badge}
        </View>
        <View style={styles.words}>
          <View style={styles.name}>
            <PressableRow
              onPress={onOpen}
              a11yLabel={t('athletes.openProfile', { name: person.name })}
              style={styles.named}
            >
              <Text weight="extrabold" numberOfLines={2}>
                {person.name}
              </Text>
            </PressableRow>
            {line.beside}
          </View>
          {line.details}
        </View>
        {line.actions}
        {onOpen && marked && <Icon name="chevron_right" size={20} color={colors.faint} />}
      </View>
      {children}
    </>
  );
  return (
    <Card about={person.name} lifted={lifted} padding={0}>
      {onOpen ? (
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={onOpen}
          style={({ pressed }) => [styles.content, pressed && styles.pressed]}
        >
          {content}
        </Pressable>
      ) : (
        <View style={styles.content}>{content}</View>
      )}
    </Card>
  );
}

/** Buttons whose icons, not their room to touch, end where the card's content does. */
export const CardButtons = ({ children }: { children: ReactNode }) => (
  <View style={styles.buttons}>{children}</View>
);

const styles = themedStyleSheet(() => ({
  content: { padding: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  words: { flex: 1, gap: 3, marginStart: 8 },
  name: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 4 },
  named: { flexGrow: 1, flexShrink: 1 },
  buttons: { flexDirection: 'row', marginEnd: -10 },
  pressed: { opacity: 0.6 },
}));
