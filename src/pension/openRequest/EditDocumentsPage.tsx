import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { DocumentRow } from '@/policies/screens/tabs/bodies/DocumentRow';
import { Attachments } from '@/requests/uploads/Attachments';
import type { UploadSession } from '@/requests/uploads/useUploadSession';
import { FlowForm } from '@/ui/flow/FlowForm';
import { Images } from '@/ui/images';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { FieldGroup } from '@/ui/inputs/FieldGroup';
import { setOpenRequestFormInputAction } from '../actions';
import type { IorpOpenRequestFormModel } from '../selectors';
import type { RequestFiles } from './requestFiles';

interface Props {
  form: IorpOpenRequestFormModel;
  upload: UploadSession<RequestFiles>;
  /** The uploaded form of another request isn't removed yet. */
  hasFormOfOther: boolean;
  onBackPress: () => void;
}

/** Lets the customer download the fund's form and upload it filled in. */
export const EditDocumentsPage = ({ form, upload, hasFormOfOther, onBackPress }: Props) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const limit = t('iorp.open_request_edit_documents_upload_limit_description');

  return (
    <FlowForm
      footer={{
        onBackPress,
        onNextPress: () => navigateTo(Screens.openRequestSummary),
        nextDisabled: hasFormOfOther || !upload.areReady('module'),
      }}
    >
      <FieldGroup title="iorp.open_request_edit_documents_download_btn_description">
        <DocumentRow
          link={form.selectedRequest?.documentDownloadURL}
          onPress={(uri, title) => navigateTo(Screens.assetReader, { type: 'url', uri, title })}
          title={form.selectedRequest?.title}
        />
      </FieldGroup>
      <FieldGroup title="iorp.open_request_edit_documents_upload_btn_description">
        <Attachments
          field="module"
          hint={`${t('iorp.open_request_edit_documents_upload_tutorial_description')}\n${limit}`}
          icon={Images.ic_upload}
          maxFiles={10}
          title={t('iorp.open_request_edit_documents_upload_btn_title')}
          upload={upload}
        />
      </FieldGroup>
      <FieldGroup isOptional title="iorp.open_request_edit_documents_request_description_input_title">
        <CustomInput
          autoCapitalize="sentences"
          height={120}
          multiline
          nativeOnChangeText={(value) =>
            dispatch(setOpenRequestFormInputAction({ key: 'description', value }))
          }
          numberOfLines={10}
          placeholder={t('iorp.open_request_edit_documents_request_description_input_placeholder')}
          value={form.description}
        />
      </FieldGroup>
      <FieldGroup title="iorp.open_request_edit_documents_upload_extra_btn_description">
        <Attachments
          field="extra"
          hint={limit}
          maxFiles={10}
          title={t('booking.booking_booking_details_data_input_file_uploader_placeholder')}
          upload={upload}
        />
      </FieldGroup>
    </FlowForm>
  );
};
