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
  const body = directorForm(input);
  body.append('create_system_account', String(input.createSystemAccount));
  if (input.createSystemAccount) {
    appendGiven(body, {
      user_type_id: input.userTypeId?.toString(),
      password_input: input.password,
      teams: listText(input.teamIds),
      players: listText(input.playerIds),
      speciality: input.specialityId?.toString(),
    });
  }
  await apiClient(`${BOARD}/create/`, { method: 'POST', addsRecord: true, body });
}

export async function updateBoardDirector(input: BoardDirectorUpdate): Promise<void> {
  const body = directorForm(input);
  appendGiven(body, {
    user_type_id: input.userTypeId?.toString(),
    teams: JSON.stringify(input.teamIds),
    speciality: input.specialityId?.toString(),
  });
  if (input.provisionAccount) {
    appendGiven(body, {
      create_system_account: 'true',
      password_input: input.password,
      players: listText(input.playerIds),
    });
  }
  await apiClient(directorPath(input.id), { method: 'PATCH', body });
}

export async function deleteBoardDirector(id: string): Promise<void> {
  await apiClient(directorPath(id), { method: 'DELETE' });
}

function directorForm(input: BoardDirectorInput): FormData {
  const form = new FormData();
  form.append('full_name', input.name);
  form.append('position', input.position);
  form.append('role_description', input.description);
  form.append('phone_number', input.phone);
  form.append('email_address', input.email);
  form.append('sports', JSON.stringify(input.sportIds));
  form.append('key_achievements_list', JSON.stringify(input.achievements));
  appendPicture(form, 'member_image', input.image);
  return form;
}
