import { startClub } from '@/club-server/testing';
import { testInClub } from '@/data/shared/testing';
import { getTrustedDevices, revokeTrustedDevice } from '@/data/users/trustedDevices';

import {
  deleteEmergencyContact,
  deleteNamedRow,
  getPersonaDetails,
  saveEducation,
  saveEmergencyContact,
  saveNamedRow,
  updateExperienceYears,
  updatePersonalInfo,
} from './calls';
import { toPersonaDetails } from './records';
import type { PersonaDetails } from './records';

const { sentBy } = testInClub(startClub);
const USER = '/user-generals';

async function profileOf(id: string): Promise<PersonaDetails> {
  const profile = await getPersonaDetails(id);
  if (!profile) throw new Error('Nobody there');
  return profile;
}

test('what is written to a profile stands in it', async () => {
  const degree = { degree: 'MSc', university: 'College of Sport', year: 2011 };
  const contact = { name: 'Amira', relationship: 'Sister', phone: '+201001112233' };
  const info = {
    dob: '1988-04-07',
    country: 'Kenya',
    city: '4 River Road',
    email: 'c@d.example',
    mobile: '+1',
  };
  const writes = async () => {
    await updateExperienceYears('7', 12);
    await updatePersonalInfo('7', info);
    await saveNamedRow('specializations', '7', 'Judo');
    await saveNamedRow('courses', '7', 'First aid');
    await saveEducation('7', degree);
    await saveEmergencyContact('7', contact);
  };
  const { university, ...others } = degree;
  expect(await sentBy(writes)).toEqual([
    [`PATCH ${USER}/update-profile/`, { user_id: 7, experience_years: 12 }],
    [`PATCH ${USER}/update-profile/`, { user_id: 7, ...info }],
    [`POST ${USER}/specializations/create/`, { user: 7, name: 'Judo' }],
    [`POST ${USER}/courses/`, { user: 7, name: 'First aid' }],
    [`POST ${USER}/educations/`, { user: 7, universty: university, ...others }],
    [`POST ${USER}/emergency-contacts/7/`, { ...contact, user: 7 }],
  ]);
  const profile = await profileOf('7');
  expect(profile).toMatchObject({
    experienceYears: 12,
    dateOfBirth: info.dob,
    nationality: 'Kenya',
    address: info.city,
    email: info.email,
    phone: '+1',
    specializations: [{ name: 'Judo' }],
    certifications: [{ name: 'First aid' }],
    education: [degree],
    emergencyContacts: [contact],
  });

  const [skill] = profile.specializations;
  const [school] = profile.education;
  const [helper] = profile.emergencyContacts;
  if (!skill || !school || !helper) throw new Error('None');
  await saveNamedRow('specializations', '7', 'Karate', skill.id);
  await saveEducation('7', { year: 2012 }, school);
  await saveEmergencyContact('7', { name: 'Amira Ali' }, helper);
  expect(await profileOf('7')).toMatchObject({
    specializations: [{ id: skill.id, name: 'Karate' }],
    education: [{ ...degree, id: school.id, year: 2012 }],
    emergencyContacts: [{ ...contact, id: helper.id, name: 'Amira Ali' }],
  });
  await deleteNamedRow('specializations', skill.id);
  await deleteEmergencyContact('7', helper.id);
  expect(await profileOf('7')).toMatchObject({ specializations: [], emergencyContacts: [] });
});

test('one device is revoked, or all of them', async () => {
  const before = await getTrustedDevices('43');
  expect(before.length).toBeGreaterThan(1);
  await revokeTrustedDevice('43', before[0]?.id);
  expect(await getTrustedDevices('43')).toEqual(before.slice(1));
  expect(await sentBy(() => revokeTrustedDevice('43'))).toEqual([
    [`DELETE ${USER}/trusted-devices/?user_id=43`, {}],
  ]);
  expect(await getTrustedDevices('43')).toEqual([]);
});

test.each([
  [{ message: 'No such user' }, null],
  [{ main_info: { id: 3, status: 'ACTIVE' } }, { personaId: '3', isActive: true, education: [] }],
  [{ main_info: {} }, { personaId: '', isActive: false, name: '' }],
  [
    {
      main_info: { email: 'a@b.example', phone: '1' },
      personal: {
        personal_information: { date_of_birth: '4/7/1988', contact_information: { email: '', phone: '2' } },
        emergency_contacts: [{ name: null, phone: null }],
      },
    },
    {
      email: 'a@b.example',
      phone: '2',
      dateOfBirth: '1988-04-07',
      emergencyContacts: [{ noId: true, name: '', relationship: '', phone: '' }],
    },
  ],
  [
    { main_info: {}, personal: { personal_information: { date_of_birth: 'unknown' } } },
    { dateOfBirth: 'unknown' },
  ],
])('profile %#', (answer, expected) => {
  const profile = toPersonaDetails('3', answer);
  if (expected) expect(profile).toMatchObject(expected);
  else expect(profile).toBeNull();
});
