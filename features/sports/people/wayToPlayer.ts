import type { RowId } from '@/data/shared/rows';
import { wayTo } from '@/shell/wayTo';

export const wayToPlayer = ({ id, noId }: RowId) => (noId ? undefined : wayTo('/player-detail', { id }));
