import { StyleSheet, View } from 'react-native';
import { Analytics } from '@/core/analytics/analytics';
import { AnalayticsInsEvent } from '@/core/analytics/insurance';
import { ConfType } from '@/core/configuration/remoteGroups';
import { useRemoteConfig } from '@/core/configuration/useRemoteConfig';
import { useAppDispatch } from '@/core/state';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { IorpQuestionnaireCard } from '@/pension/questionnaire/IorpQuestionnaireCard';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { disableRefreshButton, isSavesInsurance } from '@/policies/model/vocabulary/productLines';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { getView } from '@/ui/theme';
import { TourScrollView } from '@/ui/tour/TourScrollView';
import { RefreshInsuranceButton } from '../refresh/RefreshInsuranceButton';
import { YourMovementsMolecule } from '../savings/YourMovementsMolecule';
import { MainServiceCTAMolecule } from '../services/MainServiceCTAMolecule';
import { InsuranceDetailTabsView } from '../tabs/InsuranceDetailTabsView';
import { BlackBoxCard } from './BlackBoxCard';
import { getColumns } from './columns.styles';
import { FooterButton } from './FooterButton';
import { getInfoMessages } from './infoMessages';
import { InfoMessageBox } from './InfoMessageBox';
import { InsurancePrizeCard } from './InsurancePrizeCard';
import { OpenAccidentsCarousel } from './OpenAccidentsCarousel';
import { PolicyHeader } from './PolicyHeader';
import { SuspensionReminder } from './SuspensionReminder';
import { usePolicyTour } from './usePolicyTour';
import { useRefresh } from './useRefresh';
import { useTabsInView } from './useTabsInView';
import { useSuspensionExpiry } from './useSuspensionExpiry';

interface Props {
  policy: InsuranceDetailModel;
  /** True while the panel covers the page. */
  isCovered: boolean;
  onManage: () => void;
}

export const PolicyPage = ({ policy, isCovered, onManage }: Props) => {
  const { key, isActive, labelWebType, annualPrize } = policy;
  const dispatch = useAppDispatch();
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const { configValues, ...messages } = useRemoteConfig([ConfType.home]);
  const refresh = useRefresh(key);
  const guide = useTabsInView();
  const { isOver, ...reminder } = useSuspensionExpiry(policy);
  const tour = usePolicyTour(isActive, isCovered || !isOver);
  const columns = getColumns(isTabletView);
  const styles = getStyles(isTabletView);

  const manage = () => {
    Analytics.insurance.insuranceEvent(key, annualPrize, AnalayticsInsEvent.manage, dispatch);
    onManage();
  };

  return (
    <>
      <TourScrollView
        contentContainerStyle={[columns.page, isActive ? styles.overFooter : styles.foot]}
        onScroll={guide.onScroll}
        scrollEventThrottle={5}
        showsVerticalScrollIndicator={false}
      >
        <View style={columns.left}>
          <PolicyHeader policy={policy} />
          <InsurancePrizeCard policy={policy} tour={tour} />
          {configValues.refresh_button !== 'disabled' && !disableRefreshButton(labelWebType) && (
            <RefreshInsuranceButton {...refresh.button} onUpdateInsurance={refresh.isUnderWay} />
          )}
          {isSavesInsurance(labelWebType) && <YourMovementsMolecule />}
          {getInfoMessages(policy, messages).map((message, index) => (
            <InfoMessageBox key={index} {...message} />
          ))}
          {policy.iorpExtension?.questionnaireVisibility && (
            <IorpQuestionnaireCard policy={policy} tour={tour} />
          )}
          <MainServiceCTAMolecule />
        </View>
        <View onLayout={guide.onColumnLayout} style={columns.right}>
          <BlackBoxCard />
          <OpenAccidentsCarousel />
          <View onLayout={guide.onTabsLayout} style={styles.tabs}>
            <InsuranceDetailTabsView startScrollGuide={guide.isReached} />
          </View>
        </View>
      </TourScrollView>
      {isActive && (
        <FooterButton
          disabled={refresh.isUnderWay}
          image={Images.ic_impostazioni}
          onPress={manage}
          title={t('insurances.manageYourPolicy')}
          tour={tour}
        />
      )}
      <SuspensionReminder {...reminder} policy={policy} />
    </>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, paddingBottom, spacingBig } = getView(isTablet);
  return StyleSheet.create({
    foot: { paddingBottom: paddingBottom + spacingBig },
    overFooter: { paddingBottom: spacingBig },
    /** Lets the tabs scroll to the edge of the screen. */
    tabs: { marginHorizontal: -paddingCorner },
  });
});
