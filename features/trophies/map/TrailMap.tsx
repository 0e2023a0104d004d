import { countryName } from '@/core/countries/countryNames';
import { spoken } from '@/i18n/inOneLine';
import { useTranslation } from '@/i18n/useTranslation';
import { MapView } from '@/platform/MapView';
import type { MapRegion, MapViewProps } from '@/platform/MapView';
import { scale } from '@/shell/uiKit';
import { activeAppearance, colors } from '@/theme';

import { legsOf } from './places';
import type { TrophyCluster } from './places';
import type { Coordinates } from './records';
import { PIN_HEIGHT, TrophyPin } from './TrophyPin';

interface Props {
  clusters: readonly TrophyCluster[];
  selectedKey: string | null;
  onSelect: (key: string) => void;
  /** Empty while it isn't to be seen. */
  trail: readonly Coordinates[];
  goal: MapViewProps['goal'];
  covered: MapViewProps['covered'];
}

/** From the Atlantic to India, until there are pins. */
const START: MapRegion = { latitude: 20, longitude: 20, latitudeDelta: 90, longitudeDelta: 90 };

const toPoint = ({ lat, lng }: Coordinates) => ({ latitude: lat, longitude: lng });

export function TrailMap({ clusters, selectedKey, onSelect, trail, ...view }: Props) {
  const { t } = useTranslation();
  const legs = legsOf(trail).map((leg) => leg.map(toPoint));
  const pins = clusters.map(({ key, coordinates, label, best, entries: { length: count } }) => {
    const selected = key === selectedKey;
    const name = countryName(label);
    return {
      id: key,
      look: `${best}-${count}-${selected}`,
      point: toPoint(coordinates),
      height: PIN_HEIGHT,
      label: spoken([name, `${count}`]),
      onPress: () => onSelect(key),
      picture: <TrophyPin medal={best} count={count} label={name} selected={selected} />,
    };
  });
  return (
    <MapView
      initialRegion={START}
      {...view}
      pins={pins}
      lines={{ legs, color: colors.gold, width: scale(3) }}
      label={t('trophyTrail.tabs.map')}
      dark={activeAppearance() === 'dark'}
      colors={{ ground: colors.canvasAlt, line: colors.border, text: colors.muted }}
    />
  );
}
