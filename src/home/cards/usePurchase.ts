import { getUserInformation } from '@/access/selectors';
import { Analytics } from '@/core/analytics/analytics';
import { encryptAndOpenLoading } from '@/core/encryption/actions';
import { webViewLink } from '@/core/links/webViewLink';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import type { InsuranceButtonModel } from '@/policies/model/cards/insuranceButton';
import { AdditionalInfoModel } from '@/policies/model/additionalInfo/additionalInfo';

const openSite = (app: string) =>
  navigateTo(Screens.webPage, {
    uri: webViewLink({ relativePath: '', params: { utm_term: '', utm_campaign: '', app } }),
  });

/** Completes the purchase of a policy on the company's site. */
export const usePurchase = () => {
  const dispatch = useAppDispatch();
  const user = useAppSelector(getUserInformation);

  return ({ info }: InsuranceButtonModel, key: string) => {
    if (!user) return;
    Analytics.generic.purchaseDone();
    const { requests } = new AdditionalInfoModel(info, user, key);
    dispatch(encryptAndOpenLoading(requests?.webView?.(), openSite, key));
  };
};
