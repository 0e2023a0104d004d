interface Place {
  type?: string;
  index?: number;
  routes: readonly { key: string; name: string }[];
  /** Where a tab navigator has been, oldest first. */
  history?: readonly unknown[];
}

/** What a screen's navigation object tells of the navigators around it. */
export interface AroundScreen {
  getState: () => Place | undefined;
  getParent: () => AroundScreen | undefined;
}

function nameIn(place: Place): string | undefined {
  const last = place.history?.at(-2) as { key?: string } | undefined;
  const visited = last && place.routes.find(({ key }) => key === last.key);
  if (visited) return visited.name;
  if (place.type !== 'stack') return undefined;
  const position = place.index ?? place.routes.length - 1;
  return place.routes[position - 1]?.name;
}

/** The route that the user came from, also where the router has no history to go back in. */
export function previousRouteName(navigation: AroundScreen): string | null {
  let around: AroundScreen | undefined = navigation;
  while (around) {
    const place = around.getState();
    const name = place && nameIn(place);
    if (name) return name;
    around = around.getParent();
  }
  return null;
}

export default function previousRouteHref(navigation: AroundScreen): string | null {
  const name = previousRouteName(navigation);
  return name && (name === 'index' ? '/' : `/${name}`);
}
