import { toFeedItem } from '@/data/news/records';
import type { NewsPost } from '@/data/news/records';
import { sceneAddress } from '@/features/news/shared/Scenery';
import type { Scene } from '@/features/news/shared/Scenery';
import type { Translate } from '@/i18n/translator';

const SAMPLES = [
  { key: 'post1', category: 'catSports', daysAgo: 12, scene: 'hall', pinned: true },
  { key: 'post2', category: 'catSports', daysAgo: 20, scene: 'pool' },
  { key: 'post3', category: 'catSocial', daysAgo: 28, scene: 'lawn' },
  { key: 'post4', category: 'catAnnounce', daysAgo: 6, scene: 'court' },
  { key: 'post5', category: 'catOther', daysAgo: 34, scene: 'night' },
  { key: 'post6', category: 'catSports', daysAgo: 9, scene: 'pitch' },
] as const satisfies { key: string; category: string; daysAgo: number; scene: Scene; pinned?: boolean }[];

const start = new Date();

/** What a club that hasn't written anything yet shows of itself. Their ids count down, so that none is a real post's. */
export const samplePosts = (t: Translate): NewsPost[] =>
  SAMPLES.map(({ key, category, daysAgo, scene, ...more }, place) =>
    toFeedItem({
      id: -1 - place,
      title: t(`discover.demo.${key}Title`),
      summary: t(`discover.demo.${key}Summary`),
      image: sceneAddress(scene),
      publication_date: new Date(
        start.getFullYear(),
        start.getMonth(),
        start.getDate() - daysAgo,
        12,
      ).toISOString(),
      category: { name: t(`discover.demo.${category}`) },
      is_pinned: 'pinned' in more,
    }),
  );
