import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion } from '@/data/shared/recordWrites';

import { REWARDS_QUERY_KEY } from '../board/hooks';
import {
  createConfiguration,
  deleteConfiguration,
  getConfigurationOptions,
  getConfigurations,
  updateConfiguration,
} from './calls';
import type { ConfigurationEntries } from './calls';

const CONFIGURATIONS_KEY = ['points-rules'];

export const useConfigurations = () =>
  useSessionQuery({ queryKey: CONFIGURATIONS_KEY, queryFn: getConfigurations });

export const useConfigurationOptions = () =>
  useSessionQuery({ queryKey: ['points-options'], queryFn: getConfigurationOptions });

/** With other points for a medal the boards are others too. */
const CHANGED = [CONFIGURATIONS_KEY, REWARDS_QUERY_KEY];

export const useCreateConfiguration = () => useWrite(createConfiguration, () => CHANGED);
export const useUpdateConfiguration = () =>
  useWrite(
    ({ id, entries }: { id: string; entries: ConfigurationEntries }) => updateConfiguration(id, entries),
    () => CHANGED,
  );
export const useDeleteConfiguration = () =>
  useDeletion(deleteConfiguration, [CONFIGURATIONS_KEY], () => [REWARDS_QUERY_KEY]);
