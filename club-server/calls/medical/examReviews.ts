import { page } from '../../answers';
import type { Club } from '../../club';
import { pdf } from '../../documents/pdf';
import { number, text } from '../../fields';
import { blank, check, found, needs, refuse, type ClubApp, type ClubContext } from '../../http';
import {
  examinations,
  examSeverities,
  seedExams,
  type ExamDocument,
  type ExamStatus,
} from '../../seed/exams';
import { fullName, seedPeople } from '../../seed/people';
import { groupBy } from '../../seed/records';
import { shown, shownAll, shownOne } from '../../words';

const outcomes: Partial<Record<string, ExamStatus>> = {
  approve: 'approved',
  reject: 'rejected',
  request_reupload: 'reupload_requested',
};

/** What a paper has brought to light. */
export function severityOf(c: ClubContext, paper: ExamDocument | undefined) {
  const severity = examSeverities.get(paper?.severity ?? 0);
  return severity ? { ...severity, name: shown(c, severity.name) } : null;
}

/** What has been filed of the players' examinations, and what people make of it. */
export function examReviewCalls(app: ClubApp, club: Club) {
  const path = '/stakeholders_dashboard/medical-exams/';
  const papers = () => [...club.data(seedExams).values()];
  const nameOf = (player: number) => fullName(found(club.data(seedPeople).get(player), 'player'));

  /** The oldest first. */
  const waiting = (reason?: string) =>
    papers()
      .filter((paper) => paper.status === 'pending_review' && (!reason || paper.reason === reason))
      .sort((a, b) => a.filedAt.localeCompare(b.filedAt));

  const write = (c: ClubContext, paper: ExamDocument) => ({
    id: paper.id,
    original_filename: paper.file,
    examination: shownOne(c, examinations, paper.examination),
    player_name: nameOf(paper.player),
    page_from: paper.pages?.[0] ?? null,
    page_to: paper.pages?.[1] ?? null,
    status: paper.status === 'processing' ? 'processing' : 'processed',
    documentation_status: ['approved', 'verified'].includes(paper.status) ? 'complete' : 'incomplete',
    verification_status: paper.status,
    exam_date: paper.examDate || null,
    doctor_name: paper.doctor,
    ai_status: paper.reason ? 'pending_review' : 'verified',
    ai_confidence: paper.confidence || null,
    review_action: paper.review?.action ?? '',
    reviewed_at: paper.review?.at ?? null,
    reviewed_by_name: paper.review?.by ?? '',
    review_notes: paper.review?.notes ?? '',
    review_required_reason: paper.reason,
    name_match: paper.nameAsWritten ? 'full' : 'none',
    patient_name_as_written: paper.nameAsWritten,
    ...(c.get('may')('Medical Exams View Sensitive') && {
      severity: severityOf(c, paper),
      ai_summary: paper.summary,
    }),
  });

  const mayRead = needs('Medical Exams', 'Medical Exams Review');
  const mayReview = needs('Medical Exams Review');
  const paperOf = (c: ClubContext) => found(club.data(seedExams).get(Number(c.req.param('id'))), 'document');

  app.get(`${path}definitions/`, needs('Medical Exam Report', 'Medical Exams Review'), (c) =>
    c.json(
      shownAll(c, examinations).map((one) => ({
        ...one,
        description: shown(c, one.description),
        category: { name: shown(c, one.category) },
      })),
    ),
  );

  app.get(`${path}review-queue/players/`, mayReview, (c) => {
    const players = [...groupBy(waiting(c.req.query('reason')), ({ player }) => player)];
    return page(c, 'results', players, ([player, own]) => ({
      player_id: player,
      player_name: nameOf(player),
      pending_count: own.length,
      oldest_created_at: own[0]?.filedAt,
      reasons: [...groupBy(own, ({ reason }) => reason)].map(([reason, { length }]) => ({
        reason,
        count: length,
      })),
    }));
  });

  app.get(`${path}review-queue/`, mayReview, (c) => {
    const asked = number(c.req.query('player'));
    const own = waiting(c.req.query('reason')).filter(({ player }) => player === asked);
    return page(c, 'results', own, (paper) => write(c, paper));
  });

  app.get(`${path}reports/:id/`, mayRead, (c) => c.json(write(c, paperOf(c))));

  app.get(`${path}reports/:id/file/`, mayRead, (c) => {
    const paper = paperOf(c);
    if (paper.sent) return new Response(paper.sent);
    const name = examinations.get(paper.examination ?? 0)?.name ?? 'Medical document';
    const file = pdf([name, '', nameOf(paper.player), paper.examDate, '', paper.summary]);
    return new Response(new Uint8Array(file), { headers: { 'Content-Type': 'application/pdf' } });
  });

  app.post(`${path}reports/:id/review/`, mayReview, (c) => {
    const paper = paperOf(c);
    const { action, examination_id, notes } = c.get('body');
    const { review, status } = paper;
    if (review) {
      refuse(409, '', { detail: 'This document has been reviewed.', status, reviewed_at: review.at });
    }
    const outcome = outcomes[text(action)];
    const examination = number(examination_id) ?? paper.examination;
    check({
      action: !outcome && 'This is no decision.',
      notes: outcome !== 'approved' && !text(notes) && blank,
      examination_id:
        outcome === 'approved' && !examinations.has(examination ?? 0) && 'Choose an examination.',
    });
    Object.assign(paper, {
      examination,
      status: outcome,
      review: {
        action: text(action),
        at: club.now().toISOString(),
        by: fullName(c.get('me')),
        notes: text(notes),
      },
    });
    return c.json(write(c, paper));
  });

  const writeAgreement = (reviewed: ExamDocument[]) => {
    const by = (action: string) => reviewed.filter(({ review }) => review?.action === action).length;
    const refusedAnyway = reviewed.filter(({ reason, status }) => !reason && status !== 'approved');
    const falseAlarms = reviewed.filter(({ reason, status }) => reason && status === 'approved');
    const comparable = reviewed.filter(({ severity, readSeverity }) => severity && readSeverity);
    const agreed = comparable.filter(({ severity, readSeverity }) => severity === readSeverity).length;
    return {
      reviewed_count: reviewed.length,
      approved: by('approve'),
      rejected: by('reject'),
      reupload_requested: by('request_reupload'),
      ai_verified_then_refused: refusedAnyway.length,
      ai_flagged_then_approved: falseAlarms.length,
      severity_agreed: agreed,
      severity_overridden: comparable.length - agreed,
      severity_comparable_count: comparable.length,
      severity_agreement_rate: comparable.length ? agreed / comparable.length : null,
      approval_rate: reviewed.length ? by('approve') / reviewed.length : null,
    };
  };

  app.get(`${path}ai-agreement/`, mayReview, (c) => {
    const reviewed = papers().filter(({ review }) => review);
    return c.json({
      totals: writeAgreement(reviewed),
      by_examination: shownAll(c, examinations).map(({ id, name }) => ({
        examination_id: id,
        examination_name: name,
        ...writeAgreement(reviewed.filter(({ examination }) => examination === id)),
      })),
    });
  });
}
