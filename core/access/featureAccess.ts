import { ALWAYS_ALLOWED, FEATURE_ALIASES, SETTINGS_TAB_KEYS } from '@/core/access/featureKeys';
import type { FeatureKey } from '@/core/access/featureKeys';
import { allowedFeatures } from '@/core/access/personas';
import type { MaybeUser } from '@/core/access/personas';

const open: ReadonlySet<string> = new Set(ALWAYS_ALLOWED);
const aliases: ReadonlyMap<string, readonly string[]> = new Map(Object.entries(FEATURE_ALIASES));

/** Whether a tab, screen, section or action is open to the user. A key without an entry is a permission's own name. */
export function canAccessFeature(user: MaybeUser, key: FeatureKey): boolean {
  if (open.has(key)) return true;
  const granted = allowedFeatures(user);
  return (aliases.get(key) ?? [key]).some((name) => granted.includes(name.toLowerCase()));
}

/** The settings screen itself is always open; this asks whether one of its tabs is. */
export function canAccessAnySettingsTab(user: MaybeUser): boolean {
  return SETTINGS_TAB_KEYS.some((tab) => canAccessFeature(user, `settings.${tab}`));
}
