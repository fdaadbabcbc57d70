import { fireEvent, render, screen } from '@testing-library/react';
import { mockDevice } from '@/platform/testing';
import { appI18n } from './appI18n';
import { localeManager } from './localeManager';
import { LocalizationProvider } from './LocalizationProvider';
import { useLocalization } from './useLocalization';

test('each argument replaces the next mark, and nothing else', () => {
  expect(localeManager('settings.privacy_icc_first', 'telemedicina $&', 'di troppo')).toContain(
    'i servizi di telemedicina $& a cui stai per accedere',
  );
  expect(localeManager('settings.privacy_icc_first')).toContain('***');
  expect(localeManager('loyalties.warning', 'ignorato')).toBe('Attenzione');
});

test('values fill their placeholders; marks of the callers stay', () => {
  expect(appI18n.t('common.notifications.updatedAt', { date: '3/2' })).toBe('Aggiornate al 3/2');
  expect(appI18n.t('loyalties.service_request_in_progress')).toContain('{service_type}');
});

test.each([
  'wft.suspension_or_reactivation_reminder_description',
  'wft.update_insurance_home_info_box_description',
  'profile.delete_account_desc',
  'tooltips.tooltip_home_tutorial_header_title',
  'requests.refund.refund_composed',
  'requests.refund.voucher_composed',
] as const)("%s names the customer's own company", (key) => {
  const nameIn = (company: '1' | '3') => {
    mockDevice({ company });
    return appI18n.t(key).match(/Corvena|Lusenta/g);
  };
  expect([nameIn('1'), nameIn('3')]).toEqual([['Corvena'], ['Lusenta']]);
});

test('a component reads texts and may change the locale for the whole app', () => {
  const Screen = () => {
    const { t, locale, setLocale } = useLocalization();
    return <button onClick={() => setLocale('en')}>{`${t('common.date')} ${locale}`}</button>;
  };
  render(<Screen />, { wrapper: LocalizationProvider });
  fireEvent.click(screen.getByText('Data it'));
  expect(screen.getByText('Data en')).toBeTruthy();
  expect(appI18n.locale).toBe('en');
  appI18n.locale = 'it';
});
