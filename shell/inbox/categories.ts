import { colors } from '@/theme';
import type { IconName } from '@/ui/base/Icon';

import type { Notification } from './records';

type Color = keyof typeof colors;
type Category = [words: RegExp, icon: IconName, tint: Color, ink: Color];

/** The first that fits counts. */
const CATEGORIES: Category[] = [
  [/match|game|fixture|opponent|scor/, 'emoji_events', 'tintGold', 'accentInk'],
  [/injur|medical|physio|health|treatment/, 'medical_services', 'tintRed', 'red'],
  [/contract|document|certificate/, 'description', 'tintBlue', 'blueDeep'],
  [/reserv|booking|court|event/, 'event_available', 'tintPurple', 'purple'],
  [/player|registrat|academy|coach|member|team|parent/, 'group', 'tintGreen', 'green'],
  [/order|food|caf|payment|wallet/, 'restaurant', 'tintOrange', 'orange'],
  [/kpi|performance|attendance|plan|nutrition|development/, 'trending_up', 'tintNavy', 'brandInk'],
];

const OTHER: Category = [/./, 'notifications', 'tintNavy', 'brandInk'];

/** The server's types are free text, so what a notification is about is told by the words in it. */
export function lookOf({ type, title }: Notification) {
  const text = `${type} ${title}`.toLowerCase();
  const [, icon, tint, ink] = CATEGORIES.find(([words]) => words.test(text)) ?? OTHER;
  return { icon, tint: colors[tint], ink: colors[ink] };
}
