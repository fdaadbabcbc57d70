import { StyleSheet, View } from 'react-native';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { useTitleFocus } from '@/ui/accessibility/useTitleFocus';
import { Card } from '@/ui/blocks/Card';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView, greyText } from '@/ui/theme';
import { type IorpTicketModel, ticketStates } from '../models/ticket';
import { TicketFacts } from '../tickets/TicketFacts';

interface Props {
  ticket: IorpTicketModel;
  description?: string;
}

/** Subject of the chat, with a button for its documents. */
export const TicketSummary = ({ ticket, description }: Props) => {
  const { t } = useLocalization();

  return (
    <Card>
      <View {...useTitleFocus()} style={styles.facts}>
        <TicketFacts ticket={ticket} />
      </View>
      <Text style={styles.state}>{t(ticketStates[ticket.currentState].title)}</Text>
      {description ? (
        <View>
          <Text style={greyText}>{t('iorp.iorp_ticket_detail_your_request_description')}</Text>
          <Text style={styles.description}>{description}</Text>
        </View>
      ) : null}
      <View style={styles.button}>
        <CustomButton
          onPress={() => navigateTo(Screens.iorpTicketDetailDocumentsOverview)}
          title={t('iorp.iorp_ticket_detail_see_request_briefing')}
        />
      </View>
    </Card>
  );
};

const styles = StyleSheet.create({
  facts: { rowGap: getView().spacingNormal },
  button: { alignSelf: 'center', width: '100%', maxWidth: 400 },
  state: { color: colors.blue_corvena, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  description: { color: colors.ultraDarkGray, fontFamily: fonts.regular, fontSize: fonts.h5Size },
});
