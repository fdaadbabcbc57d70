import { useNavigationState, useRoute } from '@react-navigation/native';

/** Whether this screen has been removed, and only animates out. */
export const useIsClosing = () => {
  const { key } = useRoute();
  return useNavigationState(({ routes }) => routes.every((route) => route.key !== key));
};
