import { StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { CardInfo } from '@/ui/blocks/CardInfo';
import { IconTextRow } from '@/ui/blocks/IconTextRow';
import { Images } from '@/ui/images';
import { HighlightedText } from '@/ui/text/HighlightedText';
import { greyText } from '@/ui/theme';
import type { IorpTicketModel } from '../models/ticket';

interface Props {
  ticket: IorpTicketModel;
  /** Lines of the title. */
  numberOfLines?: number;
}

/** Title and date of a ticket, for its card and its own screen. */
export const TicketFacts = ({ ticket, numberOfLines }: Props) => {
  const { t } = useLocalization();
  const { name, typologyTitle, openingDate, id } = ticket;

  return (
    <>
      <IconTextRow
        description={
          typologyTitle ? (
            <HighlightedText style={greyText} text={`${t('requests.typology')}: **${typologyTitle}**`} />
          ) : undefined
        }
        icon={Images.ic_request_card}
        numberOfLines={numberOfLines}
        title={name}
      />
      <View style={styles.values}>
        <View style={styles.value}>
          <CardInfo description={openingDate} noMoneyCurrency title={t('requests.dateRequest')} />
        </View>
        <View style={styles.value}>
          <CardInfo description={id} noMoneyCurrency title={t('requests.ticketNumber')} />
        </View>
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  values: { flexDirection: 'row', columnGap: 16 },
  value: { flex: 1 },
});
