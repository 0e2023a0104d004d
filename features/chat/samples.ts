import type { IconName } from '@/shell/uiKit';
import type { colors } from '@/theme';

import type { ChatMessage } from './messages';

type Colour = keyof typeof colors;

export interface ChatConversation {
  id: string;
  kind: 'dm' | 'group' | 'channel';
  name: string;
  /** Under the name: who takes part. */
  members: string;
  icon?: IconName;
  ground: Colour;
  ink: Colour;
  time?: string;
  preview: string;
  unread?: number;
}

export const CHATS: ChatConversation[] = [
  {
    id: 'dm-salma',
    kind: 'dm',
    name: 'Salma Aziz',
    members: 'Online',
    ground: 'navy',
    ink: 'onBrand',
    time: '5m',
    preview: 'See you at the pool at six.',
    unread: 2,
  },
  {
    id: 'group-u14',
    kind: 'group',
    name: 'Under-14 parents',
    members: '24 members',
    icon: 'groups',
    ground: 'tintGold',
    ink: 'accentInk',
    time: '1h',
    preview: 'The bus leaves at 8:15.',
  },
  {
    id: 'dm-omar',
    kind: 'dm',
    name: 'Omar Farouk',
    members: 'Online',
    ground: 'green',
    ink: 'onBrand',
    time: '3h',
    preview: 'Good session today!',
  },
  {
    id: 'dm-lina',
    kind: 'dm',
    name: 'Lina Haddad',
    members: 'Online',
    ground: 'purple',
    ink: 'onBrand',
    time: '1d',
    preview: 'I sent you the form.',
  },
  {
    id: 'group-staff',
    kind: 'group',
    name: 'Coaches',
    members: '11 members',
    icon: 'sports',
    ground: 'tintBlue',
    ink: 'blueDeep',
    time: '2d',
    preview: 'Hall 2 is free on Thursday.',
  },
];

const channel = (
  id: string,
  name: string,
  members: number,
  preview: string,
  unread?: number,
): ChatConversation => ({
  id,
  kind: 'channel',
  name,
  members: `${members} members`,
  icon: 'tag',
  ground: 'tintNavy',
  ink: 'brandInk',
  preview,
  unread,
});

export const CHANNELS: ChatConversation[] = [
  channel('channel-matchday', 'matchday', 412, 'Gates open at five.', 4),
  channel('channel-academy', 'academy', 268, 'New training plan is out.'),
  channel('channel-lostfound', 'lostfound', 530, 'A blue towel is at the front desk.', 1),
  channel('channel-running', 'running', 96, 'Sunday, 6:30, main gate.'),
];

export interface ChatRequest {
  name: string;
  role: string;
  time: string;
  preview: string;
  ground: Colour;
}

export const REQUESTS: ChatRequest[] = [
  {
    name: 'Yara Nasser',
    role: 'Parent, swimming',
    time: '20m',
    preview: 'Hello, may I ask about the trial lesson?',
    ground: 'blueDeep',
  },
  {
    name: 'Tarek Salem',
    role: 'Member',
    time: '4h',
    preview: 'Are you still looking for a tennis partner?',
    ground: 'orange',
  },
  {
    name: 'Mona Khalil',
    role: 'Physiotherapist',
    time: '2d',
    preview: 'I would like to go through the exercises with you.',
    ground: 'green',
  },
];

type Line = [author: 'me' | 'them', text: string, time: string, dateLabel: string, senderName?: string];

const thread = (conversationId: string, lines: Line[]): ChatMessage[] =>
  lines.map(([author, text, time, dateLabel, senderName], place) => ({
    id: `s${place + 1}`,
    conversationId,
    author,
    text,
    time,
    dateLabel,
    senderName,
  }));

/** What a thread begins with, until the club's server has answered. */
export const SEED_MESSAGES: Record<string, ChatMessage[]> = {
  'dm-salma': thread('dm-salma', [
    ['them', 'Are you coming to training today?', '16:40', 'Today'],
    ['me', 'Yes, a bit later.', '16:42', 'Today'],
    ['them', 'See you at the pool at six.', '16:45', 'Today'],
  ]),
  'group-u14': thread('group-u14', [
    ['them', 'Who can drive on Saturday?', '19:05', 'Yesterday', 'Hana Saleh'],
    ['me', 'I have three seats.', '08:10', 'Today'],
    ['them', 'The bus leaves at 8:15.', '08:30', 'Today', 'Omar Farouk'],
  ]),
  'channel-matchday': thread('channel-matchday', [
    ['them', 'Our handball team plays tonight.', '12:00', 'Today', 'Front Office'],
    ['them', 'Gates open at five.', '12:05', 'Today', 'Salma Aziz'],
  ]),
};
