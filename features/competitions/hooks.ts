/*
 * Connects the calls of the competitions to the query cache, as hooks for reading and writing.
 * What is read of one competition is cached under a key that begins with its source and id,
 * followed by the name of the part. Removals also describe how the cached part looks without the
 * item, and the prefetch fills the same entry that useCompetition reads. Keys must therefore stay
 * in step between the hooks that share them.
 */
import { useIsMutating, useQueryClient } from '@tanstack/react-query';

import { COMPETITION_RECORDS_KEY, COMPETITIONS_KEY } from '@/data/competitions/keys';
import type { CompetitionRef, CompetitionStatus, CompetitionType } from '@/data/competitions/types';
import { useMayRead, useSearch, useSessionQuery, useWrite } from '@/data/shared/hooks';
import { useQuickWrite } from '@/data/shared/quickWrites';
import type { RowId } from '@/data/shared/rows';

import {
  assignPlayers,
  createCompetition,
  createSession,
  deleteCompetition,
  deleteCompetitionMedia,
  deleteSession,
  getCapabilities,
  getCompetitionCoaches,
  getCompetitionKpis,
  getCompetition,
  listCompetitions,
  getKpisBySport,
  getCompetitionMedia,
  getPodium,
  getRoster,
  getSessions,
  removePlayer,
  setCompetitionCoaches,
  setCompetitionKpis,
  setCompetitionStatus,
  setPodium,
  updateCompetition,
  updateSession,
  uploadCompetitionMedia,
} from './calls';
import type { CompetitionMedia, CompetitionMediaUpload } from './records/media';
import type { CompetitionRoster } from './records/people';
import type { CompetitionInput, CompetitionSessionInput, PodiumInput } from './records/writes';

/**
 * The shared beginning of the list keys; the type is added behind it, so each type has its own
 * entries.
 */
const LISTS = [...COMPETITIONS_KEY, 'list'];

/** Everything that is read of one competition begins so. */
const keyOf = ({ source, id }: CompetitionRef) => [...COMPETITION_RECORDS_KEY, source, id];

export function useCompetitions(type: CompetitionType, search: string) {
  return useSearch({
    queryKey: [...LISTS, type],
    search,
    // The signal is handed on so that a search which is no longer wanted can be aborted.
    read: (signal) => listCompetitions({ type, search }, signal),
  });
}

export function useCompetitionCapabilities() {
  // A static stale time keeps the answer from being refetched, even after an invalidation, and the
  // infinite gcTime keeps it cached while no component uses it.
  return useSessionQuery({
    queryKey: [...COMPETITIONS_KEY, 'capabilities'],
    queryFn: getCapabilities,
    staleTime: 'static',
    gcTime: Infinity,
  });
}

/** Empty text while no sport is chosen. */
export function useKpisBySport(sportId: string) {
  // The sport is part of the key, so the KPIs of one sport are never shown for another.
  return useSessionQuery({
    queryKey: [...COMPETITIONS_KEY, 'kpis-by-sport', sportId],
    queryFn: () => getKpisBySport(sportId),
    enabled: sportId !== '',
  });
}

/** Parts that a competition doesn't have aren't asked for. */
function usePart<Data>(
  part: string,
  read: (ref: CompetitionRef) => Promise<Data>,
  ref: CompetitionRef,
  enabled = true,
) {
  // The part comes last in the key, which keeps roster, podium and the others in separate entries
  // under one common prefix. An empty id holds the request back even if the caller enables it.
  return useSessionQuery({
    queryKey: [...keyOf(ref), part],
    queryFn: () => read(ref),
    enabled: ref.id !== '' && enabled,
  });
}

/**
 * The key ends in 'detail', the same as in usePrefetchCompetition.
 */
export const useCompetition = (ref: CompetitionRef) => usePart('detail', getCompetition, ref);

/** Prefetches a competition while the finger is still on the way. */
export function usePrefetchCompetition() {
  const queries = useQueryClient();
  const mayRead = useMayRead();
  // Does nothing for a row without an id or for a user who may not read, so it can be called on
  // any touch.
  return ({ source, id, noId }: CompetitionRef & RowId) => {
    if (!mayRead || noId) return;
    // Must equal the key that usePart builds for the detail; otherwise useCompetition would not
    // find the result and would load it again.
    const queryKey = [...keyOf({ source, id }), 'detail'];
    // The promise is dropped on purpose: prefetchQuery only fills the cache and doesn't throw when
    // the read fails.
    void queries.prefetchQuery({ queryKey, queryFn: () => getCompetition({ source, id }) });
  };
}

/**
 * The caller decides by enabled whether the competition has this part; the same holds for the
 * coaches, podium and sessions.
 */
export const useCompetitionRoster = (ref: CompetitionRef, enabled: boolean) =>
  usePart('roster', getRoster, ref, enabled);
export const useCompetitionCoaches = (ref: CompetitionRef, enabled: boolean) =>
  usePart('coaches', getCompetitionCoaches, ref, enabled);
export const useCompetitionPodium = (ref: CompetitionRef, enabled: boolean) =>
  usePart('podium', getPodium, ref, enabled);
