import { Card } from '@/ui/blocks/Card';
import { ErrorComponent } from './ErrorComponent';

/** `ErrorComponent` on a white card, for coloured backgrounds. */
export const ErrorCard = ({ onPress }: { onPress: () => void }) => (
  <Card>
    <ErrorComponent onPress={onPress} />
  </Card>
);
