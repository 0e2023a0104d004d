/*
 * Draws one notification as a row to press, with its picture, title, age, text and type. Colours
 * and icon come from lookOf, and the age is measured against the `now` that the list passes. Being
 * unread shows in the background, the title's weight, the dot and the ring. The row keeps no
 * state, so these go only when the caller passes the notification as read.
 */
import { Pressable, View } from 'react-native';

import { humanised } from '@/core/words/capitals';
import { useTranslation } from '@/i18n/useTranslation';
import { colors, radius, themedStyleSheet } from '@/theme';
import { Photo } from '@/ui/base/Photo';
import { Text } from '@/ui/base/Text';
import { DashedRing } from '@/ui/surface/DashedRing';
import { IconChip } from '@/ui/surface/IconChip';

import { lookOf } from './categories';
import { ageLabel } from './feedRows';
import type { Notification } from './records';

interface Props {
  notification: Notification;
  now: number;
  /**
   * Called only for an unread row that has an id of its own. Further on, markNotificationsRead
   * takes a missing or empty id to mean all of them, so a row without one must not get that far.
   */
  onRead: (id: string) => void;
}

export function NotificationRow({ notification, now, onRead }: Props) {
  const { t } = useTranslation();
  const { id, noId, title, body, type, unread, createdAt } = notification;
  const { tint, ink } = lookOf(notification);
  // Age, body and type are tested with a ternary ending in null, since an empty string before `&&`
  // would itself land in a View, where React Native expects no bare text.
  const age = ageLabel(createdAt, now, t);
  // The pressed style comes last because it and the unread style both set the background. For the
  // type's label, humanised(type) goes along as the default wording.
  return (
    <Pressable
      onPress={() => unread && !noId && onRead(id)}
      accessibilityRole="button"
      style={({ pressed }) => [styles.row, unread && styles.unread, pressed && styles.pressed]}
    >
      <Mark notification={notification} />
      <View style={styles.words}>
        <View style={styles.heading}>
          <Text weight={unread ? 'extrabold' : 'bold'} style={styles.title}>
            {title}
          </Text>
          {age ? (
            <Text size="caption" color={colors.muted}>
              {age}
            </Text>
          ) : null}
          {unread && (
            <View accessibilityRole="image" accessibilityLabel={t('inbox.unread')} style={styles.dot} />
          )}
        </View>
        {body ? (
          <Text size="small" color={colors.muted} style={styles.body}>
            {body}
          </Text>
        ) : null}
        {type ? (
          <View style={[styles.type, { backgroundColor: tint }]}>
            <Text size="micro" weight="extrabold" tracking={0.5} color={ink}>
              {t.code('inbox.type', type, { defaultValue: humanised(type) }).toUpperCase()}
            </Text>
          </View>
        ) : null}
      </View>
    </Pressable>
  );
}

/**
 * The box is 44 wide with or without the ring, so the words don't shift once the row is read. The
 * picture of 34 leaves 5 on each side for the ring.
 */
function Mark({ notification }: Pick<Props, 'notification'>) {
  const { iconUrl, unread } = notification;
  const { icon, tint, ink } = lookOf(notification);
  return (
    <View style={styles.mark}>
      <View style={styles.picture}>
        <Photo uri={iconUrl}>
          <IconChip name={icon} size={34} background={tint} color={ink} />
        </Photo>
      </View>
      {unread && <DashedRing size={44} beads={9} opacity={0.75} />}
    </View>
  );
}

/**
 * The picture's radius is half its size, and its overflow is hidden, so a square photo comes out
 * round.
 */
const styles = themedStyleSheet((palette) => ({
  row: {
    flexDirection: 'row',
    gap: 11,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: palette.borderSoft,
  },
  unread: { backgroundColor: palette.canvasAlt },
  pressed: { backgroundColor: palette.segment },
  mark: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 34, height: 34, borderRadius: 17, overflow: 'hidden' },
  words: { flex: 1, gap: 4, justifyContent: 'center' },
  heading: { flexDirection: 'row', alignItems: 'baseline', gap: 7 },
  title: { flex: 1 },
  dot: { width: 7, height: 7, borderRadius: 4, backgroundColor: palette.gold },
  body: { lineHeight: 18 },
  type: {
    alignSelf: 'flex-start',
    marginTop: 3,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: radius.pill,
  },
}));
