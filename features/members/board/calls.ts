import { apiClient } from '@/core/server/api';
import { path } from '@/core/server/path';
import { extractList, unwrap } from '@/core/server/readers';
import { appendGiven, appendPicture, listText } from '@/data/shared/forms';

import { toBoardDirector, toBoardDirectorFormValues } from './records';
import type {
  BoardDirector,
  BoardDirectorFormValues,
  BoardDirectorInput,
  BoardDirectorUpdate,
} from './records';

const BOARD = '/stakeholders_dashboard/board-directors';
const directorPath = (id: string) => path`/stakeholders_dashboard/board-directors/${id}/`;

export async function getBoardDirectors(): Promise<BoardDirector[]> {
  const answer = await apiClient(`${BOARD}/list/`);
  const keys = ['directors', 'board', 'board_directors', 'results', 'data', 'items'];
  return extractList(answer, keys).map(toBoardDirector);
}

export async function getBoardDirectorFormValues(id: string): Promise<BoardDirectorFormValues> {
  return toBoardDirectorFormValues(id, unwrap(await apiClient(directorPath(id))));
}

export async function addBoardDirector(input: BoardDirectorInput): Promise<void> {
  await apiClient(`${BOARD}/create/`, { method: 'POST', addsRecord: true, body: directorForm(input) });
}

export async function updateBoardDirector({ id, ...input }: BoardDirectorUpdate): Promise<void> {
  await apiClient(directorPath(id), { method: 'PATCH', body: directorForm(input) });
}

export async function deleteBoardDirector(id: string): Promise<void> {
  await apiClient(directorPath(id), { method: 'DELETE' });
}

function directorForm(input: Partial<BoardDirectorInput>): FormData {
  const { createSystemAccount } = input;
  const form = new FormData();
  appendGiven(form, {
    full_name: input.name,
    position: input.position,
    role_description: input.description,
    phone_number: input.phone,
    email_address: input.email,
    sports: input.sportIds && JSON.stringify(input.sportIds),
    key_achievements_list: input.achievements && JSON.stringify(input.achievements),
  });
  appendPicture(form, 'member_image', input.image);
  if (createSystemAccount !== undefined) form.append('create_system_account', String(createSystemAccount));
  if (createSystemAccount === false) return form;
  appendGiven(form, {
    user_type_id: input.userTypeId?.toString(),
    password_input: input.password,
    teams: input.teamIds && listText(input.teamIds),
    players: input.playerIds && listText(input.playerIds),
    speciality: input.specialityId?.toString(),
  });
  return form;
}
