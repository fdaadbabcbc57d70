import { matchesText } from '@/ui/search/matches';
import { setAgentsFilter, setSearchAgent } from '../../map/actions';
import type { SearchBar } from './searchBar';

export const agentBar: SearchBar = {
  placeholder: () => 'Inserisci un agente',
  field: 'searchAgent',
  setText: setSearchAgent,
  highlightMatch: true,
  suggest: (text, show, { getState }) =>
    show(
      getState()
        .geolocator.agents.filter(({ name }) => matchesText(name, text))
        .map(({ name, agencyCode }) => ({ label: name, value: agencyCode })),
    ),
  choose: ({ label, value }, { dispatch }) => {
    dispatch(setSearchAgent(label));
    dispatch(setAgentsFilter({ name: label, agencyCode: value }));
  },
};
