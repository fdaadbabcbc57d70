import { ScrollView, StyleSheet, View } from 'react-native';
import { MedalliaFacadeNative } from '@/core/feedback/medalliaFacadeNative';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { InfoRows } from '@/policies/screens/detail/InfoRows';
import { Card } from '@/ui/blocks/Card';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { colors, getView } from '@/ui/theme';
import { PolicyNumber } from '../cards/PolicyNumber';
import { AccidentTimelineItem } from './AccidentTimelineItem';
import { ExpertContacts } from './ExpertContacts';
import { getDetailInfo } from './getDetailInfo';
import { useAccidentDetail } from './useAccidentDetail';

export const AccidentDetail = ({ route }: RouteProps<'AccidentDetail'>) => {
  const { accident } = route.params;
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const detail = useAccidentDetail(accident);
  const { icon, title = t('insurances.accident') } = accident;
  useOnScreenRemoved(() => MedalliaFacadeNative.openMedalliaFromEvent('show_medallia_accident_detail'));

  return (
    <ScrollView contentContainerStyle={styles.content} style={styles.page}>
      <View style={styles.header}>
        <HeaderTitle
          colorImage={styles.badge}
          image={icon && Images[icon]}
          imageStyle={styles.icon}
          style={styles.title}
          text={title}
          textStyle={styles.titleText}
        />
        {detail?.insuranceNumber && (
          <PolicyNumber number={detail.insuranceNumber} numberStyle={styles.number} />
        )}
      </View>
      {detail && (
        <>
          <InfoRows
            noMoneyCurrency
            rows={getDetailInfo(detail).map(({ label, value }) => ({ label: t(label), value }))}
          />
          <ExpertContacts {...detail.expertContacts} />
          {detail.events.length > 0 && (
            <Card>
              <View>
                {detail.events.map((event, index) => (
                  <AccidentTimelineItem
                    key={index}
                    active={index === 0}
                    description={event.description}
                    last={index === detail.events.length - 1}
                    title={event.title}
                  />
                ))}
              </View>
            </Card>
          )}
        </>
      )}
    </ScrollView>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, paddingBottom, spacingBig, spacingSmall } = getView(isTablet);
  return StyleSheet.create({
    page: { backgroundColor: colors.bk3 },
    content: { rowGap: spacingBig, padding: paddingCorner, paddingBottom: paddingBottom + spacingBig },
    header: { rowGap: spacingSmall },
    title: { paddingHorizontal: 0 },
    titleText: { color: colors.blue_corvena },
    badge: { backgroundColor: colors.blue_web },
    icon: { width: 32, height: 32 },
    number: { color: colors.blue_web },
  });
});
