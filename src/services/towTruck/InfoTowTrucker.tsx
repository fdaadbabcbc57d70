import { closeRoute } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Images } from '@/ui/images';
import { InfoPage } from '@/ui/layout/InfoPage';

const steps = [
  'Indica la natura del problema',
  'Conferma la tua posizione',
  'Segui il carroattrezzi nel suo percorso verso di te',
];

export const InfoTowTrucker = ({ route }: RouteProps<'InfoTowTrucker'>) => (
  <InfoPage
    icon={Images.ic_carroattrezzo}
    onUnderstood={() => closeRoute(route.key)}
    steps={steps}
    text="Per iniziare, seleziona il veicolo per cui hai bisogno di assistenza."
    title="Come funziona il servizio carroattrezzi?"
  />
);
