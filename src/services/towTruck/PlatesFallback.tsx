import { useServicesLoad } from '@/services/catalogue/useServicesLoad';
import { ErrorCard } from '@/ui/loading/ErrorCard';
import { Shimmer } from '@/ui/loading/Shimmer';

/** Loading placeholder or error card, instead of the list of cars. */
export const PlatesFallback = () => {
  const { isLoading, hasFailed, retry } = useServicesLoad();
  if (isLoading) return <Shimmer style={skeleton} />;
  return hasFailed && <ErrorCard onPress={retry} />;
};

const skeleton = { height: 92, borderRadius: 8 };
