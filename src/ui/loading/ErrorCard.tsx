import { Card } from '@/ui/blocks/Card';
import { ErrorComponent } from './ErrorComponent';

/** Takes the place of what failed to load on a coloured ground. */
export const ErrorCard = ({ onPress }: { onPress: () => void }) => (
  <Card>
    <ErrorComponent onPress={onPress} />
  </Card>
);
