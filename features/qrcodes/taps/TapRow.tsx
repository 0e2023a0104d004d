import { memo } from 'react';
import { Pressable, View } from 'react-native';

import { grouped } from '@/core/words/numbers';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Card, Facts, hint, IconButton, IconChip, Pill, SwitchPicture, Text, TonePill } from '@/shell/uiKit';
import { colors, themedStyleSheet } from '@/theme';

import type { QrCode } from '../records/tap';

type Act = (tap: QrCode) => void;

interface Props {
  tap: QrCode;
  actions: { view: Act; edit: Act; remove: Act; toggle: (tap: QrCode, isActive: boolean) => void };
}

const SHOWN_SPORTS = 3;

export const TapRow = memo(({ tap, actions }: Props) => {
  const { t } = useTranslation();
  const { title, category, sports, fieldsCount, scans, isActive, isEditable, createdAt, noId } = tap;
  const tags = sports.slice(0, SHOWN_SPORTS).map((sport) => sport.toUpperCase());
  if (sports.length > SHOWN_SPORTS) tags.push(`+${sports.length - SHOWN_SPORTS}`);
  return (
    <Card padding={14} style={styles.card}>
      <Pressable
        onPress={() => actions.view(tap)}
        disabled={noId}
        accessibilityRole="button"
        {...hint(t('qrcodes.viewNamed', { title }))}
        style={({ pressed }) => [styles.body, pressed && styles.pressed]}
      >
        <View style={styles.line}>
          <IconChip name="qr_code_2" size={40} background={colors.navy} color={colors.gold} />
          <View style={styles.words}>
            <Text size="title" weight="extrabold">
              {title}
            </Text>
            {category !== '' && (
              <Pill label={category} color={colors.brandInk} background={colors.tintNavy} />
            )}
          </View>
          <View>
            <TonePill
              dot
              tone={isActive ? 'positive' : 'neutral'}
              label={t(isActive ? 'common.active' : 'common.inactive')}
            />
          </View>
        </View>
        {tags.length > 0 && (
          <View style={styles.tags}>
            {tags.map((tag, place) => (
              <Pill key={place} label={tag} color={colors.inkSoft} background={colors.tintNeutral} />
            ))}
          </View>
        )}
        <Facts
          bare
          items={[
            { label: t('qrcodes.metaFields'), value: String(fieldsCount) },
            { label: t('qrcodes.metaScans'), value: grouped(scans) },
            { label: t('qrcodes.metaCreated'), value: longDate(createdAt) },
          ]}
        />
      </Pressable>
      {!noId && (
        <View style={styles.actions}>
          <Pressable
            onPress={() => actions.toggle(tap, !isActive)}
            accessibilityRole="switch"
            accessibilityLabel={`${t('common.active')}: ${title}`}
            aria-checked={isActive}
            style={styles.toggle}
          >
            <SwitchPicture value={isActive} />
            <Text size="small" weight="bold">
              {t('common.active')}
            </Text>
          </Pressable>
          <IconButton
            icon="edit"
            label={t('qrcodes.editQrTap')}
            onPress={() => actions.edit(tap)}
            disabled={!isEditable}
          />
          <IconButton
            icon="delete"
            label={t('qrcodes.deleteQrTap')}
            onPress={() => actions.remove(tap)}
            color={colors.red}
          />
        </View>
      )}
    </Card>
  );
});
TapRow.displayName = 'TapRow';

const styles = themedStyleSheet((palette) => ({
  card: { gap: 10, paddingBottom: 4 },
  body: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 11 },
  words: { flex: 1, gap: 4 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderTopColor: palette.borderSoft,
  },
  toggle: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 9, minHeight: 44 },
  pressed: { opacity: 0.7 },
}));
