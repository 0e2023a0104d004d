import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { Platform, Pressable, View } from 'react-native';

import type { RowId } from '@/data/shared/rows';
import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet, themedValue } from '@/theme';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { Avatar } from '@/ui/dashboard/Avatar';
import { dashInitials } from '@/ui/dashboard/avatars';
import { PressableRow } from '@/ui/dashboard/PressableRow';
import { Card } from '@/ui/surface/Card';

import { wayToPlayer } from '../../overview/wayToPlayer';

/** Behind the initials of those without a photo, in turn. */
const AVATAR_COLORS = themedValue((palette) => [
  palette.navy,
  palette.green,
  palette.purple,
  palette.blue,
  palette.orange,
  palette.red,
  palette.goldDeep,
]);

interface Props {
  person: RowId & { name: string; imageUrl: string };
  /** The place on the page. */
  place: number;
  lifted?: boolean;
  /** Under the name. */
  details: ReactNode;
  /** Buttons at the end of the first line. */
  actions?: ReactNode;
  /** Shows that the card opens something. */
  marked?: boolean;
  children?: ReactNode;
}

/**
 * A touch anywhere opens the profile, but only the name is announced as a button: one around everything would
 * swallow the buttons inside.
 */
export function PersonCard({ person, place, lifted, details, actions, marked = true, children }: Props) {
  const { t } = useTranslation();
  const open = wayToPlayer(person);
  const content = (
    <>
      <View style={styles.line}>
        <Avatar
          size={46}
          initials={dashInitials(person.name)}
          uri={person.imageUrl}
          color={AVATAR_COLORS[place % AVATAR_COLORS.length]}
        />
        <View style={styles.words}>
          <PressableRow onPress={open} a11yLabel={t('athletes.openProfile', { name: person.name })}>
            <Text weight="extrabold" numberOfLines={1}>
              {person.name}
            </Text>
          </PressableRow>
          {details}
        </View>
        {actions}
        {open && marked && <Icon name="chevron_right" size={20} color={colors.faint} />}
      </View>
      {children}
    </>
  );
  return (
    <Card lifted={lifted} padding={12} style={drawnInSight}>
      {open ? (
        <Pressable accessible={false} tabIndex={-1} onPress={open}>
          {content}
        </Pressable>
      ) : (
        content
      )}
    </Card>
  );
}

/** A browser lays out only the cards in sight, which halves the time that a new page takes. */
const drawnInSight = Platform.select({
  web: { contentVisibility: 'auto', containIntrinsicSize: 'auto 200px' } as ViewStyle,
});

const styles = themedStyleSheet(() => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  words: { flex: 1, gap: 3, marginStart: 8 },
}));
