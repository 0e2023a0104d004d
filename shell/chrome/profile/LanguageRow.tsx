import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { useLanguageStore } from '@/i18n/languageStore';
import { SUPPORTED_LANGUAGES } from '@/i18n/translator';
import type { Language } from '@/i18n/translator';
import { useTranslation } from '@/i18n/useTranslation';
import { leaveApp } from '@/shell/leaving';
import { colors, themedStyleSheet } from '@/theme';
import { DialogButton } from '@/ui/alerts/DialogButton';
import { chosenState } from '@/ui/base/chosenState';
import { Icon } from '@/ui/base/Icon';
import { Text } from '@/ui/base/Text';
import { InSight } from '@/ui/screen/InSight';

import { SettingsRow } from './SettingsRow';

/** The language in use; below it, once opened, the others, and the question that a change of direction needs. */
export function LanguageRow() {
  const { t } = useTranslation();
  const { language, needsRestart, applyLanguageChange } = useLanguageStore();
  const [open, setOpen] = useState(false);
  const [waiting, setWaiting] = useState<Language>();

  const toggle = () => {
    setOpen(!open);
    setWaiting(undefined);
  };
  const choose = (code: Language) => {
    if (code !== language && needsRestart(code)) return setWaiting(code);
    if (code !== language) void applyLanguageChange(code);
    setOpen(false);
  };
  return (
    <View>
      <SettingsRow
        icon="language"
        label={t('profile.language')}
        expanded={open}
        onPress={toggle}
        end={
          <>
            <Text size="small" weight="semibold" color={colors.muted}>
              {t(`languages.${language}`)}
            </Text>
            <Icon name={open ? 'expand_less' : 'expand_more'} size={20} color={colors.faint} />
          </>
        }
      />
      {open && !waiting && (
        <InSight style={styles.below}>
          {SUPPORTED_LANGUAGES.map((code) => (
            <Choice key={code} code={code} chosen={code === language} onPress={() => choose(code)} />
          ))}
        </InSight>
      )}
      {open && waiting && (
        <RestartQuestion
          onCancel={() => setWaiting(undefined)}
          onRestart={async () => {
            await applyLanguageChange(waiting);
            toggle();
          }}
        />
      )}
    </View>
  );
}

function Choice({ code, chosen, onPress }: { code: Language; chosen: boolean; onPress: () => void }) {
  const { t } = useTranslation();
  const label = t(`languages.${code}`);
  return (
    <Pressable
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={label}
      {...chosenState(chosen)}
      style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
    >
      <Text weight={chosen ? 'extrabold' : 'medium'} color={chosen ? colors.brandInk : colors.ink}>
        {label}
      </Text>
      {chosen && <Icon name="check_circle" size={19} color={colors.brandInk} />}
    </Pressable>
  );
}

function RestartQuestion({ onCancel, onRestart }: { onCancel: () => void; onRestart: () => Promise<void> }) {
  const { t } = useTranslation();
  const [running, setRunning] = useState(false);
  const restart = () =>
    leaveApp(() => {
      setRunning(true);
      void onRestart();
    });
  return (
    <InSight style={styles.question}>
      <Text size="small" color={colors.inkSoft} style={styles.words}>
        {t('common.restartRtlBody')}
      </Text>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <DialogButton look="outlined" label={t('common.cancel')} onPress={onCancel} disabled={running} />
        </View>
        <View style={styles.button}>
          <DialogButton
            label={t(running ? 'common.loading' : 'common.restart')}
            onPress={restart}
            disabled={running}
          />
        </View>
      </View>
    </InSight>
  );
}

const styles = themedStyleSheet((palette) => ({
  below: { paddingStart: 60, paddingEnd: 8, paddingBottom: 8 },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    marginStart: -10,
    paddingHorizontal: 10,
    borderRadius: 11,
  },
  pressed: { backgroundColor: palette.tintNeutral },
  question: { gap: 12, paddingHorizontal: 14, paddingBottom: 14 },
  words: { lineHeight: 18 },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
}));
