import { act, render, screen } from '@testing-library/react';
import { Text } from '@/ui/text/Text';
import { ErrorBoundary } from '../failures/ErrorBoundary';
import { later } from './later';

const serve = (load: () => object) => jest.doMock('../laterParts', load);
const tryAgain = () => act(async () => screen.getByText('Riprova').click());

test('a part that fails to load can be asked for again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  serve(() => {
    throw new Error('offline');
  });

  const PushStack = later((parts) => parts.PushStack);
  const app = (
    <ErrorBoundary renderFailure={(drawAgain) => <Text onPress={drawAgain}>Riprova</Text>}>
      <PushStack />
    </ErrorBoundary>
  );
  await act(async () => void render(app));
  await tryAgain();
  serve(() => ({ PushStack: () => <Text>the tabs</Text> }));
  await tryAgain();
  screen.getByText('the tabs');
});
