import { Pressable } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { openWebUrl } from '@/platform/openUrl';
import { Alert, Pill, useNameInRow } from '@/shell/uiKit';
import type { IconName } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

interface Props {
  label: string;
  /** What it belongs to, where several links say the same. */
  about?: string;
  url: string;
  icon?: IconName;
}

/** Leads out of the app, to an address that a record holds. */
export function LinkChip({ label, about, url, icon = 'open_in_new' }: Props) {
  const { t } = useTranslation();
  const open = () => openWebUrl(url).catch(() => Alert.alert(t('common.error'), t('common.tryAgain')));
  return (
    <Pressable
      onPress={open}
      accessibilityRole="link"
      accessibilityLabel={useNameInRow(about ? `${label}: ${about}` : label)}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <Pill
        icon={icon}
        label={label}
        color={colors.brandInk}
        background={colors.tintNavy}
        numberOfLines={1}
        style={styles.pill}
      />
    </Pressable>
  );
}

const styles = themedStyleSheet(() => ({
  link: { flexDirection: 'row', alignItems: 'center', minHeight: 44, maxWidth: '100%' },
  pill: { alignSelf: 'center' },
  pressed: { opacity: 0.6 },
}));
