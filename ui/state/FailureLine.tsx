import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';
import { Text } from '@/ui/base/Text';
import { useAnnouncement } from '@/ui/base/useAnnouncement';
import { IconChip } from '@/ui/surface/IconChip';

import { failureWords, RetryButton } from './ErrorState';

interface Props {
  error: unknown;
  title?: string;
  onRetry: () => unknown;
}

/** An `ErrorState` for one part of several on a card or a page: the others stay in view. */
export function FailureLine({ error, title, onRetry }: Props) {
  const { t } = useTranslation();
  const words = failureWords(error, t);
  const heading = title ?? words.title;
  useAnnouncement(`${heading}. ${words.body}`);
  return (
    <View style={styles.line}>
      <IconChip name={words.icon} background={colors.tintRed} color={colors.red} />
      <View style={styles.words}>
        <Text size="small" weight="extrabold">
          {heading}
        </Text>
        <Text size="caption" color={colors.muted}>
          {words.body}
        </Text>
      </View>
      <RetryButton onPress={onRetry} />
    </View>
  );
}

const styles = themedStyleSheet(() => ({
  // Where the words would get less room than that, the button goes below them.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'flex-end', gap: 10 },
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 140, gap: 2 },
}));
