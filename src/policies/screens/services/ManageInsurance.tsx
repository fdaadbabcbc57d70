/*
 * Lists the services of the open policy as cards, in sections that each have their own card shape.
 * The sections come from the store, and `useInsuranceService` decides what a press opens. A press
 * is logged first and then goes to that hook, except for a complaint: it opens a modal, and the
 * service chosen there is logged and passed on by `choose`. The local state tells whether that
 * modal is visible.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Analytics } from '@/core/analytics/analytics';
import { AnalayticsInsEvent } from '@/core/analytics/insurance';
import { formattedString } from '@/core/analytics/interaction';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import type { InsuranceManagerButton } from '@/policies/model/detailButtons/managerButton';
import { type DetailManagerEntry, getDetailManager } from '@/policies/model/selectors/detailManager';
import { getInsuranceDetailData } from '@/policies/model/selectors/slice';
import { CardType } from '@/policies/model/vocabulary/cardType';
import type { InsuranceManagerShape } from '@/policies/model/vocabulary/managerShape';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Gradient } from '@/ui/layout/Gradient';
import { Heading } from '@/ui/text/Heading';
import { colors, fonts, getView } from '@/ui/theme';
import type { TooltipIds } from '@/ui/tour/flows';
import { TourScrollView } from '@/ui/tour/TourScrollView';
import { TourTooltip } from '@/ui/tour/TourTooltip';
import { useTour } from '@/ui/tour/useTour';
import { ComplaintChoiceModal } from './ComplaintChoiceModal';
import { ManagerCard } from './ManagerCard';
import { useInsuranceService } from './useInsuranceService';

/** Services that a step of the tour points to. */
const learnSteps: Partial<Record<CardType, TooltipIds>> = {
  [CardType.towTruck]: 'insuranceCarLearnButtonStep',
  [CardType.booking]: 'insuranceHealthLearnButtonStep',
  [CardType.homeAssistance]: 'insuranceHomeLearnButtonStep',
};

interface Props {
  onClose: () => void;
}

/** All services of the open policy. */
export const ManageInsurance = ({ onClose }: Props) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const insurance = useAppSelector(getInsuranceDetailData);
  const sections = useAppSelector(getDetailManager);
  const { checkServiceStatus, onServicePress } = useInsuranceService();
  const tour = useTour('insurance', { steps: [] });
  const [isChoosing, setIsChoosing] = useState(false);

  // The policy may be undefined, so its key and price fall back to empty strings. The event ends
  // with the formatted title: "Reclamo" is logged as "gestisci_polizza/reclamo".
  const log = ({ title }: InsuranceManagerButton) =>
    Analytics.insurance.manageInsuranceEvent(
      insurance?.key ?? '',
      insurance?.annualPrize ?? '',
      `${AnalayticsInsEvent.manage}/${formattedString(title)}`,
      dispatch,
    );

  const press = (service: InsuranceManagerButton) => {
    log(service);
    // A complaint stops here for now. `onServicePress` gets it once the customer has confirmed it
    // in the modal.
    if (service.type === CardType.complaint) setIsChoosing(true);
    else onServicePress(service);
  };

  const choose = (service: InsuranceManagerButton) => {
    // The modal doesn't hide itself, so without this it would stay visible over the screen that
    // opens.
    setIsChoosing(false);
    // Logs the choice as an event of its own. A confirmed complaint therefore gives two events,
    // one for the card and one for the modal.
    log(service);
    onServicePress(service);
  };

  // Entries without data are skipped too. The type of the service is the key, so a type should
  // occur once in a section.
  const renderCell = (shape: InsuranceManagerShape, { data: service, loading }: DetailManagerEntry) => {
    // The renewal has no title if there is nothing to renew.
    if (!service?.title) return null;
    // Types without a step give undefined, and the tooltip then gets an empty list. The tooltip
    // has the same press handler as the card, so both ways are logged.
    const step = learnSteps[service.type];
    return (
      <TourTooltip key={service.type} onPress={() => press(service)} steps={step ? [step] : []} tour={tour}>
        <ManagerCard
          active={checkServiceStatus(service)}
          onLoad={loading}
          onPress={() => press(service)}
          service={service}
          shape={shape}
        />
      </TourTooltip>
    );
  };

  // The first element of a section's data holds its cells. The shape is the key, so two sections
  // must not share one. The modal searches the cells of the first section, which therefore has to
  // contain the complaint and the information request.
  return (
    <Gradient colors={colors.gradient} isVertical style={styles.panel}>
      <TourScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <HeaderTitle
          edit
          iconButton={Images.ic_close}
          onEditPress={onClose}
          style={styles.header}
          text={t('insurances.managePolicy')}
        />
        {sections.map(({ title, shape, data: [cells] }) => (
          <View key={shape} style={styles.section}>
            {title !== '' && <Heading style={styles.title}>{title}</Heading>}
            <View style={styles.cards}>{cells.map((cell) => renderCell(shape, cell))}</View>
          </View>
        ))}
      </TourScrollView>
      <ComplaintChoiceModal
        isVisible={isChoosing}
        onChoose={choose}
        onClose={() => setIsChoosing(false)}
        services={sections[0]?.data[0] ?? []}
      />
    </Gradient>
  );
};

/**
 * `getCardWidth` takes `paddingCorner` off both sides of the window, so the horizontal padding of
 * the content has to stay the same value for the rows to fit.
 */
const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, paddingBottom, spacingNormal, spacingHigh, spacingNotch } = getView(isTablet);
  return StyleSheet.create({
    panel: { flex: 1 },
    content: {
      paddingHorizontal: paddingCorner,
      paddingTop: spacingNotch + spacingNormal,
      paddingBottom: paddingBottom + spacingNormal,
      rowGap: spacingHigh,
    },
    header: { paddingHorizontal: 0 },
    section: { rowGap: spacingNormal },
    title: { color: colors.white, fontFamily: fonts.bold, fontSize: fonts.h4Size },
    cards: { flexDirection: 'row', flexWrap: 'wrap', gap: spacingNormal },
  });
});
