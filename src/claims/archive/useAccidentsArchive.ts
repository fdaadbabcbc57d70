import { useState } from 'react';
import { Analytics } from '@/core/analytics/analytics';
import { openOnTop } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { getArchiveAccidents } from '@/policies/model/selectors/claims';
import type { AccidentModel } from '@/policies/model/claims/accident';
import { ALL, listCategories } from './categories';

interface ChosenInsurance {
  insuranceKey: string;
  title: string;
}

export const useAccidentsArchive = () => {
  const sections = useAppSelector(getArchiveAccidents);
  const [category, setCategory] = useState(ALL);
  const [insurance, setInsurance] = useState<ChosenInsurance>();
  const accidents = sections.flatMap(({ data }) => data);

  const isWanted = ({ insuranceCategory, insuranceKey }: AccidentModel) =>
    (category === ALL || String(insuranceCategory) === category) &&
    (!insurance || insuranceKey === insurance.insuranceKey);

  return {
    hasAccidents: accidents.length > 0,
    wanted: sections.map((section) => ({ ...section, data: section.data.filter(isWanted) })),
    filters: {
      category,
      categories: listCategories(accidents),
      onChangeCategory: (value: string) => {
        Analytics.insurance.setFilter(value);
        Analytics.generic.onPressFilter();
        setCategory(value);
      },
      insurance: insurance?.title,
      onSelectInsurancePress: () =>
        openOnTop(Screens.insuranceSelect, {
          callback: (insuranceKey, title = '') => setInsurance({ insuranceKey, title }),
          onSelectActionType: 'accidents',
          insuranceToFilter: [...new Set(accidents.map(({ insuranceKey }) => insuranceKey))],
        }),
      onClearInsurance: () => setInsurance(undefined),
    },
  };
};
