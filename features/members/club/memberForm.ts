import { uploadToBlob } from '@/core/server/files';
import type { PickedFile } from '@/core/server/files';

import type { AccountInput, DependentInput } from './dependents';

export interface ClubMemberInput extends AccountInput {
  /** Absent for a new member. */
  id?: string;
  name: string;
  membershipNumber: string;
  /** Absent they stay. */
  sportIds?: readonly number[];
  email: string;
  joinDate: string;
  renewalDate: string;
  /** Of these, null removes what is stored; an empty text isn't sent. */
  nationalId: string | null;
  /** With its dial code. */
  phone: string | null;
  dob: string | null;
  gender: string | null;
  address: string | null;
  /** Null for none; absent it stays. */
  professionId?: number | null;
  status: string;
  /** Null removes the photo; absent leaves it. */
  image?: PickedFile | null;
  /** All of them: who isn't named leaves the membership. */
  dependents: readonly DependentInput[];
}

/** The member as the server takes it. Photos are stored first and named by their addresses. */
export async function memberBody(input: ClubMemberInput): Promise<string> {
  const [image, ...dependentImages] = await Promise.all(
    [input, ...input.dependents].map((person) => storedAddress(person.image)),
  );
  const body = withoutEmptyTexts({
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
    dependents: input.dependents.map((dependent, index) =>
      dependentFields(dependent, dependentImages[index]),
    ),
  });
  return JSON.stringify(body);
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

function accountFields(input: AccountInput) {
  return {
    should_have_account: input.shouldHaveAccount,
    user_type_id: input.userTypeId ?? undefined,
    teams: input.teamIds.length > 0 ? input.teamIds : undefined,
    players: input.playerIds.length > 0 ? input.playerIds : undefined,
    speciality: input.specialityId ?? undefined,
  };
}

function withoutEmptyTexts(fields: Record<string, unknown>) {
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== ''));
}
