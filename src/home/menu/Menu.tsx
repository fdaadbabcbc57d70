import { StyleSheet, View } from 'react-native';
import { getAppVersion, isNotch } from '@/core/configuration/native';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { ServicesSection } from '@/services/tab/ServicesSection';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import { GuidedScrollView } from '@/ui/tour/GuidedScrollView';
import { MenuAgencyCard } from './MenuAgencyCard';
import { MenuItem } from './MenuItem';
import { MenuServices } from './MenuServices';
import { useMenu } from './useMenu';

export const Menu = () => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const styles = getStyles(isTabletView);
  const { sections, press } = useMenu();

  return (
    <GuidedScrollView
      contentContainerStyle={styles.content}
      showsVerticalScrollIndicator={false}
      style={styles.page}
    >
      <HeaderTitle
        edit
        iconButton={Images.ic_impostazioni}
        onEditPress={() => navigateTo(Screens.settingsOptions)}
        style={styles.header}
        text={t('menu.title')}
        textStyle={styles.title}
      />
      <ServicesSection
        accessibilityLabel={t('accessibility.accessibility_menu_agency_label')}
        columns={1}
        isHalf={isTabletView}
        title={t('menu.agency_section_title')}
      >
        <MenuAgencyCard />
      </ServicesSection>
      <MenuServices />
      <View style={styles.lists}>
        {sections.map((section) => (
          <ServicesSection
            accessibilityLabel={t(section.accessibilityLabel)}
            columns={1}
            isHalf={isTabletView}
            key={section.title}
            title={t(section.title)}
          >
            <View>
              {section.rows.map((row) => (
                <MenuItem
                  accessibilityHint={t(row.accessibilityHint)}
                  image={row.image}
                  key={row.title}
                  onPress={() => press(section, row)}
                  title={t(row.title)}
                />
              ))}
            </View>
          </ServicesSection>
        ))}
      </View>
      <Text style={styles.version}>{getAppVersion()}</Text>
    </GuidedScrollView>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, paddingTop, spacingBig, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    page: { backgroundColor: colors.bk3 },
    content: {
      rowGap: spacingBig,
      paddingTop,
      // The tab bar lies over the foot.
      paddingBottom: isNotch() ? 85 : 75,
      paddingHorizontal: paddingCorner,
    },
    header: { paddingHorizontal: 0 },
    title: { color: colors.blue_corvena },
    lists: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacingNormal, rowGap: spacingBig },
    version: {
      alignSelf: 'flex-end',
      color: colors.bk6,
      fontFamily: fonts.regular,
      fontSize: fonts.defaultSize,
    },
  });
});
