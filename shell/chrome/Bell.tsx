import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { colors, themedStyleSheet } from '@/theme';
import { hint } from '@/ui/base/hint';
import { Icon } from '@/ui/base/Icon';

import { HeaderButton } from './HeaderButton';

interface Props {
  hasUnread: boolean;
  onPress: () => void;
}

export function Bell({ hasUnread, onPress }: Props) {
  const { t } = useTranslation();
  return (
    <HeaderButton
      label={t('profile.notifications')}
      onPress={onPress}
      {...hint(hasUnread ? t('inbox.unread') : undefined)}
    >
      <Icon name="notifications" size={21} color={colors.brandInk} />
      {hasUnread && <View style={styles.dot} />}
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
