import { formatToItalianEuroCurrency } from '@/core/formatters/amounts';
import { isTicked, readChoices } from '../form/values';
import type { HomeValues, Translate } from './homeUpdate';

const withEuro = (typed?: string) =>
  typed ? { description: formatToItalianEuroCurrency(typed, '%n %u'), typed } : undefined;

/** Some labels differ from those of the fields, because the agency expects other names. */
export const getHumanFriendlyForm = (values: HomeValues, t: Translate) => ({
  Operazione: values.type,
  'Tipologia comproprietario': values.coOwnerType,
  'Dettaglio comproprietario altro': values.otherCoOwnerTypeDetail,
  'Indirizzo immobile': values.address,
  'Città immobile': values.city,
  'CAP immobile': values.cap,
  'Anno di costruzione': values.builtDate,
  'Superficie in MQ': values.mq,
  'Piano di locazione': values.locationPlan,
  'Tipo di proprietà': values.propertyType,
  Comproprietà: t(isTicked(values.isCoOwned) ? 'common.yes' : 'common.no'),
  'Valore commerciale': withEuro(values.commercialValue),
  'Valore ricostruzione': withEuro(values.reconstructionValue),
  'Valore complessivo contenuto': withEuro(values.totalContentValue),
  'Valore contenutoAsportabile': withEuro(values.theftContentValue),
  'Valore contenuto cristalli': withEuro(values.cristalContentValue),
  'Valore contenuto assicurabile': withEuro(values.guaranteeContentValue),
  'Massimale responsabilità civile': values.rcCoverageMaximal,
  'Massimale tutela legale': values.legalTutelageCoverageMaximal,
  'Garanzie selezionate': readChoices(values.guarantees).join(', '),
  'Dettaglio garanzia fuoco': values.fireGuaranteeDetail,
  'Causali selezionate': readChoices(values.causals).join(', '),
  'Dettaglio causale altro': values.otherCausalDetail,
  Messaggio: values.message,
});
