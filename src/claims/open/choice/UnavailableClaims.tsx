import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { Card } from '@/ui/blocks/Card';
import { Text } from '@/ui/text/Text';
import { greyText } from '@/ui/theme';

/** Lists the types of claims that are switched off by remote configuration. */
export const UnavailableClaims = ({ labels }: { labels: TextKey[] }) => {
  const { t } = useLocalization();
  const lines = [t('openAccident.following_services_unavailable'), ...labels.map((label) => `- ${t(label)}`)];

  return (
    <Card>
      <Text style={greyText}>{lines.join('\n')}</Text>
    </Card>
  );
};
