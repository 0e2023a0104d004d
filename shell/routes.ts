import { canAccessFeature } from '@/core/access/featureAccess';
import type { FeatureKey } from '@/core/access/featureKeys';
import { APP_PERMISSION } from '@/core/access/permissions';
import { hasFeature } from '@/core/access/personas';
import type { SessionUser } from '@/core/session/authStore';
import { readUserId } from '@/core/session/identity';
import type { TextKey } from '@/i18n/translator';
import type { IconName } from '@/ui/base/Icon';

import { day, hour, id, oneOf, postId, words } from './routeForms';
import type { Form } from './routeForms';

/** What an address says, before it is known to fit. */
export type Given = Readonly<{ id?: unknown }>;

export type Right =
  | 'public'
  | 'visitors'
  | 'everybody signed in'
  | FeatureKey
  | readonly FeatureKey[]
  | ((user: SessionUser | null, params: Given) => boolean);

/** Stands in place of a screen. */
interface Notice {
  icon?: IconName;
  title: TextKey;
  hint: TextKey;
}

export interface RouteConfig {
  /** Names the screen in the browser, and where it stays closed. */
  title: TextKey;
  /** Who may open it. Of several features one is enough. */
  right: Right;
  /** Who finds it in menus, where those are fewer. */
  menu?: Right;
  /**
   * Its tabs, which `tab` chooses from, each with its own right; of several features one is enough. Who may see one
   * may open the screen.
   */
  sections?: Readonly<Record<string, Right>>;
  /**
   * It has more to show than its sections, and draws `NoAccess` itself where they would be. "by address": to everybody
   * signed in who knows the way, while menus lead there only who finds a section.
   */
  opensWithoutSections?: true | 'by address';
  /** What those hear who may see nothing here, where there is more to say than that. */
  noAccess?: Notice;
  /** What it says in place of a record when its address names none, where there is more to say than that. */
  noRecord?: Notice;
  /** What its address may say. A screen with an `id` shows that record, and has no address without it. */
  params?: Readonly<Record<string, Form>>;
}

/** One permission opens all that has to do with workflows, others a part of it. */
function forWorkflows(...parts: string[]): Right {
  return (user) => [APP_PERMISSION.WORKFLOWS, ...parts].some((permission) => hasFeature(user, permission));
}

