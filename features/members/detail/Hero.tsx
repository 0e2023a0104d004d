import { useTranslation } from '@/i18n/useTranslation';
import { PersonHero, Pill, TonePill } from '@/shell/uiKit';
import { colors } from '@/theme';

import type { ClubMemberDetail } from '../club/records';

/** Whose screen it is. */
export function Hero({ member }: { member: ClubMemberDetail }) {
  const { t } = useTranslation();
  const { name, memberNo, avatarUrl, active, expired, sports } = member;
  return (
    <PersonHero
      name={name}
      detail={memberNo}
      detailIcon="badge"
      photoUrl={avatarUrl}
      pills={
        <>
          <TonePill
            dot
            label={t(active ? 'common.active' : 'common.inactive')}
            tone={active ? 'positive' : 'negative'}
          />
          {expired && <TonePill label={t('members.expired')} tone="negative" />}
          {sports.map((sport, index) => (
            <Pill
              key={index}
              label={sport.toUpperCase()}
              color={colors.onBrandMuted}
              background={colors.brandFill}
            />
          ))}
        </>
      }
    />
  );
}
