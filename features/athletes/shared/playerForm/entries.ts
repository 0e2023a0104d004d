import { DEFAULT_DIAL_CODE } from '@/core/countries/dialCountries';
import type { PickedFile } from '@/core/server/files';
import { codeSent } from '@/core/words/digits';
import type { PlayerFormValues } from '@/data/player-profile/formValues';
import type { PlayerProfileInput } from '@/data/player-profile/playerForm';
import type { NamedOption } from '@/data/shared/options';
import { joinPhone, splitPhone } from '@/shell/phone/splitPhone';
import { changesIn } from '@/shell/uiKit';
import type { Edited, Form, PickedPhoto } from '@/shell/uiKit';

/** What the player form holds. */
export interface PlayerEntries {
  /** The record that it was opened on; null for a new player. */
  stored: PlayerFormValues | null;
  name: string;
  dateOfBirth: string;
  /** Empty where the stored one isn't known. */
  gender: 'M' | 'F' | '';
  weight: string;
  height: string;
  photo: PickedPhoto | null;
  /** The address of the photo that the player has; empty when it was removed. */
  storedPhoto: string;
  parent: NamedOption | null;
  sportIds: readonly string[];
  /** Without a sport where the stored record names none. */
  teams: readonly (NamedOption & { sportId: string })[];
  hasAccount: boolean;
  dialCode: string;
  /** The phone number without its dial code. */
  number: string;
  nationality: string;
  nationalId: string;
  nationalIdExpiry: string;
  passportNumber: string;
  passportExpiry: string;
  email: string;
  isClubMember: boolean;
  membershipId: string;
  files: readonly PickedFile[];
}

export type ChangeEntries = Form<PlayerEntries>['change'];

/** What the fields say of themselves that the club keeps when they are emptied. */
export type EmptiedFields = Readonly<Partial<Record<keyof PlayerEntries, string>>>;

export const NEW_PLAYER: PlayerEntries = {
  stored: null,
  name: '',
  dateOfBirth: '',
  gender: 'M',
  weight: '',
  height: '',
  photo: null,
  storedPhoto: '',
  parent: null,
  sportIds: [],
  teams: [],
  hasAccount: false,
  dialCode: DEFAULT_DIAL_CODE,
  number: '',
  nationality: '',
  nationalId: '',
  nationalIdExpiry: '',
  passportNumber: '',
  passportExpiry: '',
  email: '',
  isClubMember: false,
  membershipId: '',
  files: [],
};

export function entriesOf(stored: PlayerFormValues): PlayerEntries {
  const { dial, number } = splitPhone(stored.phone);
  return {
    ...stored,
    stored,
    photo: null,
    storedPhoto: stored.imageUrl,
    sportIds: stored.sports.filter(({ noId }) => !noId).map(({ id }) => id),
    teams: stored.teams.filter(({ noId }) => !noId),
    dialCode: dial,
    number,
    files: [],
  };
}

/** Those of the chosen sports, and what is stored without its sport: a team may have changed it. */
export function teamsLeft({ stored, sportIds, teams }: PlayerEntries): PlayerEntries['teams'] {
  const isStored = (records: PlayerFormValues['sports'] = [], id: string) =>
    records.some((record) => !record.noId && record.id === id);
  return teams.filter(
    ({ id, sportId }) =>
      sportIds.includes(sportId) || (isStored(stored?.teams, id) && !isStored(stored?.sports, sportId)),
  );
}

/** The club's own once it has given one, whatever was typed meanwhile: a membership doesn't change here. */
export const membershipIdOf = ({ stored, membershipId }: PlayerEntries): string =>
  (stored?.isClubMember && stored.membershipId) || membershipId;

/** What is sent of one that is edited. */
export function changesOf({ start, values }: Edited<PlayerEntries>) {
  // One that can't be told isn't among the entries, and is lost with a list that is sent.
  const areAllKnown = [start.stored?.sports, start.stored?.teams].every(
    (all) => !all?.some(({ noId }) => noId),
  );
  return changesIn(inputOf(start), inputOf(values), [
    areAllKnown ? ['sportIds', 'teamIds'] : [],
    ['isClubMember', 'membershipId'],
  ]);
}

/** What a record is made of, or would be. */
export function inputOf(entries: PlayerEntries): Omit<PlayerProfileInput, 'playerId'> {
  const { stored, photo, storedPhoto, parent, dialCode, number, files } = entries;
  return {
    name: entries.name.trim(),
    dateOfBirth: entries.dateOfBirth.trim(),
    gender: entries.gender,
    weight: entries.weight.trim(),
    height: entries.height.trim(),
    image: photo ?? (storedPhoto ? undefined : null),
    // One who came without an id stays.
    parentId: parent ? parent.id || null : '',
    sportIds: entries.sportIds.map(Number),
    teamIds: teamsLeft(entries).map(({ id }) => Number(id)),
    phone: entries.hasAccount ? joinPhone(dialCode, number, stored?.phone) : '',
    nationality: entries.nationality,
    nationalId: entries.nationalId.trim(),
    nationalIdExpiry: entries.nationalIdExpiry,
    passportNumber: entries.passportNumber.trim(),
    passportExpiry: entries.passportExpiry,
    email: entries.email.trim(),
    isClubMember: entries.isClubMember,
    membershipId: codeSent(membershipIdOf(entries), stored?.membershipId),
    documents: [...files],
  };
}
