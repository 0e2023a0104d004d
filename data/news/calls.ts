import { apiClient } from '@/core/server/api';
import { appendFile } from '@/core/server/files';
import type { PickedFile } from '@/core/server/files';
import { path } from '@/core/server/path';
import { asRecord, pickNumber, unwrap } from '@/core/server/readers';
import { readAllPages } from '@/data/shared/pages';
import type { PageResult } from '@/data/shared/pages';
import { queryString } from '@/data/shared/queryString';
import { recordAmong } from '@/data/shared/rows';
import { translator } from '@/i18n/translator';

import { toCategories, toComment, toEventItem, toInterests, toPage, toFeedItem } from './records';
import type { NewsEvent, NewsPost, RsvpStatus } from './records';

export const MAX_NEWS_IMAGES = 5;

/** What may change once a post is published. */
export interface NewsPostUpdateInput {
  title: string;
  content: string;
  eventDate: string | null;
  images: readonly PickedFile[];
  file: PickedFile | null;
}

export interface NewsPostInput extends NewsPostUpdateInput {
  summary: string;
  isPinned: boolean;
  categoryId: number | null;
}

interface Feed {
  category?: string;
  search?: string;
  page: number;
  signal?: AbortSignal;
}

export const getFeed = async ({ signal, ...asked }: Feed) =>
  toPage(await apiClient(`/news/feed/${queryString({ ...asked })}`, { signal }), toFeedItem);

const getKept = (list: 'saved' | 'hidden') => async (page: number) =>
  toPage(await apiClient(`/news/${list}/${queryString({ page })}`), toFeedItem);
export const getSaved = getKept('saved');
export const getHidden = getKept('hidden');

/**
 * A post as it is stored now. The club gives posts in lists only, so it is looked for in all that may have it: the feed
 * leaves out what the reader has hidden or doesn't follow. Only a changed title takes the whole feed.
 */
export async function getPost({ id, title }: Pick<NewsPost, 'id' | 'title'>): Promise<NewsPost> {
  const byTitle = (page: number) => getFeed({ search: title, page });
  const all = (page: number) => getFeed({ page });
  for (const read of [byTitle, getHidden, getSaved, all]) {
    for (let page: number | null = 1; page !== null;) {
      const found: PageResult<NewsPost> = await read(page);
      const post = recordAmong(found.items, id);
      if (post) return post;
      page = found.nextPage;
    }
  }
  throw new Error(translator.t('failures.gone'));
}

/** All of them: a post whose event is missing here couldn't be answered. */
export const getEvents = () =>
  readAllPages(async (page) =>
    toPage(await apiClient(`/news/events/${queryString({ page })}`), (row, position): NewsEvent => ({
      ...toEventItem(row, position),
      isNext: page === 1,
    })),
  );
export const getCategories = async () => toCategories(await apiClient('/news/categories/'));
export const getInterests = async () => toInterests(await apiClient('/news/interests/'));
export const getUnreadCount = async () => pickNumber(await apiClient('/news/unread-count/'), ['unread']);

const isPushed = (answer: unknown, otherwise: boolean) => {
  const sent = asRecord(answer)?.push_enabled;
  return typeof sent === 'boolean' ? sent : otherwise;
};
export const getPushPreference = async () => isPushed(await apiClient('/news/push-preference/'), false);

const put = (address: string, body: object) =>
  apiClient(address, { method: 'PUT', body: JSON.stringify(body) });
const post = (address: string, body?: object) =>
  apiClient(address, { method: 'POST', body: body && JSON.stringify(body) });

export const putPushPreference = async (enabled: boolean) =>
  isPushed(await put('/news/push-preference/', { push_enabled: enabled }), enabled);
/** Takes all categories that the reader doesn't want to see. */
export const putInterests = async (muted: readonly number[]) =>
  toInterests(await put('/news/interests/', { disabled_category_ids: muted }));

type Tapped = Pick<NewsPost, 'id'>;
/** The server turns both round: the same call likes and unlikes. */
export const likePost = ({ id }: Tapped) => post(path`/news/like/${id}/`);
export const savePost = ({ id }: Tapped) => post(path`/news/${id}/save/`);
export const setPostHidden = ({ id, hidden }: { id: string; hidden: boolean }) =>
  apiClient(path`/news/${id}/hide/`, { method: hidden ? 'POST' : 'DELETE' });
export const markRead = ({ id }: Tapped) => post(path`/news/${id}/read/`);
export const markAllRead = () => post('/news/read-all/');
export const setRsvp = ({ id, status }: { id: string; status: RsvpStatus }) =>
  post(path`/news/${id}/rsvp/`, { status });

export const getComments = async (postId: string, page: number) =>
  toPage(await apiClient(path`/news/${postId}/comments/` + queryString({ page })), toComment);
export const addComment = async (postId: string, content: string) =>
  toComment(
    unwrap(
      await apiClient(path`/news/${postId}/comments/`, {
        method: 'POST',
        addsRecord: true,
        body: JSON.stringify({ content }),
      }),
    ),
    0,
  );
export const deleteComment = (id: string) => apiClient(path`/news/comments/${id}/`, { method: 'DELETE' });

/** The title, the text, what else a new post has, and its attachments. */
function formOf(input: NewsPostUpdateInput, more: Record<string, string | undefined> = {}): FormData {
  const form = new FormData();
  const fields = { title: input.title.trim(), content: input.content.trim(), ...more };
  for (const [name, value] of Object.entries({ ...fields, event_date: input.eventDate })) {
    if (value) form.append(name, value);
  }
  for (const image of input.images) appendFile(form, 'images', image);
  appendFile(form, 'file', input.file);
  return form;
}

export const createPost = (input: NewsPostInput) =>
  apiClient('/news/add/', {
    method: 'POST',
    addsRecord: true,
    body: formOf(input, {
      is_pinned: String(input.isPinned),
      category_id: input.categoryId === null ? undefined : String(input.categoryId),
      summary: input.summary.trim(),
    }),
  });
export const updatePost = ({ id, ...input }: NewsPostUpdateInput & { id: string }) =>
  apiClient(path`/news/update/${id}/`, { method: 'PUT', body: formOf(input) });
export const deletePost = (id: string) => apiClient(path`/news/delete/${id}/`, { method: 'DELETE' });
