/*
 * Turns the server's untyped news answers into the records that the news hooks hold. toPage reads
 * the frame of a paged answer and maps its rows with the reader it is given, while categories and
 * interests come as whole lists. The row readers go field by field through shared helpers, and a
 * category or an author that is no record becomes null without costing the post. Events build on
 * the reader for posts and leave `isNext` to the caller, because the row alone doesn't tell it.
 */
import { asRecord, pickArray, pickId, pickNumber, pickString, unwrap } from '@/core/server/readers';
import type { PageResult } from '@/data/shared/pages';
import { isSet, textOrNull } from '@/data/shared/readers';
import { rowId } from '@/data/shared/rows';
import type { RowId } from '@/data/shared/rows';
import { localised } from '@/i18n/localised';

export interface NewsCategory {
  id: number;
  name: string;
  slug: string;
  order: number;
}

export interface NewsAuthor {
  id: string;
  name: string;
  avatarUrl: string | null;
}

/** The answers to an invitation, in the order of their buttons. */
export const RSVP_STATUSES = ['going', 'maybe', 'not_going'] as const;
export type RsvpStatus = (typeof RSVP_STATUSES)[number];
/**
 * Follows from the array of statuses: one more status there makes the compiler ask for its count
 * wherever such counts are built, as in toEventItem.
 */
export type RsvpCounts = Record<RsvpStatus, number>;

export interface NewsPost extends RowId {
  title: string;
  /** May hold markup. */
  content: string;
  summary: string;
  images: string[];
  file: string | null;
  publicationDate: string;
  eventDate: string | null;
  isPinned: boolean;
  category: NewsCategory | null;
  author: NewsAuthor | null;
  likeCount: number;
  commentCount: number;
  isLikedByMe: boolean;
  isSavedByMe: boolean;
  isReadByMe: boolean;
}

/** Only the list of events tells who comes. */
export interface NewsEvent extends NewsPost {
  rsvpCounts: RsvpCounts;
  myRsvp: RsvpStatus | null;
  /** The club gives it with the first ones. */
  isNext: boolean;
}

export interface NewsInterest {
  category: NewsCategory;
  isEnabled: boolean;
}

export interface NewsComment extends RowId {
  author: NewsAuthor | null;
  content: string;
  createdAt: string;
}

/**
 * Gives null for anything that is no record. A post then simply has no category, whereas the lists
 * of categories and interests drop the row.
 */
export function toCategory(value: unknown): NewsCategory | null {
  if (!asRecord(value)) return null;
  return {
    id: pickNumber(value, ['id']),
    name: localised(pickString(value, ['name']), pickString(value, ['name_ar'])),
    slug: pickString(value, ['slug']),
    order: pickNumber(value, ['order']),
  };
}

/**
 * Different names for the same picture, handed over together; without a text under any of them the
 * author has no portrait.
 */
const PORTRAITS = ['avatar_url', 'avatar', 'profile_picture', 'profile_photo', 'photo', 'picture'];

function toAuthor(value: unknown): NewsAuthor | null {
  if (!asRecord(value)) return null;
  return {
    id: pickId(value, ['id'], ''),
    name: pickString(value, ['name']),
    avatarUrl: pickString(value, PORTRAITS) || null,
  };
}

/** The first gallery that there is counts, even an empty one; without any picture in it the single one does. */
function imagesOf(row: unknown): string[] {
  // Entries may be plain addresses or records that hold one, even mixed: 'a.jpg' and { url:
  // 'b.jpg' } give two addresses. Entries without an address are dropped before the length is
  // checked, so a gallery of nothing but those falls back to the single picture too.
  const images = pickArray(asRecord(row), ['images', 'image_urls', 'gallery', 'photos'])
    .map((image) => (typeof image === 'string' ? image : pickString(image, ['image', 'url', 'file', 'src'])))
    .filter(Boolean);
  const single = pickString(row, ['image']);
  return images.length > 0 || !single ? images : [single];
}

/**
 * The position only serves rowId; its default lets a single post be read outside a list.
 */
export const toFeedItem = (row: unknown, position = 0): NewsPost => ({
  ...rowId(row, ['id'], position),
  title: pickString(row, ['title']),
  content: pickString(row, ['content']),
  summary: pickString(row, ['summary']),
  images: imagesOf(row),
  file: textOrNull(row, 'file'),
  publicationDate: pickString(row, ['publication_date']),
  eventDate: textOrNull(row, 'event_date'),
  isPinned: isSet(row, 'is_pinned'),
  category: toCategory(asRecord(row)?.category),
  author: toAuthor(asRecord(row)?.author),
  likeCount: pickNumber(row, ['like_count']),
  commentCount: pickNumber(row, ['comment_count']),
  isLikedByMe: isSet(row, 'is_liked_by_me'),
  isSavedByMe: isSet(row, 'is_saved_by_me'),
  isReadByMe: isSet(row, 'is_read_by_me'),
});

export function toEventItem(row: unknown, position: number): Omit<NewsEvent, 'isNext'> {
  const counts = asRecord(row)?.rsvp_counts;
  // Looked up among the known statuses, so an answer that isn't one of them becomes null and can't
  // be used as a key into counts that don't have it.
  const mine = pickString(row, ['my_rsvp']);
  return {
    ...toFeedItem(row, position),
    rsvpCounts: {
      going: pickNumber(counts, ['going']),
      maybe: pickNumber(counts, ['maybe']),
      not_going: pickNumber(counts, ['not_going']),
    },
    myRsvp: RSVP_STATUSES.find((status) => status === mine) ?? null,
  };
}

export const toComment = (row: unknown, position: number): NewsComment => ({
  ...rowId(row, ['id'], position),
  author: toAuthor(asRecord(row)?.author),
  content: pickString(row, ['content']),
  createdAt: pickString(row, ['created_at']),
});

/**
 * A row that gives no category turns into an empty array, which flatMap leaves out, so one bad row
 * doesn't spoil the list.
 */
export const toCategories = (answer: unknown): NewsCategory[] =>
  pickArray(unwrap(answer), []).flatMap((row) => toCategory(row) ?? []);

export const toInterests = (answer: unknown): NewsInterest[] =>
  pickArray(unwrap(answer), []).flatMap((row) => {
    const category = toCategory(asRecord(row)?.category);
    // Enabled unless the server says exactly false: a missing or null flag counts as enabled. An
    // interest without a readable category is dropped, as there would be nothing to name it by.
    return category ? { category, isEnabled: asRecord(row)?.is_enabled !== false } : [];
  });

/** These lists name the number of their next page. */
export function toPage<Row>(
  answer: unknown,
  toRow: (row: unknown, position: number) => Row,
): PageResult<Row> {
  // An answer that is no record still passes through the lines below without throwing here. Only a
  // number counts as the next page: 3 leads on to page 3, while null or a text ends the paging.
  const page = asRecord(answer);
  return {
    items: pickArray(page?.results, []).map(toRow),
    nextPage: typeof page?.next === 'number' ? page.next : null,
    total: pickNumber(page, ['count']),
  };
}
