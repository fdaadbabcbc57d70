import { isTaxDeclarationTitle } from './taxDeclaration';

export interface NotificationRecord {
  IdNotifica: number | string;
  Titolo?: string;
  /** HTML. */
  Messaggio?: string;
  DataNotifica?: string;
  CodiceArgomentoNotifica?: string;
  NotificaLetta?: boolean;
}

/** Code of the notifications about a savings policy, which open that policy. */
const SAVINGS_NOTIFICATION = '28';
export const WEATHER_ALERT = '00';

export class NotificationListItem {
  readonly id: NotificationRecord['IdNotifica'];
  readonly title: string;
  readonly message: string;
  readonly date: string;
  readonly notificationCode: string;
  readonly isRead: boolean;
  readonly isTaxDeclaration: boolean;
  /** Whether a press on it opens a screen. */
  readonly isEnabled: boolean;

  constructor(record: NotificationRecord) {
    this.id = record.IdNotifica;
    this.title = record.Titolo ?? '';
    this.message = record.Messaggio ?? '';
    this.date = record.DataNotifica ?? '';
    this.notificationCode = record.CodiceArgomentoNotifica ?? '';
    this.isRead = record.NotificaLetta ?? false;
    this.isTaxDeclaration = isTaxDeclarationTitle(record.Titolo);
    this.isEnabled = this.isTaxDeclaration || this.notificationCode === SAVINGS_NOTIFICATION;
  }
}
