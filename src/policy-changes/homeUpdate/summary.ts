import { formatToItalianEuroCurrency } from '@/core/formatters/amounts';
import { isTicked, readChoices } from '../form/values';
import type { HumanFriendlyForm } from '../summary/changeRequest';
import type { HomeId, HomeValues, Translate } from './homeUpdate';

const withEuro = (typed?: string) =>
  typed ? { description: formatToItalianEuroCurrency(typed, '%n %u'), typed } : undefined;

/** Some labels differ from those of the fields, because the agency expects other names. */
export const getHumanFriendlyForm = (values: HomeValues, t: Translate): HumanFriendlyForm<HomeId> => ({
  type: ['Operazione', values.type],
  coOwnerType: ['Tipologia comproprietario', values.coOwnerType],
  otherCoOwnerTypeDetail: ['Dettaglio comproprietario altro', values.otherCoOwnerTypeDetail],
  address: ['Indirizzo immobile', values.address],
  city: ['Città immobile', values.city],
  cap: ['CAP immobile', values.cap],
  builtDate: ['Anno di costruzione', values.builtDate],
  mq: ['Superficie in MQ', values.mq],
  locationPlan: ['Piano di locazione', values.locationPlan],
  propertyType: ['Tipo di proprietà', values.propertyType],
  isCoOwned: ['Comproprietà', t(isTicked(values.isCoOwned) ? 'common.yes' : 'common.no')],
  commercialValue: ['Valore commerciale', withEuro(values.commercialValue)],
  reconstructionValue: ['Valore ricostruzione', withEuro(values.reconstructionValue)],
  totalContentValue: ['Valore complessivo contenuto', withEuro(values.totalContentValue)],
  theftContentValue: ['Valore contenutoAsportabile', withEuro(values.theftContentValue)],
  cristalContentValue: ['Valore contenuto cristalli', withEuro(values.cristalContentValue)],
  guaranteeContentValue: ['Valore contenuto assicurabile', withEuro(values.guaranteeContentValue)],
  rcCoverageMaximal: ['Massimale responsabilità civile', values.rcCoverageMaximal],
  legalTutelageCoverageMaximal: ['Massimale tutela legale', values.legalTutelageCoverageMaximal],
  isChangeLocationWithGuaranteesToo: null,
  guarantees: ['Garanzie selezionate', readChoices(values.guarantees).join(', ')],
  fireGuaranteeDetail: ['Dettaglio garanzia fuoco', values.fireGuaranteeDetail],
  causals: ['Causali selezionate', readChoices(values.causals).join(', ')],
  otherCausalDetail: ['Dettaglio causale altro', values.otherCausalDetail],
  message: ['Messaggio', values.message],
});
