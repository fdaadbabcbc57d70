import { act, render, screen } from '@testing-library/react';
import { Text } from '@/ui/text/Text';
import { ErrorBoundary } from '../errors/ErrorBoundary';
import { lazyScreen } from './lazy';

const serve = (load: () => object) => jest.doMock('../lazyParts', load);
const tryAgain = () => act(async () => screen.getByText('Riprova').click());

test('lazy parts that failed to load can be retried', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  serve(() => {
    throw new Error('offline');
  });

  const PushStack = lazyScreen((parts) => parts.PushStack);
  const app = (
    <ErrorBoundary renderFallback={(onRetry) => <Text onPress={onRetry}>Riprova</Text>}>
      <PushStack />
    </ErrorBoundary>
  );
  await act(async () => void render(app));
  await tryAgain();
  serve(() => ({ PushStack: () => <Text>the tabs</Text> }));
  await tryAgain();
  screen.getByText('the tabs');
});
