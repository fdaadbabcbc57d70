import { showAmount } from '@/core/formatters/readAmounts';
import { capitalizeFirstLetter, withoutBlanks } from '@/core/formatters/texts';
import { compareDays, formatDate } from '../rules/days';
import type { PaymentRecord } from './detailRecord';

const pendingStatuses = ['dapagare', 'inattesadiverifica'];

/** Rows for the payments that are still due, the latest first. */
export const getPendingPaymentsInfo = (payments: PaymentRecord[]) =>
  payments
    .flatMap(({ DataPagamento, Importo, StatoPagamento: status = '' }) =>
      DataPagamento && pendingStatuses.includes(withoutBlanks(status).toLowerCase())
        ? [{ status, day: formatDate(DataPagamento), amount: showAmount(Importo) }]
        : [],
    )
    .sort((a, b) => compareDays(b.day, a.day))
    .flatMap(({ status, day, amount }) => [
      { label: capitalizeFirstLetter(status), value: day },
      { label: `Importo ${status.toLowerCase()}`, value: amount },
    ]);
