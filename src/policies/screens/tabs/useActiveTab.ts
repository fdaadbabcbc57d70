import { useState } from 'react';

/**
 * Remembers the active tab while other tabs appear or disappear. If it disappears itself, the first tab
 * becomes active.
 */
export const useActiveTab = <Tab extends { key: string }>(tabs: readonly Tab[]) => {
  const [chosen, setChosen] = useState<string>();
  const shown = tabs.find(({ key }) => key === chosen) ?? tabs.at(0);
  return [shown, ({ key }: Tab) => setChosen(key)] as const;
};
