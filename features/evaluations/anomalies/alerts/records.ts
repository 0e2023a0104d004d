import { asRecord, pickId, pickNumber, pickNumberOrNull, pickString, unwrap } from '@/core/server/readers';
import type { PageResult } from '@/data/shared/pages';
import { oneOf } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';

import { ALERT_STATUSES, RULE_CATEGORIES, SEVERITIES } from '../values';
import type { AlertStatus, RuleCategory, Severity } from '../values';

/** What a rule has found about a coach. */
export interface AnomalyAlert extends RowId {
  coach: { id: string; name: string; avatarUrl: string | null };
  status: AlertStatus;
  severity: Severity;
  nameEn: string;
  nameAr: string;
  summary: string;
  createdAt: string;
}

export interface AnomalyAlertDetail extends AnomalyAlert {
  /** What the detector measured, by the server's names. */
  evidence: Record<string, string>;
  periodStart: string;
  periodEnd: string;
  resolvedAt: string | null;
}

export interface AlertStats extends Record<Severity, number> {
  total: number;
}

export interface AlertPage extends PageResult<AnomalyAlert> {
  /** Of the whole club, whatever is filtered. */
  stats: AlertStats;
}

/** The alerts of a year or a month, counted. */
export interface AnomalyDashboard {
  year: number;
  month: number | null;
  bySeverity: Record<Severity, number>;
  byCategory: Record<RuleCategory, number>;
  coachesWithOpenAlerts: FlaggedCoach[];
}

export interface FlaggedCoach {
  coachId: string;
  name: string;
  openAlerts: number;
}

export function toAlertRow(row: unknown, position: number): AnomalyAlert {
  const coach = asRecord(row)?.coach;
  return {
    ...rowId(row, ['id'], position),
    coach: {
      id: pickId(coach, ['id'], ''),
      name: pickString(coach, ['name']),
      avatarUrl: pickString(coach, ['avatar_url']) || null,
    },
    status: oneOf(ALERT_STATUSES, row, 'status', 'open'),
    severity: oneOf(SEVERITIES, row, 'severity', 'low'),
    nameEn: pickString(row, ['rule_name_en']),
    nameAr: pickString(row, ['rule_name_ar']),
    summary: pickString(row, ['summary']),
    createdAt: pickString(row, ['created_at']),
  };
}

export function toAlertDetail(answer: unknown): AnomalyAlertDetail {
  const row = unwrap(answer);
  return {
    ...toAlertRow(row, 0),
    evidence: toEvidence(asRecord(row)?.evidence),
    periodStart: pickString(row, ['period_start']),
    periodEnd: pickString(row, ['period_end']),
    resolvedAt: pickString(row, ['resolved_at']) || null,
  };
}

export const toEvidence = (value: unknown): Record<string, string> =>
  Object.fromEntries(
    Object.entries(asRecord(value) ?? {})
      .filter(([, said]) => said !== null && said !== undefined)
      .map(([name, said]) => [name, asRecord(said) ? JSON.stringify(said) : String(said)]),
  );

export function toStats(answer: unknown): AlertStats {
  const stats = asRecord(asRecord(unwrap(answer))?.stats);
  return {
    total: pickNumber(stats, ['total_alerts']),
    high: pickNumber(stats, ['total_high_alerts']),
    medium: pickNumber(stats, ['total_medium_alerts']),
    low: pickNumber(stats, ['total_low_alerts']),
  };
}

export function toDashboard(answer: unknown, year: number): AnomalyDashboard {
  const record = asRecord(unwrap(answer));
  const flagged = record?.coaches_with_open_alerts;
  return {
    year: pickNumber(record, ['year'], year),
    month: pickNumberOrNull(record, ['month']),
    bySeverity: countsIn(record?.alerts_by_severity, SEVERITIES),
    byCategory: countsIn(record?.alerts_by_category, RULE_CATEGORIES),
    coachesWithOpenAlerts: (flagged instanceof Array ? flagged : []).map((coach: unknown, position) => ({
      coachId: pickId(coach, ['coach_id'], String(position)),
      name: pickString(coach, ['coach_name']),
      openAlerts: pickNumber(coach, ['open_alerts_count']),
    })),
  };
}

const countsIn = <Name extends string>(counts: unknown, names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, pickNumber(asRecord(counts), [name])])) as Record<
    Name,
    number
  >;
