import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { Icon, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';
import type { IconName } from '@/ui/base/Icon';
import { IconButton } from '@/ui/base/IconButton';

interface Props {
  icon: IconName;
  text: string;
  /** Names the button that takes it off the list. */
  removeLabel?: string;
  onRemove: () => void;
}

/** Something that a form has been given piece by piece. */
export function ListedItem({ icon, text, removeLabel, onRemove }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.item}>
      <Icon name={icon} size={17} color={colors.accentInk} />
      <Text weight="semibold" style={styles.text}>
        {text}
      </Text>
      <IconButton
        icon="close"
        iconSize={18}
        label={removeLabel ?? t('members.removeItem', { item: text })}
        color={colors.mutedAlt}
        onPress={onRemove}
      />
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 9,
    minHeight: 46,
    marginTop: 8,
    paddingStart: 12,
    borderWidth: 1,
    borderColor: palette.border,
    borderRadius: radius.lg,
    backgroundColor: palette.canvasAlt,
  },
  text: { flex: 1 },
}));
