import { pickString } from '@/core/server/readers';

export const PERSONAS = [
  'admin',
  'coach',
  'supervisor',
  'parent',
  'player',
  'moderator',
  'physiotherapist',
] as const;

export type Persona = (typeof PERSONAS)[number];

export const DEFAULT_PERSONA: Persona = 'admin';

/** The signed-in user's profile, or nobody's. */
export type MaybeUser = Record<string, unknown> | null | undefined;

export function personaFromLayout(layout: string): Persona | null {
  const name = layout.trim().toLowerCase();
  return PERSONAS.find((persona) => persona === name) ?? null;
}

/** Chooses the home dashboard and grants nothing. */
export function resolvePersona(user: MaybeUser): Persona {
  return personaFromLayout(pickString(user, ['layout'])) ?? DEFAULT_PERSONA;
}

/** The permission names that the server grants the user, trimmed and in small letters. */
export function allowedFeatures(user: MaybeUser): string[] {
  const names = user?.allowed_features;
  if (!Array.isArray(names)) return [];
  return names.map((name) => String(name).trim().toLowerCase()).filter(Boolean);
}

/** Whether this one permission is granted; screens ask `canAccessFeature`. */
export function hasFeature(user: MaybeUser, permission: string): boolean {
  return allowedFeatures(user).includes(permission.trim().toLowerCase());
}
