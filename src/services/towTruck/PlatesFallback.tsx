import { useServicesLoad } from '@/services/catalogue/useServicesLoad';
import { ErrorCard } from '@/ui/loading/ErrorCard';
import { Shimmer } from '@/ui/loading/Shimmer';

/** Stands for the cars that can be towed until it is known which they are. */
export const PlatesFallback = () => {
  const { isLoading, hasFailed, retry } = useServicesLoad();
  if (isLoading) return <Shimmer style={coming} />;
  return hasFailed && <ErrorCard onPress={retry} />;
};

const coming = { height: 92, borderRadius: 8 };
