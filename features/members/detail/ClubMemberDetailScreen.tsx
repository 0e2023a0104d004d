import { useTranslation } from '@/i18n/useTranslation';
import { longDate } from '@/i18n/writtenDate';
import { useParams } from '@/shell/params';
import { FactGrid, Page, QueryBoundary, SectionHead } from '@/shell/uiKit';

import { useClubMemberDetail } from '../club/hooks';
import type { ClubMemberDetail } from '../club/records';
import { ContactCard } from './ContactCard';
import { Family } from './Family';
import { Hero } from './Hero';

/** One member of the club, to look up and to call. */
export function ClubMemberDetailScreen() {
  const { t } = useTranslation();
  const { id } = useParams('/club-member-detail');
  const detail = useClubMemberDetail(id);
  const member = detail.data;
  return (
    <Page
      back
      title={t('members.clubMemberProfile')}
      withFloatingNav={false}
      onRefresh={() => detail.refetch()}
    >
      <QueryBoundary
        query={detail}
        loadingLabel={t('members.loadingMembers')}
        errorTitle={t('members.loadMembersError')}
      >
        {member && (
          <>
            <Hero member={member} />
            <Membership member={member} />
            <Personal member={member} />
            <Family family={member.dependents} />
          </>
        )}
      </QueryBoundary>
    </Page>
  );
}

const isKnown = ({ value }: { value: string }) => value !== '';

function Membership({ member }: { member: ClubMemberDetail }) {
  const { t } = useTranslation();
  const facts = [
    { icon: 'badge', label: t('members.membershipNumber'), value: member.memberNo },
    { icon: 'event_available', label: t('members.joinDate'), value: longDate(member.joinDate) },
    { icon: 'autorenew', label: t('members.renewalDate'), value: longDate(member.renewalDate) },
    { icon: 'work', label: t('members.profession'), value: member.profession },
  ] as const;
  const known = facts.filter(isKnown);
  if (known.length === 0) return null;
  return (
    <>
      <SectionHead icon="card_membership" title={t('members.membership')} />
      <FactGrid facts={known} />
    </>
  );
}

function Personal({ member }: { member: ClubMemberDetail }) {
  const { t } = useTranslation();
  const { name, phone, email, gender } = member;
  const genderText = gender && t(/^f/i.test(gender) ? 'athletes.form.female' : 'athletes.form.male');
  const facts = [
    { icon: 'cake', label: t('athletes.info.dateOfBirth'), value: longDate(member.dob) },
    { icon: 'wc', label: t('members.gender'), value: genderText },
    { icon: 'fingerprint', label: t('athletes.form.nationalId'), value: member.nationalId },
    { icon: 'home', label: t('members.address'), value: member.address, wide: true },
  ] as const;
  const known = facts.filter(isKnown);
  if (!phone && !email && known.length === 0) return null;
  return (
    <>
      <SectionHead icon="person" title={t('account.personalInfo')} />
      {phone !== '' && (
        <ContactCard
          icon="call"
          label={t('members.phone')}
          value={phone}
          url={`tel:${phone}`}
          hint={t('members.callMember', { name })}
        />
      )}
      {email !== '' && (
        <ContactCard
          icon="mail"
          label={t('members.email')}
          value={email}
          url={`mailto:${email.trim()}`}
          hint={t('members.emailMember', { name })}
        />
      )}
      {known.length > 0 && <FactGrid facts={known} />}
    </>
  );
}
