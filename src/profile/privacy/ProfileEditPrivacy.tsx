/*
 * Lets the customer review the privacy consents and saves them as one change of the profile. The
 * latest consents feed a draft, PrivacyChoice edits it through the store, and the save button
 * sends all its flags together. Until there is a customer, and then until the consents have been
 * read, a fallback takes the place of the choice.
 */
import { editUserProfileLoadingAction } from '@/access/actions/profile';
import { CustomerFallback } from '@/access/customer/CustomerFallback';
import { getUserInformation } from '@/access/selectors';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { usePrivacyDraft } from '@/requests/privacy/usePrivacyDraft';
import { Card } from '@/ui/blocks/Card';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { FormPage } from '@/ui/layout/FormPage';
import { FieldsFallback } from '@/ui/loading/FieldsFallback';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { PrivacyChoice } from './PrivacyChoice';
import { useLatestConsents } from './useLatestConsents';

/** Privacy consents. Changes are kept in a draft until the customer saves them. */
export const ProfileEditPrivacy = ({ route }: RouteProps<'ProfileEditPrivacy'>) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const closeOnce = useCloseOnce(route.key);
  const hasCustomer = useAppSelector(getUserInformation) !== undefined;
  // While consents is undefined, hasFailed decides whether the fallback shows loading or a failure
  // that can be retried.
  const { consents, hasFailed, retry } = useLatestConsents();
  // Saving needs this draft and is blocked while FlagPrivacyDatiPersonali is '0'; the other flags
  // may be denied.
  const flags = usePrivacyDraft(consents);

  return (
    <FormPage
      description={t('profile.edit_privacy_subtitle')}
      footer={
        <CustomButton
          disabled={!flags || flags.FlagPrivacyDatiPersonali === '0'}
          onPress={() => closeOnce(() => dispatch(editUserProfileLoadingAction({ ...flags })))}
          title={t('profile.shared.save')}
        />
      }
      title={t('profile.edit_privacy_access_data')}
    >
      {!hasCustomer && <CustomerFallback />}
      {hasCustomer && !consents && <FieldsFallback isLoading={!hasFailed} load={retry} />}
      {consents && (
        <Card>
          <PrivacyChoice invitation="se vuoi esprimere i consensi singolarmente, clicca su" />
        </Card>
      )}
    </FormPage>
  );
};
