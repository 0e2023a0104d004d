import { asRecord, pickArray, pickId, pickString, unwrap } from '@/core/server/readers';
import type { JsonRecord } from '@/core/server/readers';
import { firstGiven } from '@/data/shared/rows';
import type { IconName } from '@/shell/uiKit';

/** The ways on which the club can tell its people something, as far as the app shows them. */
const CHANNELS = [
  { key: 'email_notifications', icon: 'mail' },
  { key: 'push_notifications', icon: 'notifications' },
  { key: 'sms_notifications', icon: 'sms' },
  { key: 'daily_digest', icon: 'summarize' },
] as const satisfies { key: string; icon: IconName }[];

export type NotificationChannel = (typeof CHANNELS)[number] & { enabled: boolean };

interface RoleOption {
  key: string;
  label: string;
  enabled: boolean;
}

/** Something that the club tells, and the roles that hear of it. */
export interface NotificationGroup {
  id: number;
  key: string;
  title: string;
  description: string;
  category: string;
  roles: RoleOption[];
}

export interface NotificationMetadata {
  channels: NotificationChannel[];
  groups: NotificationGroup[];
  /** All general settings as the server keeps them: they go back to it whole. */
  general: JsonRecord;
}

export function toNotificationMetadata(answer: unknown): NotificationMetadata {
  const metadata = asRecord(unwrap(answer));
  // The first is how the server spells it.
  const general =
    asRecord(firstGiven(metadata, ['general_notifictation_settings', 'general_notification_settings'])) ?? {};
  const roles = pickArray(metadata?.roles, [])
    .map((role) => ({ id: numberOf(asRecord(role)?.id), label: pickString(role, NAME_KEYS) }))
    .filter(({ id, label }) => !Number.isNaN(id) && label !== '');
  return {
    channels: CHANNELS.filter(({ key }) => key in general).map((channel) => ({
      ...channel,
      enabled: isOn(general[channel.key]),
    })),
    groups: pickArray(metadata, ['role_based_notification', 'role_based_notifications']).map((group) => {
      const allowed = pickArray(group, ['allowed_personas', 'personas', 'roles']).map(allowedRole);
      return {
        id: numberOf(asRecord(group)?.id),
        key: pickId(group, ['id', 'name'], ''),
        title: pickString(group, ['name', 'title', 'label']),
        description: pickString(group, ['description', 'desc']),
        category: pickString(group, ['type', 'category', 'group']),
        roles: roles.map(({ id, label }) => ({ key: String(id), label, enabled: allowed.includes(id) })),
      };
    }),
    general,
  };
}

const NAME_KEYS = ['type_name', 'name', 'title'];

const numberOf = (value: unknown): number =>
  typeof value === 'number' || (typeof value === 'string' && value.trim() !== '') ? Number(value) : NaN;

const isOn = (value: unknown): boolean =>
  value === true || value === 'true' || value === '1' || (typeof value === 'number' && value !== 0);

function allowedRole(entry: unknown): number {
  const role = asRecord(entry);
  if (!role) return numberOf(entry);
  const inner = asRecord(role.role) ?? asRecord(role.persona);
  return numberOf(firstGiven(role, ['id', 'role_id', 'persona_id']) ?? inner?.id);
}

/** What the user has switched: on or off, by channel or by group and role. */
export type Switched = Readonly<Record<string, boolean>>;

export const roleSwitch = (group: NotificationGroup, role: RoleOption) => `${group.key}/${role.key}`;

export const switchesOf = (
  channels: readonly NotificationChannel[],
  groups: readonly NotificationGroup[],
): Switched =>
  Object.fromEntries([
    ...channels.map(({ key, enabled }) => [key, enabled]),
    ...groups.flatMap((group) => group.roles.map((role) => [roleSwitch(group, role), role.enabled])),
  ]);

/** The settings as they are with what the user has switched. */
export function withSwitched(metadata: NotificationMetadata, switched: Switched): NotificationMetadata {
  const channels = metadata.channels.map((channel) => ({
    ...channel,
    enabled: switched[channel.key] ?? channel.enabled,
  }));
  return {
    channels,
    groups: metadata.groups.map((group) => ({
      ...group,
      roles: group.roles.map((role) => ({
        ...role,
        enabled: switched[roleSwitch(group, role)] ?? role.enabled,
      })),
    })),
    general: {
      ...metadata.general,
      ...Object.fromEntries(channels.map(({ key, enabled }) => [key, enabled])),
    },
  };
}
