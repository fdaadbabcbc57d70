import { ConnectionBanner } from '@/app/banners/ConnectionBanner';
import { InAppNotificationBanner } from '@/app/banners/InAppNotificationBanner';
import { appI18n, IT } from '@/core/texts/appI18n';
import { LocalizationProvider } from '@/core/texts/LocalizationProvider';
import type { NetworkState } from '@/platform/network/networkState';
import { AppWindow } from '@/platform/window/systemBars';
import { heard, recordHeard } from './heard';
import { onIphones } from './platformTests';
import { render, wait } from './render';
import { findText, frameOf, listViews, parentOf } from './renderer';
import { insets, isAndroid } from './screen';

const OFFLINE = 'Connessione assente';

const notification = { type: 'generic', data: { title: 'Promozione', body: 'Per te' } } as const;

beforeAll(async () => {
  recordHeard();
  let report: (state: NetworkState) => void;
  jest.requireMock('@react-native-community/netinfo').default.addEventListener = (
    listener: typeof report,
  ) => {
    report = listener;
    return () => {};
  };
  appI18n.register(IT, { common: { no_connection: OFFLINE } });
  await render(
    <AppWindow>
      <LocalizationProvider>
        <ConnectionBanner />
        <InAppNotificationBanner notification={notification} onPress={() => {}} />
      </LocalizationProvider>
    </AppWindow>,
  );
  report!({ isConnected: false, isInternetReachable: false });
  await wait();
});

test('screen readers read that the connection is lost, although the bar is still above the screen', () => {
  // The text must be live itself: TalkBack only reads the visible part of a live box.
  if (isAndroid) expect(findText(OFFLINE).props.accessibilityLiveRegion).toBe('assertive');
  else expect(heard).toEqual([OFFLINE]);
});

onIphones('the banners lie below the status bar, which may contain a camera', () => {
  const text = findText(OFFLINE);
  const card = listViews().find(({ props }) => props.accessibilityLabel === 'Promozione. Per te')!;
  expect(frameOf(text).y - frameOf(parentOf(text)!).y).toBeGreaterThanOrEqual(insets.top);
  expect(frameOf(card).y).toBeGreaterThanOrEqual(insets.top);
});
