import type { Club } from '../../club';
import { text } from '../../fields';
import { refuse, type ClubApp } from '../../http';
import { seedPeople, type Person } from '../../seed/people';
import { seedRolesWithCode } from '../../seed/roles';
import { seedTrustedDevices } from '../../seed/trustedDevices';
import { insert } from '../../table';
import { challengeAnswer, oneTimeCodes, trustDays, type Challenge, type Channel } from '../club/codes';
import { reopenAccount } from './accounts';

export function personNamed(club: Club, identifier: unknown): Person | undefined {
  const name = text(identifier).toLowerCase();
  if (!name) return undefined;
  return [...club.data(seedPeople).values()].find(
    (person) => person.mobile === name || person.email.toLowerCase() === name,
  );
}

export const session = (club: Club, person: Person) => ({
  access: club.issueToken(person),
  refresh: club.issueToken(person),
});

const loginChallenge = (challenge: Challenge) => ({
  ...challengeAnswer(challenge),
  trust_device_available: true,
  trust_device_days: trustDays,
});

/** Signing in with a password, and the code that some roles need after it. */
export function signInCalls(app: ClubApp, club: Club) {
  const codes = oneTimeCodes(club);
  const isTrusted = (person: Person, token: unknown, fingerprint: unknown) => {
    const device = [...club.data(seedTrustedDevices).values()].find(
      (entry) => entry.person === person.id && entry.token === token,
    );
    if (!device || device.fingerprint !== fingerprint) return false;
    if (club.now().getTime() - device.lastUsed.getTime() > trustDays * 86_400_000) return false;
    device.lastUsed = club.now();
    return true;
  };

  app.post('/user-generals/login/', (c) => {
    const { mobile, email, password, device_fingerprint, trusted_device_token } = c.get('body');
    const person = personNamed(club, mobile ?? email);
    if (person && person.password === null) {
      refuse(403, 'This account has not been activated yet.', { data: { code: 'activation_required' } });
    }
    if (!person || person.password !== password) return refuse(400, 'The sign-in details are not right.');
    reopenAccount(club, person);
    if (!person.active) refuse(403, 'This account has been deactivated. Please ask your club.');
    if (!person.phoneVerified)
      refuse(409, 'The phone number has not been verified yet.', { id: person.account });
    if (!club.data(seedRolesWithCode).has(person.role)) return c.json(session(club, person));
    if (isTrusted(person, trusted_device_token, device_fingerprint)) {
      return c.json({ ...session(club, person), trusted_device_token });
    }
    if (person.email) return c.json(loginChallenge(codes.send(person, 'email')));
    return c.json({
      ...loginChallenge(codes.send(person, 'sms')),
      destination_masked: '',
      enrollment_required: true,
    });
  });

  app.post('/user-generals/login-otp/verify/', (c) => {
    const { challenge_id, otp, trust_device, device_fingerprint, device_label } = c.get('body');
    const person = codes.verify(challenge_id, otp);
    if (trust_device !== true) return c.json(session(club, person));
    const token = `device-${club.issueToken(person)}`;
    insert(club.data(seedTrustedDevices), {
      person: person.id,
      token,
      fingerprint: text(device_fingerprint),
      label: text(device_label),
      lastUsed: club.now(),
    });
    return c.json({ ...session(club, person), trusted_device_token: token });
  });

  app.post('/user-generals/login-otp/resend/', (c) => {
    const { challenge_id, channel } = c.get('body');
    return c.json(loginChallenge(codes.resend(challenge_id, channel as Channel | undefined)));
  });

  app.post('/user-generals/login-otp/enroll/', (c) => {
    const { challenge_id, email } = c.get('body');
    const { person } = codes.find(challenge_id);
    if (!/^\S+@\S+\.\S+$/.test(text(email))) refuse(400, 'Enter a valid e-mail address.');
    if (personNamed(club, email)) refuse(400, 'This e-mail address belongs to another account.');
    person.email = text(email);
    return c.json(loginChallenge(codes.send(person, 'email', String(challenge_id))));
  });

  app.post('/user-generals/send-otp/', (c) => {
    const person =
      personNamed(club, c.get('body').mobile) ?? refuse(404, 'No account has this phone number.');
    codes.send(person, 'sms', person.mobile);
    return c.json({ message: 'A code is on its way.' });
  });

  app.post('/user-generals/verify-otp/', (c) => {
    const { mobile, otp } = c.get('body');
    const person = codes.verify(mobile, otp);
    person.phoneVerified = true;
    return c.json({ message: 'The phone number is verified.', data: session(club, person) });
  });
}
