import { useState } from 'react';
import { editUserProfileLoadingAction } from '@/access/actions/profile';
import { CustomerFallback } from '@/access/customer/CustomerFallback';
import { useCurrentCustomer } from '@/access/customer/useCurrentCustomer';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { isValidPhoneNumber, readStoredPhone } from '@/core/validators/contacts';
import { isTextWithoutQuotes } from '@/core/validators/fields';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { CustomInput, InputType } from '@/ui/inputs/CustomInput';
import { FormPage } from '@/ui/layout/FormPage';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { colors } from '@/ui/theme';

export const EditReferent = ({ route }: RouteProps<'EditReferent'>) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const closeOnce = useCloseOnce(route.key);
  const user = useCurrentCustomer();
  const stored = {
    AgentePersonale: user?.personalAgent ?? '',
    TelefonoAgentePersonale: readStoredPhone(user?.agentPhone),
  };
  const [changes, setChanges] = useState<Partial<typeof stored>>({});
  const referent = { ...stored, ...changes };
  const { AgentePersonale: name, TelefonoAgentePersonale: phone } = referent;

  const change = (id: keyof typeof stored, value: string) => setChanges((last) => ({ ...last, [id]: value }));

  const save = () => closeOnce(() => dispatch(editUserProfileLoadingAction(referent)));

  return (
    <FormPage
      description={t('agency.fillContactPersonData')}
      footer={
        <CustomButton
          buttonStyle={{ backgroundColor: colors.blue_web }}
          disabled={!user || !name || !isTextWithoutQuotes(name) || !isValidPhoneNumber(phone)}
          onPress={save}
          title={t('profile.shared.save')}
        />
      }
      title={t('agency.yourContactPerson')}
    >
      {user ? (
        <>
          <CustomInput
            autoCapitalize="words"
            errorMessage={t('profile.err_wrong_characters')}
            id="AgentePersonale"
            onChangeText={change}
            title={t('agency.contactPersonName')}
            type={InputType.TEXT_WITHOUT_QUOTES}
            value={name}
          />
          <CustomInput
            errorMessage={t('profile.err_wrong_number')}
            id="TelefonoAgentePersonale"
            onChangeText={change}
            title={t('agency.phoneNumber')}
            type={InputType.MOBILE}
            value={phone}
          />
        </>
      ) : (
        <CustomerFallback />
      )}
    </FormPage>
  );
};
