/*
 * Describes the contact options as data that the screen filters, draws and runs through `open`.
 * `callUs` logs an event and dials a number from the company data, and `openChat` chooses between
 * an alert and the chat page. Both read the configuration when they run, not when the module
 * loads, so later changes count.
 */
import { Analytics } from '@/core/analytics/analytics';
import { ClientService } from '@/core/analytics/generic';
import { AppointmentType } from '@/core/analytics/profile';
import { getActiveValues } from '@/core/configuration/activeValues';
import { getCompanyData } from '@/core/configuration/getCompanyData';
import { openPhone } from '@/core/links/contacts';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { TextKey } from '@/core/texts/textKey';
import { showAlert } from '@/platform/window/alert';
import type { ImageKey } from '@/ui/images';
import { colors } from '@/ui/theme';

interface Contact {
  /**
   * Also the React key of the card, so it must be unique within a list.
   */
  title: TextKey;
  /** Defaults to the phone number of the customer service. */
  description?: TextKey;
  image: ImageKey;
  /**
   * Colour for the image, applied only while the card is active.
   */
  tint?: string;
  /**
   * Ignores the opening hours, both for the look of the card and for the press.
   */
  isAlwaysActive?: true;
  /** Only shown to customers with the service for fire and water damage. */
  isForDrenvo?: true;
  open: (isDemo: boolean) => void;
}

export const callUs = (
  event: ClientService,
  phone: 'accidentPhone' | 'fireAndWaterPhone' | 'supportPhone',
) => {
  Analytics.generic.clientService(event);
  void openPhone(getCompanyData()[phone]);
};

/** Only the demo has a chat so far. */
const openChat = (isDemo: boolean) => {
  // Only `disabled` stops here, before the event is logged. With another value, or none, the press
  // is logged, but a page opens just in the demo.
  if (getActiveValues().chat_operatore === 'disabled')
    return showAlert('Questa funzionalità sarà presto disponibile', 'Non perdere il prossimo aggiornamento!');
  Analytics.generic.clientService(ClientService.chat);
  if (isDemo) navigateTo(Screens.webPage, { uri: 'bandyer' });
};

/** Contact options of the customer service, by reason. */
export const contacts: Record<'accident' | 'needInfo', Contact[]> = {
  accident: [
    {
      title: 'services.clientServices.callUsFireFlood',
      description: 'services.clientServices.callUsTime',
      image: 'ic_telefono',
      isForDrenvo: true,
      open: () => callUs(ClientService.fire, 'fireAndWaterPhone'),
    },
    {
      title: 'services.clientServices.chatWithUs',
      description: 'services.clientServices.clientServiceTime',
      image: 'ic_chat',
      open: openChat,
    },
    {
      title: 'services.clientServices.callUs',
      description: 'services.clientServices.callUsTime',
      image: 'ic_telefono',
      isAlwaysActive: true,
      open: () => callUs(ClientService.call, 'accidentPhone'),
    },
  ],
  needInfo: [
    {
      title: 'services.clientServices.callRequest',
      description: 'services.clientServices.callRequestDescription',
      image: 'ic_calendario',
      tint: colors.blue_corvena,
      open: () =>
        navigateTo(Screens.appointmentRequest, { type: 'user', appointmentType: AppointmentType.phone }),
    },
    {
      title: 'services.clientServices.callUsNow',
      image: 'ic_telefono',
      isAlwaysActive: true,
      // Must stay the number that the card shows: without a description the screen prints the
      // support number.
      open: () => callUs(ClientService.call, 'supportPhone'),
    },
  ],
};
