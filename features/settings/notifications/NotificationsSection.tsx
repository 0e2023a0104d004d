import { View } from 'react-native';

import { useTranslation } from '@/i18n/useTranslation';
import {
  Alert,
  apiErrorText,
  Card,
  EmptyState,
  Eyebrow,
  FormCheckbox,
  Pill,
  PrimaryAction,
  QueryBoundary,
  Screen,
  SectionIntro,
  tellFailure,
  Text,
  useIsNarrow,
} from '@/shell/uiKit';
import { roleName } from '@/shell/useRoleName';
import { colors, themedStyleSheet } from '@/theme';

import { useDraft } from '../useDraft';
import { ChannelRow } from './ChannelRow';
import { useNotificationMetadata, useSaveNotificationSettings } from './hooks';
import { roleSwitch, switchesOf } from './records';
import type { NotificationGroup, Switched } from './records';

export function NotificationsSection() {
  const { t } = useTranslation();
  const metadata = useNotificationMetadata();
  const { channels = [], groups = [] } = metadata.data ?? {};
  const saving = useSaveNotificationSettings();
  const { draft, values, change, drop } = useDraft<Switched>(switchesOf(channels, groups), saving);
  const save = () =>
    saving.mutateAsync(draft as Switched).then(
      () => {
        drop(draft);
        Alert.alert(t('settings.savedTitle'), t('settings.notifSettingsUpdated'));
      },
      (failure) => tellFailure(t('errors.saveFailedTitle'), failure, apiErrorText),
    );
  return (
    <Screen>
      <SectionIntro
        icon="notifications"
        title={t('settings.notifs.heading')}
        subtitle={t('settings.notifs.subtitle')}
      />
      <QueryBoundary
        query={metadata}
        loadingLabel={t('common.loading')}
        empty={
          channels.length + groups.length === 0 && (
            <EmptyState icon="notifications" title={t('settings.notifs.none')} />
          )
        }
      >
        {channels.length > 0 && (
          <Card padding={0}>
            {channels.map(({ key, icon }, index) => (
              <ChannelRow
                key={key}
                icon={icon}
                title={t(`settings.channels.${key}.title`)}
                description={t(`settings.channels.${key}.description`)}
                on={values[key] === true}
                onChange={(on) => change({ [key]: on })}
                ruled={index > 0}
              />
            ))}
          </Card>
        )}
        {groups.length > 0 && (
          <View style={styles.head}>
            <Eyebrow label={t('settings.notifs.roleBased')} />
            <Text size="small" color={colors.muted}>
              {t('settings.notifs.roleBasedHint')}
            </Text>
          </View>
        )}
        {groups.map((group) => (
          <GroupCard key={group.key} group={group} values={values} onChange={change} />
        ))}
        <PrimaryAction
          icon="save"
          label={t('common.save')}
          accessibilityLabel={t('settings.a11y.saveNotifs')}
          onPress={() => void save()}
          busy={saving.isPending}
        />
      </QueryBoundary>
    </Screen>
  );
}

interface GroupProps {
  group: NotificationGroup;
  values: Switched;
  onChange: (changes: Switched) => void;
}

function GroupCard({ group, values, onChange }: GroupProps) {
  const { t } = useTranslation();
  const isNarrow = useIsNarrow();
  const isOn = (role: NotificationGroup['roles'][number]) => values[roleSwitch(group, role)] === true;
  return (
    <Card about={group.title} lifted style={styles.group}>
      <View style={styles.title}>
        <Text weight="extrabold" accessibilityRole="header" style={styles.words}>
          {group.title}
        </Text>
        {group.category !== '' && (
          <Pill label={group.category} color={colors.brandInk} background={colors.tintNavy} />
        )}
      </View>
      {group.description !== '' && (
        <Text size="small" color={colors.muted}>
          {group.description}
        </Text>
      )}
      <View style={styles.roles}>
        {group.roles.map((role) => (
          <View key={role.key} style={[styles.role, isNarrow && styles.alone]}>
            <FormCheckbox
              label={roleName(role.label, t)}
              value={isOn(role)}
              onValueChange={(on) => onChange({ [roleSwitch(group, role)]: on })}
            />
          </View>
        ))}
      </View>
      <Text size="caption" weight="bold" color={colors.muted} style={styles.count}>
        {t('settings.notifs.rolesSelected', { count: group.roles.filter(isOn).length })}
      </Text>
    </Card>
  );
}

const styles = themedStyleSheet(() => ({
  head: { gap: 4, marginTop: 6 },
  group: { gap: 6 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  words: { flexShrink: 1 },
  // Each box brings a margin of its own.
  roles: { flexDirection: 'row', flexWrap: 'wrap', marginTop: -12 },
  role: { width: '50%', paddingEnd: 8, marginBottom: -12 },
  alone: { width: '100%' },
  count: { marginTop: 12 },
}));
