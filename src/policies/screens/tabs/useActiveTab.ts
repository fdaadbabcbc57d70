import { useState } from 'react';

/** Remembers a tab while others come and go around it. Once it goes itself, the first one takes its place. */
export const useActiveTab = <Tab extends { key: string }>(tabs: readonly Tab[]) => {
  const [chosen, setChosen] = useState<string>();
  const shown = tabs.find(({ key }) => key === chosen) ?? tabs.at(0);
  return [shown, ({ key }: Tab) => setChosen(key)] as const;
};
