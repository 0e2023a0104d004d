import { uploadToBlob } from '@/core/server/files';
import type { PickedFile } from '@/core/server/files';

import type { AccountInput, DependentInput } from './dependents';

export interface ClubMemberInput extends AccountInput {
  name: string;
  membershipNumber: string;
  sportIds: readonly number[];
  email: string;
  joinDate: string;
  renewalDate: string;
  nationalId: string;
  /** With its dial code. */
  phone: string;
  dob: string;
  gender: string;
  address: string;
  professionId: number | null;
  status: string;
  /** Null removes the photo; absent leaves it. */
  image?: PickedFile | null;
  /** All of them: who isn't named leaves the membership. */
  dependents: readonly DependentInput[];
}

/** What is changed. An empty text removes what was stored. */
export interface ClubMemberUpdate extends Partial<ClubMemberInput> {
  id: string;
}

export const newMemberBody = async (input: ClubMemberInput): Promise<string> =>
  JSON.stringify(withoutEmptyTexts(await memberFields(input)));

export async function memberBody(input: ClubMemberUpdate): Promise<string> {
  const fields = Object.entries(await memberFields(input));
  return JSON.stringify(
    Object.fromEntries(fields.map(([name, value]) => [name, value === '' ? null : value])),
  );
}

/** A member as the server takes it. Photos are stored first and named by their addresses. */
async function memberFields(input: Partial<ClubMemberInput>) {
  const { dependents = [] } = input;
  const [image, ...dependentImages] = await Promise.all(
    [input, ...dependents].map((person) => storedAddress(person.image)),
  );
  return {
    full_name: input.name,
    membership_number: input.membershipNumber,
    national_id: input.nationalId,
    sport_ids: input.sportIds,
    email: input.email,
    phone_number: input.phone,
    join_date: input.joinDate,
    renew_date: input.renewalDate,
    dob: input.dob,
    gender: input.gender,
    address: input.address,
    profession_id: input.professionId,
    status: input.status,
    image: input.image === null ? null : image,
    ...accountFields(input),
    dependents: input.dependents?.map((dependent, index) =>
      dependentFields(dependent, dependentImages[index]),
    ),
  };
}

async function storedAddress(image: PickedFile | null | undefined): Promise<string | undefined> {
  return image?.uri ? (await uploadToBlob(image)).url : undefined;
}

function dependentFields(dependent: DependentInput, image: string | undefined) {
  const id = dependent.noId ? undefined : Number(dependent.id) || undefined;
  return withoutEmptyTexts({
    id,
    name: dependent.name,
    name_ar: dependent.nameAr,
    relation: dependent.relation,
    birthday_date: dependent.birthdate,
    sport_ids: dependent.sportIds,
    national_id: dependent.nationalId,
    email: dependent.email,
    phone_number: dependent.phone,
    gender: dependent.gender,
    emergency_contact: dependent.emergencyContact,
    emergency_phone: dependent.emergencyPhone,
    address: dependent.address,
    profession_id: dependent.professionId,
    image,
    // Whether somebody of the family signs in already, nobody tells the app.
    ...(id === undefined && accountFields(dependent)),
  });
}

function accountFields({ teamIds = [], playerIds = [], ...input }: Partial<AccountInput>) {
  return {
    should_have_account: input.shouldHaveAccount,
    user_type_id: input.userTypeId ?? undefined,
    teams: teamIds.length > 0 ? teamIds : undefined,
    players: playerIds.length > 0 ? playerIds : undefined,
    speciality: input.specialityId ?? undefined,
  };
}

function withoutEmptyTexts(fields: Record<string, unknown>) {
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== ''));
}
