import type { Translate } from '@/i18n/translate';
import type { TextKey } from '@/i18n/translator';
import { isOffered, configOf, sectionsOf } from '@/shell/access';
import type { Session } from '@/shell/access';
import type { Path } from '@/shell/routes';
import type { colors } from '@/theme';
import type { IconName } from '@/ui/base/Icon';

type ColorName = keyof typeof colors;

interface Row {
  /** Names the tool's texts. */
  key: string;
  icon: IconName;
  tint: ColorName;
  ink: ColorName;
  route: Path;
  /** Describes it to those who find nothing there but one section that is for everybody. */
  alone?: { section: string; text: TextKey };
}

const gold = { tint: 'tintGold', ink: 'accentInk' } as const;
const navy = { tint: 'tintNavy', ink: 'brandInk' } as const;
const green = { tint: 'tintGreen', ink: 'greenDeep' } as const;
const blue = { tint: 'tintBlue', ink: 'blueDeep' } as const;
const red = { tint: 'tintRed', ink: 'red' } as const;
const orange = { tint: 'tintOrange', ink: 'orange' } as const;
const purple = { tint: 'tintPurple', ink: 'purple' } as const;

export const MORE_SECTIONS = [
  {
    key: 'community',
    tools: [
      { key: 'news', icon: 'newspaper', ...blue, route: '/news' },
      { key: 'members', icon: 'groups', ...navy, route: '/members' },
      { key: 'athletes', icon: 'directions_run', ...green, route: '/athletes' },
      { key: 'rewards', icon: 'emoji_events', ...gold, route: '/rewards' },
      { key: 'trophytrail', icon: 'military_tech', ...orange, route: '/trophy-trail' },
      { key: 'streaks', icon: 'local_fire_department', ...red, route: '/streaks' },
    ],
  },
  {
    key: 'operations',
    tools: [
      { key: 'attendance', icon: 'event_available', ...green, route: '/attendance' },
      { key: 'matches', icon: 'scoreboard', ...navy, route: '/matches' },
      { key: 'reservations', icon: 'sports_tennis', ...green, route: '/reservations' },
      { key: 'facilities', icon: 'storefront', ...orange, route: '/facilities' },
      { key: 'events', icon: 'event', ...purple, route: '/events' },
      { key: 'planner', icon: 'edit_calendar', ...blue, route: '/planner' },
      { key: 'coachevaluations', icon: 'fact_check', ...gold, route: '/coach-evaluations' },
      { key: 'trainingplanner', icon: 'event_note', ...green, route: '/training-planner' },
      { key: 'championships', icon: 'emoji_events', ...orange, route: '/championships' },
    ],
  },
  {
    key: 'health',
    tools: [
      {
        key: 'medical',
        icon: 'medical_services',
        ...red,
        route: '/medical',
        alone: { section: 'myMedication', text: 'more.medicationAlone' },
      },
      { key: 'aiplans', icon: 'psychology', ...purple, route: '/aiplans' },
    ],
  },
  {
    key: 'system',
    tools: [
      { key: 'workflows', icon: 'account_tree', ...purple, route: '/workflows' },
      { key: 'contracts', icon: 'description', ...gold, route: '/contracts' },
      { key: 'crm', icon: 'hub', ...blue, route: '/crm' },
      { key: 'qrcodes', icon: 'qr_code_2', ...navy, route: '/qrcodes' },
      { key: 'logs', icon: 'history', ...orange, route: '/logs' },
      {
        key: 'settings',
        icon: 'settings',
        ...navy,
        route: '/settings',
        alone: { section: 'account', text: 'more.accountAlone' },
      },
    ],
  },
] as const satisfies { key: string; tools: Row[] }[];

type Section = (typeof MORE_SECTIONS)[number];
export type MoreTool = Section['tools'][number];

/** What the user may use and the app has, without what is `closed` and sections that have nothing left. */
export function sectionsFor(
  session: Session,
  closed?: MoreTool['key'],
): { key: Section['key']; tools: MoreTool[] }[] {
  return MORE_SECTIONS.map(({ key, tools }) => ({
    key,
    tools: tools.filter((tool) => tool.key !== closed && isOffered(session, tool.route)),
  })).filter(({ tools }) => tools.length > 0);
}

/** What the tool holds for its reader. */
export function descriptionOf(t: Translate, session: Session, { key, route, alone }: MoreTool & Row): string {
  const [section, ...more] = sectionsOf(session, configOf(route));
  const isAlone = alone && section === alone.section && more.length === 0;
  return t(isAlone ? alone.text : `more.tools.${key}.desc`);
}
