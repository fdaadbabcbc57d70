import { StyleSheet } from 'react-native';
import type { TextKey } from '@/core/texts/textKey';
import { useLocalization } from '@/core/texts/useLocalization';
import { Card } from '@/ui/blocks/Card';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';

/** Names the kinds of claim that can't be opened at the moment. */
export const UnavailableClaims = ({ labels }: { labels: TextKey[] }) => {
  const { t } = useLocalization();
  const lines = [t('openAccident.following_services_unavailable'), ...labels.map((label) => `- ${t(label)}`)];

  return (
    <Card>
      <Text style={styles.text}>{lines.join('\n')}</Text>
    </Card>
  );
};

const styles = StyleSheet.create({
  text: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.h6Size },
});
