import { AutoData } from '../anything/AutoData';
import { Report } from '../parts/Report';
import { useReport } from '../reports';

export function SponsorsTab({ playerId }: { playerId: string }) {
  const sponsors = useReport('sponsors', playerId, (answer) => ({ answer }));
  return <Report query={sponsors}>{({ answer }) => <AutoData value={answer} />}</Report>;
}
