/*
 * Lists the ways to reach a place, one box for each value it has. The local `box` pairs a value
 * with its opener, and a press logs the kind of place, the contact type and the id before it opens
 * anything.
 */
import { View } from 'react-native';
import { Analytics } from '@/core/analytics/analytics';
import { BoxType } from '@/core/kinds/boxType';
import { mailTo, openPhone } from '@/core/links/contacts';
import { openNavigator } from '@/core/links/openNavigator';
import { openUrl } from '@/core/links/openUrl';
import { copyText } from '@/platform/input/clipboard';
import type { ServiceMapItem } from '@/services/map/models/serviceMapItem';
import { ContactBox } from '@/ui/blocks/ContactBox';

const { PHONE, ADDRESS, EMAIL, PEC, WEBSITE } = BoxType;

export const ServiceContacts = ({ place }: { place: ServiceMapItem }) => {
  const { id, type: kind, phone, completeAddress, location, email, pec, website } = place;

  // A missing or empty value gives `false`, which React skips. `open` receives the value, but the
  // address box ignores it and navigates to the coordinates.
  const box = (type: BoxType, value: string | undefined, open: (value: string) => void, fieldText?: string) =>
    !!value && (
      <ContactBox
        fieldText={fieldText}
        onPress={() => {
          Analytics.geolocator.detailService(kind, type, id);
          open(value);
        }}
        type={type}
        value={value}
      />
    );

  return (
    <View>
      {box(PHONE, phone, openPhone)}
      {box(ADDRESS, completeAddress, () => openNavigator(location?.lat, location?.lng))}
      {box(EMAIL, email, mailTo, 'Contatta')}
      {box(PEC, pec, copyText, 'PEC')}
      {box(WEBSITE, website, openUrl, 'Sito Web')}
    </View>
  );
};
