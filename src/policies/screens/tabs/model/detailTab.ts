import type { Tabs } from '@/policies/model/detail/tabs';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import type { ImageKey } from '@/ui/images';

export interface ValueRow {
  label: string;
  value?: string;
  loading?: boolean;
}

export interface FundRow {
  title?: string;
  totalValue?: string;
  data: ValueRow[];
}

/** An entry with `loading` or `error` represents the whole list. */
export interface DocumentEntry {
  title?: string;
  link?: string;
  loading?: boolean;
  error?: boolean;
}

interface Contents {
  [Tabs.registry]: ValueRow[];
  [Tabs.guarantess]: InsuranceDetailModel['guarantees'];
  [Tabs.funds]: FundRow[];
  /** Documents of the contract, then related documents. */
  [Tabs.documents]: [DocumentEntry[], DocumentEntry[]];
  [Tabs.otherDocuments]: DocumentEntry[];
  [Tabs.news]: DocumentEntry[];
  [Tabs.additionalInfo]: ValueRow[];
}

export type TabKey = keyof Contents;

export type DetailTab<Key extends TabKey = TabKey> = {
  [Kind in Key]: { key: Kind; title: string; icon: ImageKey; data: Contents[Kind]; loading?: boolean };
}[Key];
