import { Tabs } from '../detail/tabs';

const order: string[] = [
  Tabs.funds,
  Tabs.registry,
  Tabs.guarantess,
  Tabs.additionalInfo,
  Tabs.documents,
  Tabs.otherDocuments,
  Tabs.news,
];

/** The tabs of a policy that the customer invests in; others than these it doesn't have. */
export const getOrderedTabs = <Tab extends { key: string }>(tabs: Tab[]) =>
  order.flatMap((key) => tabs.filter((tab) => tab.key === key));
