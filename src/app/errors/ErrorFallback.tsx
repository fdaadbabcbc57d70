import { StyleSheet, View } from 'react-native';
import { doLogout } from '@/core/session';
import { useAppDispatch } from '@/core/state';
import { ErrorComponent } from '@/ui/loading/ErrorComponent';
import { colors } from '@/ui/theme';

interface Props {
  onRetry: () => void;
  /** Without it, the page offers a logout instead. */
  goBack?: () => void;
  isUnderTabs?: boolean;
}

export const ErrorFallback = ({ onRetry, goBack, isUnderTabs = false }: Props) => {
  const dispatch = useAppDispatch();

  const logOut = () => {
    dispatch(doLogout());
    onRetry();
  };

  return (
    <View style={styles.page}>
      {goBack ? (
        <ErrorComponent isUnderTabs={isUnderTabs} onBackPress={goBack} onPress={onRetry} />
      ) : (
        <ErrorComponent isUnderTabs={isUnderTabs} onExitPress={logOut} onPress={onRetry} type="userInfo" />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.bk3 },
});
