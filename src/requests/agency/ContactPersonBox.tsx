import { ActivityIndicator, StyleSheet } from 'react-native';
import { CallType } from '@/core/analytics/profile';
import { BoxType } from '@/core/kinds/boxType';
import { ContactBox } from '@/ui/blocks/ContactBox';
import { Images } from '@/ui/images';
import { colors } from '@/ui/theme';
import { ContactCard } from './ContactCard';

interface Props {
  title: string;
  phoneNumber?: string;
  load: boolean;
  onEditPress: () => void;
  onPress: (type: BoxType, phoneNumber?: string, callType?: CallType) => void;
}

/** Contact person that the customer has named. */
export const ContactPersonBox = ({ title, phoneNumber, load, onEditPress, onPress }: Props) =>
  load ? (
    <ActivityIndicator color={colors.blue_web} size="large" style={styles.spinner} />
  ) : (
    <ContactCard image={Images.ic_servizio_clienti_inactive} name={title} onEditPress={onEditPress}>
      <ContactBox
        callType={CallType.referralPhone}
        onPress={onPress}
        type={BoxType.PHONE}
        value={phoneNumber}
      />
    </ContactCard>
  );

const styles = StyleSheet.create({ spinner: { height: 140 } });
