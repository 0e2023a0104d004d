import { useAuthStore } from '@/core/session/authStore';
import { useTabParam } from '@/shell/useTabParam';
import { useTextParams } from '@/shell/useTextParams';

import { configOf, sectionsOf } from './access';
import { oneOf } from './routeForms';
import type { Form } from './routeForms';
import type { Path, ROUTES } from './routes';

type Routes = typeof ROUTES;
type Forms<At extends Path> = Routes[At] extends { params: infer Given } ? Given : unknown;
type Params<At extends Path> = {
  [Name in keyof Forms<At>]: Forms<At>[Name] extends Form<infer Value> ? Value | '' : never;
};

/** What fits the screen of all that an address, a notification or another screen says. */
export function fittingParams(path: Path, given: object): Record<string, string> {
  const { params = {}, sections } = configOf(path);
  const forms = sections ? { tab: oneOf(...Object.keys(sections)), ...params } : params;
  const said = new Map<string, unknown>(Object.entries(given));
  return Object.fromEntries(
    Object.entries(forms).map(([name, form]) => {
      const value = said.get(name);
      return [name, typeof value === 'string' || typeof value === 'number' ? form(String(value)) : ''];
    }),
  );
}

/** What the address says to the screen, each in the form that the screen's config names; empty where it doesn't fit. */
export const useParams = <At extends Path>(path: At): Params<At> =>
  fittingParams(path, useTextParams()) as Params<At>;

type SectionedPath = { [At in Path]: Routes[At] extends { sections: object } ? At : never }[Path];
type Section<At extends SectionedPath> = keyof Routes[At]['sections'] & string;

/** The sections of the screen that the user may see, and the one that shows: asked for, tapped, else the first. */
export function useSections<At extends SectionedPath>(path: At) {
  const config = configOf(path);
  const sections = sectionsOf(useAuthStore(), config) as Section<At>[];
  const all = Object.keys(config.sections ?? {}) as [Section<At>];
  const [chosen, choose] = useTabParam(all, all[0]);
  return { sections, shown: sections.find((section) => section === chosen) ?? sections[0], choose };
}
