import type { NotificationListItem } from './notification';

export interface NotificationSection {
  /** `title` is the date as the backend sends it. */
  title: string;
  data: NotificationListItem[];
}

/** Groups the notifications by date and keeps their order. */
export const toSections = (items: readonly NotificationListItem[]): NotificationSection[] => {
  const byDate = new Map<string, NotificationListItem[]>();
  items.forEach((item) => byDate.set(item.date, [...(byDate.get(item.date) ?? []), item]));
  return [...byDate].map(([title, data]) => ({ title, data }));
};
