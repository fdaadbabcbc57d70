import { SearchBarType } from '@/ui/search/searchProps';
import { agencyBar } from './agency';
import { agentBar } from './agent';
import { locationBar } from './location';
import { nationBar } from './nation';

export const searchBars = {
  [SearchBarType.location]: locationBar,
  [SearchBarType.agent]: agentBar,
  [SearchBarType.agency]: agencyBar,
  [SearchBarType.nation]: nationBar,
};
