import { isLusentaBuild } from '@/core/configuration/native';
import { RemoteConfValues as keys, type RemoteKey } from '@/core/configuration/remoteKeys';
import { type ProductArea, ProductAreas as areas } from '@/core/kinds/productAreas';
import type { ImageKey } from '@/ui/images';

interface QuotationCard {
  title: ProductArea;
  image: ImageKey;
  remoteKey: RemoteKey;
}

const quotationCardData: readonly QuotationCard[] = [
  { title: areas.AUTO, image: 'ic_preventivazione_auto', remoteKey: keys.autoEstimator },
  { title: areas.HOME, image: 'ic_preventivazione_casa', remoteKey: keys.homeEstimator },
  { title: areas.HEALTH, image: 'ic_preventivazione_salute', remoteKey: keys.healthEstimator },
  { title: areas.FAMILY, image: 'ic_preventivazione_famiglia', remoteKey: keys.familyEstimator },
  { title: areas.TRAVEL, image: 'ic_preventivazione_viaggio', remoteKey: keys.travelEstimator },
  { title: areas.PROVIDENCE, image: 'ic_preventivazione_previdenza', remoteKey: keys.previdenceEstimator },
  { title: areas.LIFE, image: 'ic_preventivazione_vita', remoteKey: keys.lifeEstimator },
];

/** Each company lacks one of the products. */
export const selectItems = () => {
  const missing = isLusentaBuild() ? areas.FAMILY : areas.LIFE;
  return quotationCardData.filter(({ title }) => title !== missing);
};
