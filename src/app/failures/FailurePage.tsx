import { StyleSheet, View } from 'react-native';
import { doLogout } from '@/core/session';
import { useAppDispatch } from '@/core/state';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { colors } from '@/ui/theme';

interface Props {
  drawAgain: () => void;
  /** Without it the way out is a logout. */
  goBack?: () => void;
  isUnderTabs?: boolean;
}

export const FailurePage = ({ drawAgain, goBack, isUnderTabs = false }: Props) => {
  const dispatch = useAppDispatch();

  const logOut = () => {
    dispatch(doLogout());
    drawAgain();
  };

  return (
    <View style={styles.page}>
      {goBack ? (
        <ErrorComponent isUnderTabs={isUnderTabs} onBackPress={goBack} onPress={drawAgain} />
      ) : (
        <ErrorComponent isUnderTabs={isUnderTabs} onExitPress={logOut} onPress={drawAgain} type="userInfo" />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.bk3 },
});
