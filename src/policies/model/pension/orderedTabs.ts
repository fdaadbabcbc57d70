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

/** Tabs of savings and pension policies, in their order. Other tabs are left out. */
export const getOrderedTabs = <Tab extends { key: string }>(tabs: Tab[]) =>
  order.flatMap((key) => tabs.filter((tab) => tab.key === key));
