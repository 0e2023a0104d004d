import type { Club } from '../../club';
import { clockTime } from '../../dates';
import { text } from '../../fields';
import { blank, check, type ClubApp } from '../../http';

interface Message {
  id: string;
  conversationId: string;
  author: 'me' | 'them';
  senderName?: string;
  text: string;
  time: string;
  dateLabel: string;
}

const seedConversations = (_club: Club) => new Map<string, Message[]>();

type Line = [author: 'me' | 'them', text: string, time: string, sender?: string, day?: string];

/** What has been said before, in the conversations that every member has. */
const said: Record<string, Line[]> = {
  'dm-salma': [
    ['them', 'Are you coming to training today?', '16:40'],
    ['me', 'Yes, a bit later.', '16:42'],
    ['them', 'See you at the pool at six.', '16:45'],
  ],
  'group-u14': [
    ['them', 'Who can drive on Saturday?', '19:05', 'Hana Saleh', 'Yesterday'],
    ['me', 'I have three seats.', '08:10'],
    ['them', 'The bus leaves at 8:15.', '08:30', 'Omar Farouk'],
  ],
  'channel-matchday': [
    ['them', 'Our handball team plays tonight.', '12:00', 'Front Office'],
    ['them', 'Gates open at five.', '12:05', 'Salma Aziz'],
  ],
};

/** Each member has threads of their own; the club keeps what they write. */
export function conversationCalls(app: ClubApp, club: Club) {
  const path = '/conversations/:id/messages';
  const threadOf = (member: number, id: string) => {
    const threads = club.data(seedConversations);
    const begun = (said[id] ?? []).map(
      ([author, words, time, senderName, day = 'Today'], place): Message => ({
        id: `s${place + 1}`,
        conversationId: id,
        author,
        senderName,
        text: words,
        time,
        dateLabel: day,
      }),
    );
    const thread = threads.get(`${member}/${id}`) ?? begun;
    threads.set(`${member}/${id}`, thread);
    return thread;
  };

  app.get(path, (c) => c.json(threadOf(c.get('me').id, c.req.param('id'))));
  app.post(path, (c) => {
    const words = text(c.get('body').text);
    check({ text: !words && blank });
    const thread = threadOf(c.get('me').id, c.req.param('id'));
    thread.push({
      id: `m${thread.length + 1}`,
      conversationId: c.req.param('id'),
      author: 'me',
      text: words,
      time: clockTime(club.now()),
      dateLabel: 'Today',
    });
    return c.json(thread.at(-1));
  });
}
