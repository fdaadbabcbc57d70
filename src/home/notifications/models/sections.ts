import type { NotificationListItem } from './notification';

export interface NotificationSection {
  /** The date, as the backend writes it. */
  title: string;
  data: NotificationListItem[];
}

/** By date, in the order in which each date comes first. */
export const toSections = (items: readonly NotificationListItem[]): NotificationSection[] => {
  const byDate = new Map<string, NotificationListItem[]>();
  items.forEach((item) => byDate.set(item.date, [...(byDate.get(item.date) ?? []), item]));
  return [...byDate].map(([title, data]) => ({ title, data }));
};
