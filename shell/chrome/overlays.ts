import { lazy } from 'react';

// A browser loads them apart from the first screen.
const loadProfile = () => import('./profile/ProfileSheet');
const loadInbox = () => import('@/shell/inbox/NotificationsPanel');
const loadComposer = () => import('@/shell/announcements/CreateAnnouncementModal');

export const ProfileSheet = lazy(async () => ({ default: (await loadProfile()).ProfileSheet }));
export const NotificationsPanel = lazy(async () => ({ default: (await loadInbox()).NotificationsPanel }));
export const CreateAnnouncementModal = lazy(async () => ({
  default: (await loadComposer()).CreateAnnouncementModal,
}));

/** So that they open at the first tap, also where the connection has gone meanwhile. */
export const loadOverlays = () => Promise.all([loadProfile(), loadInbox(), loadComposer()]);
