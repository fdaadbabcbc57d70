import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { Attachments } from '@/requests/uploads/Attachments';
import type { UploadSession } from '@/requests/uploads/useUploadSession';
import { FieldGroup } from '@/ui/inputs/FieldGroup';

interface Props {
  upload: UploadSession;
  title: TextKey;
  isOptional?: boolean;
}

export const ClaimFiles = ({ upload, title, isOptional }: Props) => {
  const { t } = useLocalization();

  return (
    <FieldGroup isOptional={isOptional} title={title}>
      <Attachments hint={t('requests.maxFiveFiles')} upload={upload} />
    </FieldGroup>
  );
};
