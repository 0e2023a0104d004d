import { memo } from 'react';
import { Pressable, View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import {
  Card,
  hint,
  MetaLine,
  PersonIdentity,
  PrimaryAction,
  statusTone,
  Text,
  TonePill,
} from '@/shell/uiKit';
import { useRoleName } from '@/shell/useRoleName';
import { themedStyleSheet } from '@/theme';

import { useStatusName } from '../parts/useStatusName';
import type { TeamRequest } from '../records/request';
import type { Decision } from './RequestReviewModal';

interface Props {
  request: TeamRequest;
  actions: {
    view: (request: TeamRequest) => void;
    decide: (request: TeamRequest, status: Decision['status']) => void;
  };
}

export const RequestRow = memo(({ request, actions }: Props) => {
  const { t } = useTranslation();
  const { id, title, requester, date, noId } = request;
  const role = useRoleName(request.role);
  const status = useStatusName(request.status);
  return (
    <Card padding={13} style={styles.card}>
      <Pressable
        onPress={() => actions.view(request)}
        accessibilityRole="button"
        {...hint(t('workflows.viewRequestNamed', { title }))}
        style={({ pressed }) => [styles.body, pressed && styles.pressed]}
      >
        <View style={styles.line}>
          <PersonIdentity name={requester || '—'} meta={role} />
          <View>
            <TonePill tone={statusTone(request.status)} label={status.toUpperCase()} />
          </View>
        </View>
        <Text size="title" weight="extrabold">
          {title}
        </Text>
        <View style={styles.facts}>
          {!noId && <MetaLine icon="tag" text={id} />}
          {date !== '' && <MetaLine icon="calendar_today" text={longDate(date)} />}
        </View>
      </Pressable>
      {!noId && (
        <View style={styles.line}>
          <PrimaryAction
            shares
            icon="check"
            label={t('workflows.approve')}
            onPress={() => actions.decide(request, 'Approved')}
          />
          <PrimaryAction
            shares
            tone="ghost"
            icon="close"
            label={t('workflows.reject')}
            onPress={() => actions.decide(request, 'Rejected')}
          />
        </View>
      )}
    </Card>
  );
});
RequestRow.displayName = 'RequestRow';

const styles = themedStyleSheet(() => ({
  card: { gap: 10 },
  body: { gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 6 },
  pressed: { opacity: 0.7 },
}));
