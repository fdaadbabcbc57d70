import { clearUnneededJobDetail } from './jobFields';

test.each([
  ['Dipendente altra azienda', 'Commercio di armi'],
  ['Pensionato', ''],
])('%s keeps the sector "%s"', (job, jobDetail) => {
  expect(clearUnneededJobDetail({ job, jobDetail: 'Commercio di armi' })).toEqual({ job, jobDetail });
});
