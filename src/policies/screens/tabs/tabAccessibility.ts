import { localeManager } from '@/core/texts/localeManager';
import * as titles from '@/policies/model/vocabulary/tabTitles';
import { joinHint } from '@/ui/accessibility/joinHint';

/** Tabs whose accessibility label includes the number of policies. */
const counted: string[] = [
  titles.AUTOTRAVEL,
  titles.SAVES,
  titles.FAMILY,
  titles.BUSINESS,
  titles.HOME,
  titles.OTHER,
];

export const getPolicyWord = (count?: number) => (count === 1 ? 'polizza' : 'polizze');

export const getTabLabel = (title: string, count?: number) =>
  count !== undefined && counted.includes(title) ? `${title} ${count} ${getPolicyWord(count)}` : title;

export const getTabHint = (title: string, count?: number) => {
  if (title.includes('polizz')) {
    return (
      localeManager('accessibility.this_button_allows_you') +
      localeManager('accessibility.view_insurances_of_type') +
      title
    );
  }
  return joinHint(localeManager('accessibility.to_view'), count === 1 ? 'la polizza' : 'le polizze', title);
};
