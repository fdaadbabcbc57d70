import { agencies } from '../../samples/access/agencies';
import { carShops } from '../../samples/services/carShops';
import { boxParams, findAround } from '../../samples/services/findAround';
import { liquidationCentres } from '../../samples/services/liquidationCentres';
import type { Call, Endpoint, Endpoints } from '../endpoint';

const agenciesOf = ({ params }: Call) =>
  agencies.filter(({ CodiceCompagnia }) => CodiceCompagnia === params.Compagnia);

const agenciesOnTheMap = (call: Call) =>
  agenciesOf(call).flatMap((record) => {
    const { Latitudine: lat, Longitudine: lng } = record.DatiGeolocalizzazione;
    return lat && lng ? [{ spot: { lat, lng }, record }] : [];
  });

const searchAround = (listAll: (call: Call) => Parameters<typeof findAround>[0]): Endpoint => ({
  method: 'get',
  needs: 'key',
  required: boxParams,
  handler: (call) => findAround(listAll(call), call.params),
});

export const mapEndpoints: Endpoints = {
  'ws/GeolocalizzazioneApp/1.0/GetCarrozzerieByCoordinate': searchAround(() => carShops),
  'ws/GeolocalizzazioneApp/1.0/GetCLDByCoordinate': searchAround(() => liquidationCentres),
  'ws/GeolocalizzazioneApp/1.0/GetAgenziaByCoordECapCRM': searchAround(agenciesOnTheMap),

  'ws/GeolocalizzazioneApp/1.0/GetCLDByCodAgenzia': {
    method: 'get',
    needs: 'key',
    required: ['CodiceAgenzia'],
    handler: ({ params }) =>
      liquidationCentres
        .map(({ record }) => record)
        .filter(({ AgenzieCollegate }) => AgenzieCollegate.includes(params.CodiceAgenzia)),
  },

  'ws/GeolocalizzazioneApp/1.0/GetAgenzieEAgenteCRM': {
    method: 'get',
    needs: 'key',
    handler: (call) =>
      agenciesOf(call).flatMap(({ Agenti, CodiceAgenzia, NomeEnte }) => {
        const DatiAgenziaBase = { CodiceAgenzia, NomeEnte };
        return Agenti.length > 0
          ? Agenti.map((NomeCognomeAgente) => ({ DatiAgenteBase: { NomeCognomeAgente }, DatiAgenziaBase }))
          : [{ DatiAgenziaBase }];
      }),
  },
};
