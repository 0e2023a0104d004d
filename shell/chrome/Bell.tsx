import { useId } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';
import { Icon } from '@/ui/base/Icon';

import { HeaderButton } from './HeaderButton';

interface Props {
  hasUnread: boolean;
  onPress: () => void;
}

export function Bell({ hasUnread, onPress }: Props) {
  const { t } = useTranslation();
  const dotId = useId();
  // The dot is to be heard too: on phones as a hint, in browsers as a description.
  const heard = hasUnread && { accessibilityHint: t('inbox.unread'), 'aria-describedby': dotId };
  return (
    <HeaderButton label={t('profile.notifications')} onPress={onPress} {...heard}>
      <Icon name="notifications" size={21} color={colors.brandInk} />
      {hasUnread && (
        <View
          id={dotId}
          accessibilityRole="image"
          accessibilityLabel={t('inbox.unread')}
          style={styles.dot}
        />
      )}
    </HeaderButton>
  );
}

const styles = themedStyleSheet((palette) => ({
  dot: {
    position: 'absolute',
    top: 6,
    end: 7,
    width: 10,
    height: 10,
    borderWidth: 2,
    borderColor: palette.surface,
    borderRadius: 5,
    backgroundColor: palette.redBright,
  },
}));
