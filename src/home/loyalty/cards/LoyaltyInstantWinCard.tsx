import { useLocalization } from '@/core/texts/useLocalization';
import { gradientTextStyles } from '@/home/cards/gradientTextStyles';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme';
import type { LoyaltyInstantWinModel } from '../models/loyaltyInstantWin';
import { LoyaltyCard } from './LoyaltyCard';
import { formatLastDay } from './formatLastDay';

interface Props {
  model: LoyaltyInstantWinModel;
  onPress: () => void;
}

/** Invites the customer to play an open contest. */
export const LoyaltyInstantWinCard = ({ model, onPress }: Props) => {
  const { t } = useLocalization();
  const title = t('loyalties.instant_win');
  const play = t('loyalties.play_now');
  const lastDay = formatLastDay(model.endDate);
  const end = lastDay ? [`${t('loyalties.contest_end')} ${lastDay}`] : [];

  return (
    <LoyaltyCard
      accessibilityHint={[
        t('accessibility.this_button_allows_you'),
        t('accessibility.navigate_to'),
        t('accessibility.corvena5093_web_page'),
      ].join('')}
      accessibilityLabel={[
        t('accessibility.scrollable_element'),
        t('accessibility.corvena_5093'),
        title,
        play,
        ...end,
      ].join(' ')}
      gradient={colors.YELLOW_GRADIENT}
      onPress={onPress}
      title={title}
    >
      <Text style={gradientTextStyles.large}>{play}</Text>
      <Text style={gradientTextStyles.text}>{end}</Text>
    </LoyaltyCard>
  );
};
