import { StyleSheet } from 'react-native';
import { getUserInformation } from '@/access/selectors';
import { useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';
import { colors } from '@/ui/theme';
import { useTour } from '@/ui/tour/useTour';

const MAX_NAME_LENGTH = 24;

/** Longer names don't fit beside the logo. */
const greet = (hi: string, name = '') => `${hi} ${name.length > MAX_NAME_LENGTH ? '' : name}`;

export const Greeting = () => {
  const { t } = useLocalization();
  const user = useAppSelector(getUserInformation);
  const name = user?.displayName;
  const { isTutorial, ...tour } = useTour('home', { steps: ['homeTutorialHeaderStep'], isReady: !!name });

  return (
    <HeaderTitle
      {...tour}
      icon={Images.logo}
      iconStyle={styles.logo}
      isTutorial={isTutorial && !!name}
      onLoad={!user}
      text={greet(t('common.homepage.hi'), name)}
      textStyle={styles.text}
    />
  );
};

const styles = StyleSheet.create({
  logo: { width: 53, height: 53 },
  text: { color: colors.blue_corvena },
});
