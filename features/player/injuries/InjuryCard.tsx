import { View } from 'react-native';

import { injuryStatusName, severityName, severityTone } from '@/features/medical/shared/injuryTones';
import { inOneLine } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { Card, Text, TonePill } from '@/shell/uiKit';
import { themedStyleSheet } from '@/theme';

import { FactRows } from '../parts/FactRows';
import { LinkChip } from '../parts/LinkChip';
import { statusTone } from '../parts/statusTone';
import type { PlayerInjury } from './records';

export function InjuryCard({ injury }: { injury: PlayerInjury }) {
  const { t } = useTranslation();
  const { kind, severity, status, files } = injury;
  return (
    <Card style={styles.card}>
      <Text accessibilityRole="header" weight="extrabold">
        {inOneLine(kind) || t('player.injuries.injury')}
      </Text>
      <View style={styles.pills}>
        {severity !== '' && (
          <TonePill icon="warning" tone={severityTone(severity)} label={severityName(severity, t)} />
        )}
        {status !== '' && <TonePill tone={statusTone(status)} label={injuryStatusName(status, t)} />}
      </View>
      <View>
        <FactRows
          rows={[
            { label: t('player.injuries.injuryDate'), value: longDate(injury.injuryDate) || '—' },
            { label: t('player.injuries.recoveryDate'), value: longDate(injury.recoveryDate) || '—' },
            { label: t('player.injuries.treatment'), value: injury.treatment },
            { label: t('player.injuries.special'), value: injury.special },
            { label: t('player.injuries.description'), value: injury.description },
            { label: t('player.injuries.notes'), value: injury.notes },
          ]}
        />
      </View>
      {files.length > 0 && (
        <View style={[styles.pills, styles.files]}>
          {files.map(({ number, name, url }) => (
            <LinkChip
              key={number}
              icon="attach_file"
              label={name || t('player.injuries.file', { number })}
              url={url}
            />
          ))}
        </View>
      )}
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  card: { gap: 9 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 7 },
  // Their room to touch is no room around them.
  files: { marginVertical: -9 },
}));
