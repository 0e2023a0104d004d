import { View } from 'react-native';

import { Avatar, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import type { ChatMessage } from './messages';

interface Shown extends ChatMessage {
  newDay: boolean;
  /** Messages of one person in a row have one name, one portrait and one time. */
  begins: boolean;
  ends: boolean;
}

export function runsOf(messages: readonly ChatMessage[]): Shown[] {
  const goesOn = (one?: ChatMessage, next?: ChatMessage) =>
    !!one &&
    one.author === next?.author &&
    one.senderName === next.senderName &&
    one.dateLabel === next.dateLabel;
  return messages.map((message, place) => ({
    ...message,
    newDay: message.dateLabel !== messages[place - 1]?.dateLabel,
    begins: !goesOn(messages[place - 1], message),
    ends: !goesOn(message, messages[place + 1]),
  }));
}

/** Always the same for a name, in every thread. */
function senderColor(name: string): string {
  const palette = [colors.blueDeep, colors.green, colors.purple, colors.orange, colors.red, colors.goldDeep];
  const sum = [...name].reduce((total, letter) => total + letter.charCodeAt(0), 0);
  return palette[sum % palette.length] ?? colors.blueDeep;
}

export function Bubble({ message, withSender }: { message: Shown; withSender: boolean }) {
  const { author, senderName, text, time, dateLabel, newDay, begins, ends } = message;
  const own = author === 'me';
  return (
    <View style={begins ? styles.first : styles.next}>
      {newDay && dateLabel ? (
        <View style={styles.day}>
          <Text size="caption" weight="bold" color={colors.muted}>
            {dateLabel}
          </Text>
        </View>
      ) : null}
      <View style={[styles.row, own && styles.ownRow]}>
        {withSender && !own && (
          <View style={styles.portrait}>
            {ends && senderName && (
              <Avatar name={senderName} size={26} rounded={13} color={senderColor(senderName)} />
            )}
          </View>
        )}
        <View
          accessible
          style={[styles.bubble, own && styles.own, ends && (own ? styles.ownTail : styles.tail)]}
        >
          {withSender && begins && !own && senderName ? (
            <Text size="caption" weight="extrabold" color={senderColor(senderName)}>
              {senderName}
            </Text>
          ) : null}
          <Text color={own ? colors.onBrand : colors.ink} style={styles.text}>
            {text}
          </Text>
          {ends && time ? (
            <Text align="end" size="micro" weight="semibold" color={own ? colors.onBrandMuted : colors.muted}>
              {time}
            </Text>
          ) : null}
        </View>
      </View>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  first: { marginTop: 12 },
  next: { marginTop: 2 },
  day: {
    alignSelf: 'center',
    marginBottom: 10,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: radius.pill,
    backgroundColor: palette.segment,
  },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 7 },
  ownRow: { justifyContent: 'flex-end' },
  portrait: { width: 26 },
  bubble: {
    maxWidth: '78%',
    gap: 2,
    paddingVertical: 9,
    paddingHorizontal: 13,
    borderWidth: 1,
    borderColor: palette.borderSoft,
    borderRadius: 18,
    backgroundColor: palette.surface,
  },
  own: { borderColor: palette.navy, backgroundColor: palette.navy },
  tail: { borderBottomStartRadius: 5 },
  ownTail: { borderBottomEndRadius: 5 },
  text: { lineHeight: 19 },
}));