/** Screens with the tab bar, as in `app/(tabs)/`. */
const WITH_TABS = {
  '/': { title: 'nav.dashboard', right: 'index' },
  '/more': { title: 'more.title', right: 'more' },
  '/sports': {
    title: 'sports.title',
    right: 'sports',
    sections: { overview: 'sports.overview', teams: 'sports.teams', kpis: 'sports.kpis' },
    opensWithoutSections: true,
    noAccess: {
      icon: 'fitness_center',
      title: 'sports.noAccessTitle',
      hint: 'sports.noAccessHint',
    },
  },
  '/athletes': {
    title: 'athletes.pageTitle',
    right: 'athletes',
    sections: { players: 'athletes.players', athletes: 'athletes.roster' },
  },
  '/members': {
    title: 'members.pageTitle',
    right: 'members',
    sections: {
      system: 'members.users',
      board: 'members.boardDirectors',
      club: 'members.clubMembers',
    },
    noAccess: { icon: 'groups', title: 'members.noAccessTitle', hint: 'members.noAccessHint' },
    params: { role: words },
  },
  '/attendance': {
    title: 'attendanceTabs.title',
    right: 'attendance',
    sections: {
      report: 'attendance.report',
      calendar: 'attendance.calendar',
      sheet: 'attendance.sheet',
    },
    params: { date: day, team_id: id, session_id: id },
  },
  '/matches': {
    title: 'matches.title',
    right: 'matches',
    sections: { list: 'matches.list', calendar: 'matches.calendar', rivals: 'rivals' },
    opensWithoutSections: 'by address',
    noAccess: { icon: 'scoreboard', title: 'matches.noAccessTitle', hint: 'matches.noAccessHint' },
  },
  '/reservations': {
    title: 'reservations.title',
    right: 'everybody signed in',
    menu: [
      'reservations',
      'reservations.addReservation',
      'reservations.deleteReservation',
      'reservations.addCourt',
      'reservations.editCourt',
      'reservations.deleteCourt',
    ],
    sections: { reserve: 'everybody signed in', admin: 'everybody signed in' },
  },
  '/medical': {
    title: 'medical.pageTitle',
    right: 'medical',
    // Players look up their own medication, and nothing else here is for them.
    menu: ['medical', 'medical.myMedication'],
    sections: {
      overview: ['medical.injuries', 'medical.injuriesReport'],
      follow: 'medical.injuriesFollowUp',
      medication: 'medical.medication',
      reports: 'medical.examReport',
      myMedication: 'medical.myMedication',
    },
    noAccess: { icon: 'medical_services', title: 'medical.noAccessTitle', hint: 'medical.noAccessHint' },
  },
  '/medical-exam-review': {
    title: 'medical.examReport.review.pageTitle',
    right: 'medical.examReport.review',
    noAccess: { title: 'medical.noAccessTitle', hint: 'medical.examReport.review.noAccessHint' },
    params: { report: id },
  },
  '/planner': { title: 'planner.title', right: 'planner' },
  '/contracts': { title: 'contracts.title', right: 'contracts' },
  '/events': { title: 'events.title', right: 'events' },
  '/schedule': { title: 'schedule.title', right: 'everybody signed in' },
  '/aiplans': {
    title: 'aiPlans.title',
    right: 'aiplans',
    sections: { nutrition: 'aiplans.nutrition', development: 'aiplans.development' },
    noAccess: { icon: 'lock', title: 'aiPlans.noAccessTitle', hint: 'aiPlans.noAccessHint' },
  },
  '/team-detail': {
    title: 'sports.teams',
    right: 'everybody signed in',
    params: {
      id,
      name: words,
      tab: oneOf('roster', 'athletes', 'attendance', 'calendar', 'evaluation'),
      date: day,
      // Some teams train twice a day.
      time: hour,
    },
  },
  '/rewards': {
    title: 'rewards.title',
    right: 'rewards',
    sections: {
      players: 'rewards.leaderboard.players',
      teams: 'rewards.leaderboard.teams',
      sports: 'rewards.leaderboard.sports',
      coaches: 'rewards.leaderboard.coaches',
      statistics: 'rewards.leaderboard.statistics',
      config: 'rewards.leaderboard.configuration',
    },
    opensWithoutSections: true,
  },
  '/account': { title: 'account.title', right: 'everybody signed in' },
  '/settings': {
    title: 'settings.title',
    right: 'everybody signed in',
    sections: {
      account: 'everybody signed in',
      general: 'settings.general',
      branches: 'settings.branches',
      roles: 'settings.roles',
      notifs: 'settings.notifs',
    },
  },
  '/news': { title: 'news.clubNews', right: 'news' },
  '/chat': { title: 'nav.chat', right: 'everybody signed in' },
  '/workflows': {
    title: 'workflows.title',
    right: forWorkflows(),
    menu: forWorkflows(
      APP_PERMISSION.WORKFLOWS_REPORT,
      APP_PERMISSION.ADD_WORKFLOW_REQUEST,
      APP_PERMISSION.WORKFLOWS_REVIEW_REQUESTS,
      APP_PERMISSION.BUILDER,
    ),
    sections: {
      overview: forWorkflows(APP_PERMISSION.WORKFLOWS_REPORT),
      request: forWorkflows(APP_PERMISSION.ADD_WORKFLOW_REQUEST),
      review: forWorkflows(APP_PERMISSION.WORKFLOWS_REVIEW_REQUESTS),
      builder: forWorkflows(APP_PERMISSION.BUILDER),
    },
  },
  '/qrcodes': { title: 'qrcodes.title', right: 'qrcodes' },
  '/academy': { title: 'academy.heading', right: 'everybody signed in' },
  '/orderfood': { title: 'nav.orderFood', right: 'everybody signed in' },
  '/wallet': { title: 'nav.wallet', right: 'everybody signed in' },
} satisfies Record<string, RouteConfig>;

