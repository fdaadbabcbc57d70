import { useServicesLoad } from '@/services/catalogue/useServicesLoad';
import { ErrorCard } from '@/ui/loading/ErrorCard';
import { Shimmer } from '@/ui/loading/Shimmer';

/** Stands for the cars that can be towed until it is known which they are. */
export const PlatesToCome = () => {
  const { isLoading, hasFailed, loadAgain } = useServicesLoad();
  if (isLoading) return <Shimmer style={coming} />;
  return hasFailed && <ErrorCard onPress={loadAgain} />;
};

const coming = { height: 92, borderRadius: 8 };
