import { REQUEST_CODE } from '@/core/kinds/requestCode';
import { navigateTo } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { otherRequest } from '@/policies/model/detailButtons/pressHandlers/shared';
import { isRequestPending } from '@/requests/statuses/selectors';
import { ServiceOption } from '@/ui/blocks/ServiceOption';
import { Images } from '@/ui/images';
import { GradientPage } from '@/ui/layout/GradientPage';
import { colors } from '@/ui/theme';

/** Other requests of employees about their savings policy. */
export const ChooseOtherRequest = ({ route }: RouteProps<'ChooseOtherRequestEmployee'>) => {
  const { t } = useLocalization();
  const { policy } = route.params;
  const isOtherRequestDisabled = useAppSelector((state) =>
    isRequestPending(state, REQUEST_CODE.otherRequest, policy.number),
  );

  const renderOption = (title: string, onPress: () => void, isLocked = false) => (
    <ServiceOption
      active={!isLocked}
      disabledButton={isLocked}
      disabledIcon
      hasLargeImage
      image={Images.ic_insurance_saves}
      imageStyle={!isLocked && { tintColor: colors.blue_corvena }}
      onPress={onPress}
      title={title}
    />
  );

  return (
    <GradientPage title={t('wft.choose_other_request_title')}>
      {policy.fraction?.toLowerCase() !== 'unico' &&
        renderOption(t('wft.choose_other_request_first_choice'), () =>
          navigateTo(Screens.recurringPremiumVariationEmployee, route.params),
        )}
      {renderOption(t('wft.choose_other_request_second_choice'), () =>
        navigateTo(Screens.changePayee, route.params),
      )}
      {renderOption(t('wft.choose_other_request_third_choice'), () =>
        navigateTo(Screens.changePaymentMethod, { policy, type: 'adherence' }),
      )}
      {renderOption(t('wft.choose_other_request_fourth_choice'), () =>
        navigateTo(Screens.changePaymentMethod, { policy, type: 'variation' }),
      )}
      {renderOption(
        t('openAccident.other'),
        () => navigateTo(Screens.requests, { ...otherRequest, insuranceNumber: policy.number }),
        isOtherRequestDisabled,
      )}
    </GradientPage>
  );
};
