import { asRecord, pickString } from '@/core/readers';

import type { NewsPost } from '../records';

/** What a post says on a screen of its own. It travels in the address, so that visitors need no other call. */
export interface SharedPost {
  title: string;
  text: string;
  image: string;
  date: string;
  category: string;
  pinned: boolean;
}

export const toShared = (post: NewsPost): SharedPost => ({
  title: post.title,
  text: post.content || post.summary,
  image: post.images[0] ?? '',
  date: post.publicationDate,
  category: post.category?.name ?? '',
  pinned: post.isPinned,
});

/** Anybody can write an address: what is no post is none. */
export function readShared(item: string): SharedPost | null {
  try {
    const post = asRecord(JSON.parse(item));
    const title = pickString(post, ['title']);
    if (!title) return null;
    return {
      title,
      text: pickString(post, ['text']),
      image: pickString(post, ['image']),
      date: pickString(post, ['date']),
      category: pickString(post, ['category']),
      pinned: post?.pinned === true,
    };
  } catch {
    return null;
  }
}
