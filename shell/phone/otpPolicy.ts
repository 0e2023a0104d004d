import { apiClient } from '@/core/server/api';
import { asRecord, pickArray, pickNumber, pickString, unwrap } from '@/core/server/readers';
import { useSessionQuery } from '@/data/shared/hooks';

/** Whether the club lets its people sign in with one-time codes, and which roles must. */
export interface OtpPolicy {
  enabled: boolean;
  enforcedRoleIds: number[];
  roles: OtpPolicyRole[];
}

export interface OtpPolicyRole {
  id: number;
  typeName: string;
  requiresOtp: boolean;
}

export const OTP_POLICY_QUERY_KEY = ['otp-policy'];

export async function getOtpPolicy(): Promise<OtpPolicy> {
  const policy = asRecord(unwrap(await apiClient('/stakeholders_dashboard/otp-policy/'))) ?? {};
  return {
    enabled: policy.otp_login_enabled === true,
    enforcedRoleIds: pickArray(policy, ['enforced_role_ids']).map(Number).filter(Number.isFinite),
    roles: pickArray(policy, ['roles']).flatMap((item) => {
      const role = asRecord(item);
      if (!role) return [];
      return {
        id: pickNumber(role, ['id']),
        typeName: pickString(role, ['type_name']),
        requiresOtp: role.require_otp_login === true,
      };
    }),
  };
}

/** Whether an account needs a password; it does until the policy is known. */
export const passwordRequiredFor = (policy?: OtpPolicy | null): boolean => !policy?.enabled;

export function useOtpPolicy() {
  return useSessionQuery({ queryKey: OTP_POLICY_QUERY_KEY, queryFn: getOtpPolicy, staleTime: 300_000 });
}

export const usePasswordRequired = (): boolean => passwordRequiredFor(useOtpPolicy().data);
