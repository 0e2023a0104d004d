import { EmergencyContactCard } from './personal/EmergencyContactCard';
import { PersonalInformationCard } from './personal/PersonalInformationCard';
import { TrustedDevicesSection } from './personal/TrustedDevicesSection';
import { useReadOnly } from './parts/ProfileReadOnly';
import type { PersonaDetails } from './records';

/** Who somebody is, whom to call for them, and where they are signed in. */
export const PersonalTab = ({ profile }: { profile: PersonaDetails }) => (
  <>
    <PersonalInformationCard profile={profile} />
    <EmergencyContactCard profile={profile} />
    {!useReadOnly() && <TrustedDevicesSection personaId={profile.personaId} />}
  </>
);
