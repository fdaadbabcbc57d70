import { clearUnneededJobDetail } from './jobFields';

test.each([
  ['Dipendente altra azienda', 'Commercio di armi'],
  ['Pensionato', ''],
])('with the job "%s", the sector is "%s"', (job, jobDetail) => {
  expect(clearUnneededJobDetail({ job, jobDetail: 'Commercio di armi' })).toEqual({ job, jobDetail });
});
