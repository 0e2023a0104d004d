import { idsOf } from '@/data/shared/options';
import type { NamedOption } from '@/data/shared/options';

import type { PlanWish } from '../inputs';
import type { AiPlanContent } from '../records/requests';
import type { CoachAndTeamFields } from './CoachAndTeam';

/** What a plan is to be generated from. Numbers are texts while they are typed. */
export interface WishFields extends CoachAndTeamFields {
  /** Empty until one is chosen; the stored one holds until then. */
  planTypeId: string;
  storedType?: string;
  /** Also stored ones. */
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
  planTypeId: '',
  storedType: content.planType?.name,
  focusAreas: content.focusAreas.map(({ name }) => ({ id: name, name })),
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

/** A stored type or area is known by its name alone, and may be offered no more. */
const offeredAs = (offered: readonly NamedOption[], id: string, name?: string) =>
  offered.find((one) => one.id === id) ?? offered.find((one) => one.name === name);

export const typeIn = ({ planTypeId, storedType }: WishFields, offered: readonly NamedOption[]) =>
  offeredAs(offered, planTypeId, storedType);

export const areasIn = ({ focusAreas }: WishFields, offered: readonly NamedOption[]) =>
  focusAreas.map((area) => offeredAs(offered, area.id, area.name) ?? area);

/** Null until everything is there that a plan needs. */
export function toWish(fields: WishFields, { planTypes, focusAreas }: Catalogue): PlanWish | null {
  const planType = typeIn(fields, planTypes);
  const chosen = idsOf(areasIn(fields, focusAreas));
  const areas = focusAreas.filter(({ id }) => chosen.includes(id));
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