export const useCompetitionSessions = (ref: CompetitionRef, enabled: boolean) =>
  usePart('sessions', getSessions, ref, enabled);
export const useCompetitionGallery = (ref: CompetitionRef) => usePart('media', getCompetitionMedia, ref);

/**
 * Unlike the other optional parts it is read unless the caller turns it off.
 */
export const useCompetitionKpis = (ref: CompetitionRef, enabled = true) =>
  usePart('kpis', getCompetitionKpis, ref, enabled);

export const useCreateCompetition = () => useWrite(createCompetition);

/**
 * The competition comes with each call instead of with the hook, so one hook can serve several of
 * them.
 */
export const useUpdateCompetition = () =>
  useWrite(({ ref, input }: { ref: CompetitionRef; input: CompetitionInput }) =>
    updateCompetition(ref, input),
  );

export const useSetCompetitionStatus = (ref: CompetitionRef) =>
  useWrite((status: CompetitionStatus) => setCompetitionStatus(ref, status));

/**
 * The flag is given at each call, so the same hook can be called a second time with the other
 * value.
 */
export const useDeleteCompetition = (ref: CompetitionRef) =>
  // The first answer may be a question.
  useWrite((withHistory: boolean) => deleteCompetition(ref, withHistory), { heard: false });

export const useAssignPlayers = (ref: CompetitionRef) => useWrite((ids: string[]) => assignPlayers(ref, ids));

export function useRemovePlayer(ref: CompetitionRef) {
  return useQuickWrite({
    mutationKey: [...keyOf(ref), 'removal'],
    write: (id: string) => removePlayer(ref, id),
    // The player's id identifies the record that a removal is about.
    recordOf: (id) => id,
    updates: (id) => [
      {
        queryKey: [...keyOf(ref), 'roster'],
        // Returns a new roster and leaves the cached one untouched. Only the assigned list is
        // filtered; an id that isn't in it changes nothing.
        change: (roster: CompetitionRoster) => ({
          ...roster,
          assigned: roster.assigned.filter((player) => player.id !== id),
        }),
      },
    ],
    queryKey: keyOf(ref),
    heard: 'form.deleted',
  });
}

export const useSetCompetitionCoaches = (ref: CompetitionRef) =>
  useWrite((ids: string[]) => setCompetitionCoaches(ref, ids));

export const useSetPodium = (ref: CompetitionRef) => useWrite((input: PodiumInput) => setPodium(ref, input));

export const useCreateSession = (ref: CompetitionRef) =>
  useWrite((input: CompetitionSessionInput) => createSession(ref, input));

export const useUpdateSession = (ref: CompetitionRef) =>
  useWrite(({ id, input }: { id: string; input: CompetitionSessionInput }) => updateSession(ref, id, input));

export const useDeleteSession = (ref: CompetitionRef) =>
  useWrite((id: string) => deleteSession(ref, id), { heard: 'form.deleted' });

export const useSetCompetitionKpis = (ref: CompetitionRef) =>
  useWrite((ids: string[]) => setCompetitionKpis(ref, ids));

/**
 * Shared by the upload and by useIsUploadingMedia, which counts running uploads under this key. If
 * the two differed, the count would miss them.
 */
const uploadKey = (ref: CompetitionRef) => [...keyOf(ref), 'upload'];

/**
 * The key belongs to the mutation and not to the component, so an upload can still be found after
 * the tab that began it is gone.
 */
export const useUploadCompetitionMedia = (ref: CompetitionRef) =>
  useWrite((upload: CompetitionMediaUpload) => uploadCompetitionMedia(ref, upload), {
    mutationKey: uploadKey(ref),
    refetches: [[...keyOf(ref), 'media']],
    lasts: true,
  });

/** Whether photos or a film are on their way, also those from before the tab was changed. */
export const useIsUploadingMedia = (ref: CompetitionRef) =>
  useIsMutating({ mutationKey: uploadKey(ref) }) > 0;

/**
 * Names one entry of the gallery; the kind is needed because images and videos are separate lists.
 */
export interface MediaItem {
  kind: 'image' | 'video';
  id: string;
}

export function useDeleteCompetitionMedia(ref: CompetitionRef) {
  return useQuickWrite({
    mutationKey: [...keyOf(ref), 'media-removal'],
    write: ({ kind, id }: MediaItem) => deleteCompetitionMedia(ref, kind, id),
    // The kind goes before the id, so image 5 and video 5 become 'image5' and 'video5' and aren't
    // taken for the same record.
    recordOf: ({ kind, id }) => kind + id,
    updates: (item) => [
      { queryKey: [...keyOf(ref), 'media'], change: (media: CompetitionMedia) => withoutMedia(media, item) },
    ],
    queryKey: keyOf(ref),
    heard: 'form.deleted',
  });
}

function withoutMedia({ images, videos }: CompetitionMedia, gone: MediaItem): CompetitionMedia {
  // An item goes only if both kind and id match. Removing video 5 keeps image 5, as the filter for
  // images lets everything through when the kind is video.
  const stays = (kind: MediaItem['kind']) => (item: RowId) => kind !== gone.kind || item.id !== gone.id;
  return { images: images.filter(stays('image')), videos: videos.filter(stays('video')) };
}
