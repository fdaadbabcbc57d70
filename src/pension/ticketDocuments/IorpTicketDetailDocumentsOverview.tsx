import { tryGoBack, navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { IORPRequestTypologiesCodes } from '@/policies/model/pension/requestTypologies';
import { DocumentRow } from '@/policies/screens/tabs/bodies/DocumentRow';
import { SummaryBlock } from '@/ui/flow/SummaryBlock';
import { FormPage } from '@/ui/layout/FormPage';
import { getIorpTicketDetailAttachmentLoadingAction } from '../actions';
import { findBlankForm } from '../models/documents';
import type { TicketAttachment } from '../models/ticketDetail';
import { getIorpTypologiesAndRequests, getTicketDetail } from '../selectors';
import { ignoreReset } from '../useScreenScopedState';

/** Blank form that the ticket was opened with, and its attachments. */
export const IorpTicketDetailDocumentsOverview = () => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { ticket, policy, data } = useAppSelector(getTicketDetail, ignoreReset);
  const typologies = useAppSelector((state) => getIorpTypologiesAndRequests(state, policy?.iorpProduct));
  const form =
    ticket?.code === IORPRequestTypologiesCodes.newRequest ? findBlankForm(typologies, ticket) : undefined;
  const attachments = data?.uploadedDocuments ?? [];

  const open = ({ id, name: title, url, base64, mimeType }: TicketAttachment) => {
    if (url) navigateTo(Screens.assetReader, { type: 'url', uri: url, mimeType, title });
    else if (base64) navigateTo(Screens.assetReader, { type: 'base64', uri: base64, mimeType, title });
    else dispatch(getIorpTicketDetailAttachmentLoadingAction(id));
  };

  return (
    <FormPage onClose={tryGoBack} title={t('iorp.iorp_ticket_detail_documents_overview_title')}>
      {form && (
        <SummaryBlock title={t('iorp.iorp_ticket_detail_documents_overview_original_module')}>
          <DocumentRow
            link={form.documentDownloadURL}
            onPress={(uri, title) => navigateTo(Screens.assetReader, { type: 'url', uri, title })}
            title={form.title}
          />
        </SummaryBlock>
      )}
      {attachments.length > 0 && (
        <SummaryBlock title={t('iorp.iorp_ticket_detail_documents_overview_attachments')}>
          {attachments.map((attachment) => (
            <DocumentRow
              key={attachment.id}
              link={attachment.id}
              onPress={() => open(attachment)}
              title={attachment.name}
            />
          ))}
        </SummaryBlock>
      )}
    </FormPage>
  );
};
