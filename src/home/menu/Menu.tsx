import { StyleSheet, View } from 'react-native';
import { getAppVersion } from '@/core/configuration/native';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useLocalization } from '@/core/texts/useLocalization';
import { ServicesSection } from '@/services/tab/ServicesSection';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { TabPage } from '@/ui/layout/TabPage';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';
import { MenuAgencyCard } from './MenuAgencyCard';
import { MenuItem } from './MenuItem';
import { MenuServices } from './MenuServices';
import { useMenu } from './useMenu';

export const Menu = () => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const { sections, press } = useMenu();

  return (
    <TabPage
      edit
      editLabel={t('settings.settingsOptions.title')}
      iconButton={Images.ic_impostazioni}
      onEditPress={() => navigateTo(Screens.settingsOptions)}
      title={t('menu.title')}
    >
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
    </TabPage>
  );
};

const { spacingBig, spacingNormal } = getView();

const styles = StyleSheet.create({
  lists: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacingNormal, rowGap: spacingBig },
  version: {
    alignSelf: 'flex-end',
    color: colors.bk6,
    fontFamily: fonts.regular,
    fontSize: fonts.defaultSize,
  },
});