/** Screens that cover the tab bar. */
const ABOVE_TABS = {
  '/logs': {
    title: 'logs.title',
    right: 'logs',
    sections: { activity: 'logs', security: 'logs.security' },
    noAccess: { icon: 'lock', title: 'logs.noAccessTitle', hint: 'logs.noAccessHint' },
  },
  '/player-detail': {
    title: 'athletes.profileTitle',
    right: 'everybody signed in',
    noRecord: { title: 'athletes.profileLoadError', hint: 'athletes.profileUnavailable' },
    params: {
      id,
      tab: oneOf(
        'profile',
        'performance',
        'kpis',
        'attendance',
        'nutrition',
        'development',
        'documents',
        'sponsors',
        'health',
        'injuries',
        'medications',
        'location',
        'supporting',
        'login',
        'certificates',
        'achievements',
        'calendar',
      ),
    },
  },
  '/club-member-detail': {
    title: 'members.clubMemberProfile',
    right: 'members.clubMembers',
    params: { id },
  },
  '/system-user-detail': {
    title: 'members.systemUserProfile',
    // Everybody may see their own.
    right: (user, { id: shown }) =>
      canAccessFeature(user, 'members.viewUserProfile') || String(shown) === String(readUserId(user)),
    noRecord: { title: 'members.profileLoadError', hint: 'members.userNotFound' },
    params: { id },
  },
  '/championships': { title: 'competitions.title', right: 'championships' },
  '/championship-detail': {
    title: 'competitions.title',
    right: 'championships',
    params: { id, source: oneOf('team', 'event') },
  },
  '/trophy-trail': { title: 'trophyTrail.title', right: 'trophytrail' },
  '/training-planner': {
    title: 'trainingPlanner.title',
    right: 'trainingplanner',
    sections: {
      dashboard: 'trainingplanner.dashboard',
      requests: 'trainingplanner.requests',
      plans: 'trainingplanner.plans',
    },
    opensWithoutSections: 'by address',
    noAccess: { title: 'trainingPlanner.noAccessTitle', hint: 'trainingPlanner.noAccessHint' },
  },
  '/facilities': { title: 'facilities.title', right: 'facilities' },
  '/discover': { title: 'discover.title', right: 'public' },
  '/discover-news': { title: 'discover.clubNews', right: 'public', params: { id: postId } },
  '/discover-area': { title: 'discover.clubArea', right: 'public', params: { id } },
  '/landing': { title: 'auth.landing.clubName', right: 'visitors' },
  '/login': { title: 'auth.signIn', right: 'visitors', params: { mobile: words } },
  '/activate': { title: 'auth.signUp', right: 'visitors', params: { mobile: words } },
  '/forgot-password': { title: 'auth.forgotShort', right: 'visitors' },
  '/coach-evaluations': {
    title: 'coachEvaluations.title',
    right: 'coachevaluations',
    sections: {
      coaches: 'coachevaluations.coaches',
      evaluations: 'coachevaluations.evaluations',
      analytics: 'coachevaluations.analytics',
      // The section alone opens nothing: it needs one of its own parts.
      anomalies: (user) =>
        canAccessFeature(user, 'coachevaluations.anomalies') &&
        ANOMALY_PARTS.some((part) => canAccessFeature(user, part)),
    },
    opensWithoutSections: 'by address',
    noAccess: {
      icon: 'lock',
      title: 'coachEvaluations.noAccessTitle',
      hint: 'coachEvaluations.noAccessHint',
    },
  },
} satisfies Record<string, RouteConfig>;

/** The club's front office: one desk for each task. */
const CRM = {
  '/crm': { title: 'crm.title', right: 'crm' },
  '/crm-members': { title: 'crm.modules.crm-members.title', right: 'crm-members' },
  '/crm-support': { title: 'crm.modules.crm-support.title', right: 'crm-support' },
  '/crm-events': { title: 'crm.modules.crm-events.title', right: 'crm-events' },
  '/crm-facilities': { title: 'crm.modules.crm-facilities.title', right: 'crm-facilities' },
  '/crm-volunteers': { title: 'crm.modules.crm-volunteers.title', right: 'crm-volunteers' },
  '/crm-campaigns': { title: 'crm.modules.crm-campaigns.title', right: 'crm-campaigns' },
} satisfies Record<string, RouteConfig>;

const noStreaks = {
  icon: 'lock',
  title: 'streaks.gate.title',
  hint: 'streaks.gate.reasons.NOT_GRANTED',
} as const;

/** What members collect by coming to the club. */
const STREAKS = {
  '/streaks': { title: 'streaks.dashboard.title', right: 'streaks', noAccess: noStreaks },
  '/streak-activity': { title: 'streaks.activity.title', right: 'streaks', noAccess: noStreaks },
  '/streak-milestones': { title: 'streaks.milestones.title', right: 'streaks', noAccess: noStreaks },
  '/streak-badges': { title: 'streaks.cabinet.title', right: 'streaks.badges', noAccess: noStreaks },
  '/streak-leaderboard': {
    title: 'streaks.leaderboard.title',
    right: 'streaks.leaderboard',
    noAccess: noStreaks,
  },
  '/streak-profile': { title: 'streaks.member.title', right: 'streaks.members', noAccess: noStreaks },
  '/streak-rewards': { title: 'streaks.rewards.title', right: 'streaks.rewards', noAccess: noStreaks },
} satisfies Record<string, RouteConfig>;

const ANOMALY_PARTS = [
  'coachevaluations.anomalies.dashboard',
  'coachevaluations.anomalies.alerts',
  'coachevaluations.anomalies.rules',
] as const;

/** Every screen has its config here: how it is called, who may open it, and what its address may say. */
export const ROUTES = { ...WITH_TABS, ...ABOVE_TABS, ...CRM, ...STREAKS };

export type Path = keyof typeof ROUTES;

export const hasTabs = (path: Path): boolean => path in WITH_TABS;
