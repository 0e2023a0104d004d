import { spoken } from '@/i18n/inOneLine';
import type { Translate } from '@/i18n/translator';

import type { PasswordPolicy } from './session/records';

export const FALLBACK_POLICY: PasswordPolicy = {
  minLength: 8,
  requireUppercase: true,
  requireLowercase: true,
  requireDigit: true,
  requireSpecial: false,
};

const CHARACTERS = [
  { key: 'uppercase', needed: 'requireUppercase', pattern: /[A-Z]/ },
  { key: 'lowercase', needed: 'requireLowercase', pattern: /[a-z]/ },
  { key: 'digit', needed: 'requireDigit', pattern: /[0-9]/ },
  { key: 'special', needed: 'requireSpecial', pattern: /[^A-Za-z0-9]/ },
] as const;

type RuleKey = 'minLength' | (typeof CHARACTERS)[number]['key'];

export interface PolicyRule {
  key: RuleKey;
  label: string;
  met: boolean;
}

function check(password: string, policy: PasswordPolicy): { key: RuleKey; met: boolean }[] {
  return [
    { key: 'minLength', met: password.length >= policy.minLength },
    ...CHARACTERS.filter(({ needed }) => policy[needed]).map(({ key, pattern }) => ({
      key,
      met: pattern.test(password),
    })),
  ];
}

/** The server's rules as a list to tick off. The server stays the judge. */
export function policyRules(
  password: string,
  policy: PasswordPolicy | null | undefined,
  t: Translate,
): PolicyRule[] {
  const rules = policy ?? FALLBACK_POLICY;
  return check(password, rules).map(({ key, met }) => ({
    key,
    label: t(`auth.otp.policy.${key}`, { count: rules.minLength }),
    met,
  }));
}

/** For those who type without seeing what isn't ticked off yet. */
export const lackingIn = (rules: readonly PolicyRule[], t: Translate): string =>
  spoken(rules.map(({ label, met }) => !met && `${label}: ${t('common.no')}`));

export function passwordMeetsPolicy(password: string, policy?: PasswordPolicy | null): boolean {
  return check(password, policy ?? FALLBACK_POLICY).every(({ met }) => met);
}
