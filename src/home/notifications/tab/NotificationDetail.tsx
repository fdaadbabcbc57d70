import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

/** No screen opens it yet: the list already shows the whole notification. */
export const NotificationDetail = () => {
  const { t } = useLocalization();

  return (
    <View style={styles.screen}>
      <HeaderTitle text={t('common.notifications.notificationDetail')} textStyle={styles.title} />
      <View style={styles.content}>
        <Text style={styles.text}>NotificationDetail</Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 16, backgroundColor: colors.bk3 },
  title: { color: colors.blue_corvena },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.h5Size },
});
