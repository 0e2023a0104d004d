import { Pressable, View } from 'react-native';

import type { DevPlanVideo } from '@/data/plans/development/document';
import { useTranslation } from '@/i18n/useTranslation';
import { openWebUrl } from '@/platform/openUrl';
import { Icon, Text } from '@/shell/uiKit';
import { colors, radius, themedStyleSheet } from '@/theme';

export function Video({ title, description, url }: DevPlanVideo) {
  const { t } = useTranslation();
  const watch = t('aiPlans.plan.watch');
  return (
    <View style={styles.video}>
      <View style={styles.words}>
        <Text size="small" weight="bold">
          {title}
        </Text>
        {description !== '' && (
          <Text size="caption" color={colors.muted}>
            {description}
          </Text>
        )}
      </View>
      <Pressable
        onPress={() => void openWebUrl(url).catch(() => undefined)}
        accessibilityRole="link"
        accessibilityLabel={`${watch} — ${title}`}
        style={({ pressed }) => [styles.watch, pressed && styles.pressed]}
      >
        <Icon name="open_in_new" size={16} color={colors.brandInk} />
        <Text size="small" weight="extrabold" color={colors.brandInk}>
          {watch}
        </Text>
      </Pressable>
    </View>
  );
}

const styles = themedStyleSheet((palette) => ({
  video: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  words: { flex: 1, gap: 2 },
  watch: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: radius.md,
    backgroundColor: palette.tintNavy,
  },
  pressed: { opacity: 0.7 },
}));
