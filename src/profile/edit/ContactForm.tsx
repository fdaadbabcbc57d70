import { useState } from 'react';
import { getUserInformation } from '@/access/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { isValidEmail, isValidPhoneNumber, readStoredPhone } from '@/core/validators/contacts';
import { sendRequest } from '@/requests/actions/sending';
import { CustomInput, InputType } from '@/ui/inputs/CustomInput';
import { EditForm, type EditRoute } from './EditForm';

interface Contacts {
  email: string;
  phone: string;
}

/** The agency makes the change, so the customer's record stays as it is. */
export const ContactForm = ({ route }: { route: EditRoute }) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const user = useAppSelector(getUserInformation);
  const [changes, setChanges] = useState<Partial<Contacts>>({});
  const { email, phone }: Contacts = {
    email: user?.email ?? '',
    phone: readStoredPhone(user?.cellPhone),
    ...changes,
  };

  const change = (id: keyof Contacts, text: string) => setChanges((last) => ({ ...last, [id]: text }));
  const getPlaceholder = (name: string) => `${t('common.insert')} ${name}`;

  const send = () =>
    dispatch(
      sendRequest({
        message: `Il Cliente ha richiesto la modifica dei dati di contatto.<br>Email: ${email}<br>Cellulare: ${phone}`,
        requestType: 'edit_contact_data',
      }),
    );

  return (
    <EditForm
      canSave={isValidEmail(email) && isValidPhoneNumber(phone)}
      isChanged={Object.keys(changes).length > 0}
      onSave={send}
      route={route}
    >
      <CustomInput
        errorMessage={t('profile.err_wrong_email')}
        id="email"
        onChangeText={change}
        placeholder={getPlaceholder(t('profile.email_profile'))}
        title={t('profile.email_profile')}
        type={InputType.EMAIL}
        value={email}
      />
      <CustomInput
        errorMessage={t('profile.err_wrong_number')}
        id="phone"
        onChangeText={change}
        placeholder={getPlaceholder(t('profile.cell_phone'))}
        title={t('profile.cell_phone')}
        type={InputType.MOBILE}
        value={phone}
      />
    </EditForm>
  );
};
