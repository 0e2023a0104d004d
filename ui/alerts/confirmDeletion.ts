import { askFirst } from './askFirst';

export const confirmDeletion = (title: string, message: string, act: () => unknown): void =>
  askFirst({ title, message, act });
