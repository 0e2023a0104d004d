import { useIsMutating } from '@tanstack/react-query';

import { usePagedQuery, useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useDeletion } from '@/data/shared/recordWrites';

import {
  createCertificate,
  deleteCertificate,
  getCertificateDetail,
  getCertificateCategories,
  getCertificates,
  getCertificateTypes,
  getTeamRecipients,
} from './calls';
import type { CertificateFilters } from './calls';

/** All lists of certificates, a single player's too. */
export const CERTIFICATES_KEY = ['certificates'];

export function useCertificates(filters: CertificateFilters) {
  return usePagedQuery({
    queryKey: [...CERTIFICATES_KEY, filters],
    search: filters.search,
    read: (page, signal) => getCertificates(page, filters, signal),
  });
}

/** Empty text while none is open. */
export function useCertificateDetail(id: string) {
  return useSessionQuery({
    queryKey: ['certificate', id],
    queryFn: () => getCertificateDetail(id),
    enabled: id !== '',
  });
}

export const useCertificateTypes = () =>
  useSessionQuery({ queryKey: ['certificate-types'], queryFn: getCertificateTypes });

export const useCertificateCategories = () =>
  useSessionQuery({ queryKey: ['certificate-categories'], queryFn: getCertificateCategories });

/** Empty text while no team is chosen. */
export function useTeamRecipients(teamId: string) {
  return useSessionQuery({
    queryKey: ['certificate-recipients', teamId],
    queryFn: () => getTeamRecipients(teamId),
    enabled: teamId !== '',
  });
}

const AWARDING = ['awarding'];

export const useCreateCertificate = () => useWrite(createCertificate, { mutationKey: AWARDING });

/** One after the other is awarded, also when the form that began it has closed. */
export const useIsAwarding = () => useIsMutating({ mutationKey: AWARDING }) > 0;

export const useDeleteCertificate = () => useDeletion(deleteCertificate, [CERTIFICATES_KEY]);
