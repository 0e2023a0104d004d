import { accountTable, samplePassword } from './accounts';
import { roleId } from './roles';

export interface Person {
  id: number;
  role: number;
  firstName: string;
  lastName: string;
  gender: 'M' | 'F';
  birthday: string;
  mobile: string;
  email: string;
  nationality: string;
  city: string;
  active: boolean;
  photo: string | null;
  /** Null until the person has activated the account. */
  password: string | null;
  phoneVerified: boolean;
}

export function seedPeople(): Person[] {
  return accountTable.map((account) => ({
    id: account.id,
    role: roleId(account.role),
    firstName: account.name[0],
    lastName: account.name[1],
    gender: account.gender,
    birthday: '1990-04-12',
    mobile: account.mobile,
    email: account.persona === 'withoutEmail' ? '' : account.email,
    nationality: 'Egypt',
    city: 'Cairo',
    active: true,
    photo: `/pictures/person/${account.id}.svg`,
    password: account.persona === 'newcomer' ? null : samplePassword,
    phoneVerified: account.persona !== 'unverified',
  }));
}
