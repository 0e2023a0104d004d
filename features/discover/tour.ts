import { asRecord, extractList, pickArray, pickId, pickString } from '@/core/server/readers';
import { sceneAddress } from '@/features/news/shared/Scenery';
import { activeBrand } from '@/theme/brands';

export const CLUB_NAME = activeBrand.displayName;
export const CLUB_SHORT_NAME = activeBrand.shortName;

export interface TourStory {
  id: string;
  title: string;
  image: string;
}

export interface TourStop extends TourStory {
  description: string;
}

export interface TourFeatured {
  tag: string;
  title: string;
  subtitle: string;
  image: string;
  videoUrl: string;
}

export interface ClubTour {
  videoUrl: string;
  featured: TourFeatured | null;
  stories: TourStory[];
  stops: TourStop[];
}

const PICTURES = ['image', 'image_url', 'photo'];

const toTourStop = (row: unknown, position: number): TourStop => ({
  id: pickId(row, ['id', 'pk', 'slug'], `s${position}`),
  title: pickString(row, ['title', 'name', 'label'], '—'),
  description: pickString(row, ['description', 'summary', 'caption']),
  image: pickString(row, PICTURES),
});

const toTourStory = (row: unknown, position: number): TourStory => ({
  id: pickId(row, ['id', 'pk', 'slug'], `st${position}`),
  title: pickString(row, ['title', 'name', 'label']),
  image: pickString(row, [...PICTURES, 'thumbnail']),
});

/** What a tour lacks comes from its stops. */
export function toClubTour(tour: unknown): ClubTour {
  const videoUrl = pickString(tour, ['video_url', 'tour_url', 'youtube_url']);
  const stops = extractList(tour, ['stops', 'areas', 'gallery', 'results', 'items']).map(toTourStop);
  const stories = pickArray(tour, ['stories', 'highlights', 'coverage'])
    .map(toTourStory)
    .filter(({ image }) => image);
  const featured = asRecord(asRecord(tour)?.featured);
  const [first] = stops;
  return {
    videoUrl,
    featured:
      featured || first
        ? {
            tag: pickString(featured, ['tag', 'label', 'badge'], 'Featured today'),
            title: pickString(featured, ['title', 'name'], first?.title ?? 'Club Tour'),
            subtitle: pickString(featured, ['subtitle', 'description', 'summary'], first?.description),
            image: pickString(featured, ['image', 'image_url', 'photo', 'banner'], first?.image),
            videoUrl: pickString(featured, ['video_url', 'tour_url'], videoUrl),
          }
        : null,
    stories: stories.length > 0 ? stories : stops.map(({ id, title, image }) => ({ id, title, image })),
    stops,
  };
}

/** The tour that every build brings along, whatever the club's server has. */
const BUILT_IN = {
  video_url: activeBrand.film,
  featured: {
    tag: CLUB_NAME,
    title: `Welcome to ${CLUB_SHORT_NAME}`,
    subtitle: 'Twelve sports, three grounds and room for everybody who wants to move.',
    image: sceneAddress('lawn'),
  },
  stories: [
    { id: 'matchday', title: 'Match day', image: sceneAddress('night') },
    { id: 'morning', title: 'Early lanes', image: sceneAddress('pool') },
    { id: 'juniors', title: 'Juniors', image: sceneAddress('pitch') },
    { id: 'finals', title: 'Finals', image: sceneAddress('hall') },
    { id: 'sunset', title: 'Sunset tennis', image: sceneAddress('court') },
    { id: 'family', title: 'Family day', image: sceneAddress('lawn') },
    { id: 'camp', title: 'Summer camp', image: sceneAddress('pitch') },
  ],
  stops: [
    {
      id: 1,
      title: 'Main pitch',
      description: 'Natural grass and floodlights, home of our football teams.',
      image: sceneAddress('pitch'),
    },
    {
      id: 2,
      title: 'Pool',
      description: 'Eight lanes of fifty metres, and a warm one for the youngest.',
      image: sceneAddress('pool'),
    },
    {
      id: 3,
      title: 'Clay courts',
      description: 'Six courts, open from the first light until late.',
      image: sceneAddress('court'),
    },
    {
      id: 4,
      title: 'Sports hall',
      description: 'Basketball, volleyball and handball under one roof.',
      image: sceneAddress('hall'),
    },
    {
      id: 5,
      title: 'The lawn',
      description: 'Shade, coffee and a view of every training.',
      image: sceneAddress('lawn'),
    },
    {
      id: 6,
      title: 'Evening matches',
      description: 'Come as you are: members’ friends are welcome.',
      image: sceneAddress('night'),
    },
  ],
};

export const clubTour: ClubTour = toClubTour(BUILT_IN);
export const tourVideo = clubTour.featured?.videoUrl || clubTour.videoUrl;
