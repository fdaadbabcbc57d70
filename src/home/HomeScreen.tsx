import { StyleSheet, View } from 'react-native';
import { getUserByUserCodeLoadingAction } from '@/access/actions/customer';
import { getUserInformation } from '@/access/selectors';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { doLogout } from '@/core/session';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { Placeholder } from '@/ui/blocks/Placeholder';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { colors, getView } from '@/ui/theme';
import { useTour } from '@/ui/tour/useTour';

const LONGEST_GREETED_NAME = 24;

/** Longer names would not fit beside the logo. */
const greet = (hi: string, name = '') => `${hi} ${name.length > LONGEST_GREETED_NAME ? '' : name}`;

export const HomeScreen = () => {
  const dispatch = useAppDispatch();
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const name = useAppSelector(getUserInformation)?.displayName;
  const isLoading = useAppSelector(({ auth }) => auth.load);
  const hasFailed = useAppSelector(({ auth }) => auth.error);
  const { isTutorial, ...tour } = useTour('home', {
    steps: ['homeTutorialHeaderStep', 'homeTutorialLoyaltyStep'],
    isDrawn: !!name,
  });
  const styles = getStyles(isTabletView);

  if (hasFailed && !isLoading) {
    return (
      <ErrorComponent
        isUnderTabs
        type="userInfo"
        onPress={() => dispatch(getUserByUserCodeLoadingAction())}
        onExitPress={() => dispatch(doLogout())}
      />
    );
  }

  return (
    <View style={styles.screen}>
      <HeaderTitle
        {...tour}
        icon={Images.logo}
        iconStyle={styles.logo}
        isTutorial={isTutorial && !!name}
        onLoad={isLoading}
        text={greet(t('common.homepage.hi'), name)}
        textStyle={styles.greeting}
      />
      <Placeholder title={t('common.homepage.yourUpdates')} />
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) =>
  StyleSheet.create({
    screen: { flex: 1, paddingTop: getView(isTablet).paddingTop, backgroundColor: colors.bk3 },
    logo: { width: 53, height: 53 },
    greeting: { color: colors.blue_corvena },
  }),
);
