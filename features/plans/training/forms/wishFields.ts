import type { NamedOption } from '@/data/shared/options';

import type { PlanWish } from '../inputs';
import type { AiPlanContent } from '../records/requests';
import type { CoachAndTeamFields } from './CoachAndTeam';

/** What a plan is to be generated from. Numbers are texts while they are typed. */
export interface WishFields extends CoachAndTeamFields {
  planTypeId: string;
  /** The stored type, which the club may have given up since. */
  storedType?: string;
  /** Also stored ones that the club has given up since. */
  focusAreas: readonly NamedOption[];
  weeks: string;
  sessionsPerWeek: string;
  sessionMinutes: string;
  notes: string;
  recovery: 'yes' | 'no';
}

export const NEW_WISH: WishFields = {
  coach: null,
  team: null,
  planTypeId: '',
  focusAreas: [],
  weeks: '1',
  sessionsPerWeek: '3',
  sessionMinutes: '60',
  notes: '',
  recovery: 'yes',
};

export const wishOf = (content: AiPlanContent): WishFields => ({
  coach: null,
  team: content.teamId ? { id: content.teamId, name: content.teamName } : null,
  planTypeId: content.planType?.id ?? '',
  storedType: content.planType?.name,
  focusAreas: content.focusAreas,
  weeks: String(content.durationWeeks),
  sessionsPerWeek: String(content.durationDays),
  sessionMinutes: String(content.sessionDurationMinutes),
  notes: content.customNotes,
  recovery: content.includeRecoverySessions ? 'yes' : 'no',
});

/** What the club offers at present. */
export interface Catalogue {
  planTypes: readonly NamedOption[];
  focusAreas: readonly NamedOption[];
}

/** Null until everything is there that a plan needs. */
export function toWish(fields: WishFields, { planTypes, focusAreas }: Catalogue): PlanWish | null {
  const planType = planTypes.find(({ id }) => id === fields.planTypeId);
  const areas = focusAreas.filter(({ id }) => fields.focusAreas.some((chosen) => chosen.id === id));
  const amounts = {
    weeks: Number(fields.weeks),
    sessionsPerWeek: Number(fields.sessionsPerWeek),
    sessionMinutes: Number(fields.sessionMinutes),
  };
  if (!fields.team || !planType || areas.length === 0) return null;
  if (!Object.values(amounts).every((amount) => amount > 0)) return null;
  return {
    teamId: fields.team.id,
    planType,
    focusAreas: areas,
    ...amounts,
    notes: fields.notes.trim(),
    withRecovery: fields.recovery === 'yes',
  };
}
