import { useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion } from '@/data/shared/recordWrites';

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

export const useCreateConfiguration = () => useWrite(createConfiguration);
export const useUpdateConfiguration = () =>
  useWrite(({ id, entries }: { id: string; entries: ConfigurationEntries }) =>
    updateConfiguration(id, entries),
  );
export const useDeleteConfiguration = () => useDeletion(deleteConfiguration, [CONFIGURATIONS_KEY]);
