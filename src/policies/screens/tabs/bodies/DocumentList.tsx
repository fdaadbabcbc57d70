import { Analytics } from '@/core/analytics/analytics';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { Text } from '@/ui/text/Text';
import { greyText } from '@/ui/theme';
import type { DocumentEntry } from '../model/detailTab';
import { BodyTitle } from './BodyTitle';
import { DocumentRow } from './DocumentRow';

interface Props {
  title: string;
  documents: readonly DocumentEntry[];
}

const open = (uri: string, title: string) => {
  Analytics.insurance.downloadFile(title);
  navigateTo(Screens.assetReader, { type: 'url', uri, title });
};

export const DocumentList = ({ title, documents }: Props) => {
  const { t } = useLocalization();
  const hasFailed = documents.at(0)?.error;

  return (
    <>
      <BodyTitle>{title}</BodyTitle>
      {(hasFailed || !documents.length) && (
        <Text style={greyText}>
          {t(
            hasFailed
              ? 'common.modals.documentation_loading_error'
              : 'common.modals.documentation_not_available',
          )}
        </Text>
      )}
      {!hasFailed &&
        documents.map((document, index) => (
          <DocumentRow
            key={index}
            link={document.link}
            onLoad={document.loading}
            onPress={open}
            title={document.title}
          />
        ))}
    </>
  );
};
