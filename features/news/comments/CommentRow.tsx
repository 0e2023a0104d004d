import { View } from 'react-native';

import { useAuthStore } from '@/core/session/authStore';
import { readUserId } from '@/core/session/identity';
import type { NewsComment } from '@/data/news/records';
import { useTranslation } from '@/i18n/useTranslation';
import { Avatar, Button, Icon, IconButton, InSight, Pill, takesKeyboard, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

import { ageLabel } from './age';

interface Props {
  comment: NewsComment;
  /** Begins its day. */
  day: string;
  now: Date;
  /** Whether the comment is to go stands below it. */
  asks: boolean;
  onAsk: (asks: boolean) => void;
  onDelete: () => void;
}

/** Always the same for one author, and mostly another for a namesake. */
function authorColor(author: string): string {
  const { navy, blueDeep, green, orange, purple, pink, red } = colors;
  const palette = [navy, blueDeep, green, orange, purple, pink, red];
  const hash = author.split('').reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 9973, 0);
  return palette[hash % palette.length] ?? navy;
}

export function CommentRow({ comment, day, now, asks, onAsk, onDelete }: Props) {
  const { t } = useTranslation();
  const { user } = useAuthStore();
  const { author, content, createdAt, noId } = comment;
  const me = readUserId(user);
  const own = me !== null && author?.id === String(me);
  const name = author?.name || t('news.memberFallback');
  const mayDelete = !noId && (own || user?.layout === 'Admin');
  return (
    <View style={styles.comment}>
      {day ? (
        <Text accessibilityRole="header" size="micro" weight="bold" tracking={0.8} color={colors.muted}>
          {day.toUpperCase()}
        </Text>
      ) : null}
      <View style={styles.row}>
        <Avatar
          size={38}
          rounded={19}
          name={name}
          uri={author?.avatarUrl}
          color={own ? colors.navy : authorColor(author?.id || name)}
          fg={own ? colors.gold : colors.onBrand}
        />
        <View style={styles.words}>
          <View style={styles.name}>
            <Text size="small" weight="extrabold" numberOfLines={1} style={styles.shrinks}>
              {name}
            </Text>
            {own && (
              <Pill
                label={t('news.youTag').toUpperCase()}
                color={colors.accentInk}
                background={colors.tintGold}
              />
            )}
          </View>
          <Text size="caption" color={colors.muted}>
            {ageLabel(createdAt, now, t)}
          </Text>
          <Text style={styles.lines}>{content}</Text>
        </View>
        {mayDelete && (
          <IconButton
            icon="delete"
            label={t('news.deleteComment')}
            onPress={() => onAsk(!asks)}
            size={30}
            iconSize={18}
            color={colors.red}
          />
        )}
      </View>
      {mayDelete && asks && (
        <InSight style={styles.question}>
          <Icon name="warning" size={18} color={colors.red} />
          <Text size="small" weight="semibold" style={styles.fact}>
            {t('news.deleteCommentBody')}
          </Text>
          <View
            ref={takesKeyboard}
            role="group"
            aria-label={t('news.deleteCommentBody')}
            style={styles.answers}
          >
            <Button pill look="ghost" label={t('common.cancel')} onPress={() => onAsk(false)} />
            <Button
              pill
              look="danger"
              label={t('common.delete')}
              accessibilityLabel={t('news.deleteComment')}
              onPress={onDelete}
            />
          </View>
        </InSight>
      )}
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  comment: { gap: 8 },
  row: { flexDirection: 'row', gap: 10 },
  words: { flex: 1, gap: 3 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 7 },
  shrinks: { flexShrink: 1 },
  lines: { lineHeight: 20 },
  question: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    padding: 10,
    borderRadius: radius.md,
    backgroundColor: palette.tintRed,
  },
  answers: { flexDirection: 'row', gap: 8 },
  fact: { flexGrow: 1, flexShrink: 1, flexBasis: 120 },
}));
