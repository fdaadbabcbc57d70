import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { closeRoute } from '@/core/navigation/navigator';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppSelector } from '@/core/state';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { useLocalization } from '@/core/texts/useLocalization';
import { AboveKeyboard } from '@/platform/input/aboveKeyboard';
import { getInsuranceDetailData } from '@/policies/model/selectors/slice';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { matchesText } from '@/ui/search/matches';
import { SearchBar } from '@/ui/search/SearchBar';
import { Text } from '@/ui/text/Text';
import { colors, fonts, getView } from '@/ui/theme';

/** Longer lists have a search field. */
const FEW = 5;

/** Persons insured by the open policy. */
export const Insureds = ({ route: { key } }: RouteProps<'Insureds'>) => {
  const { t } = useLocalization();
  const { isTabletView } = useFluidLayout();
  const { insureds = [] } = useAppSelector(getInsuranceDetailData) ?? {};
  const [searched, setSearched] = useState('');
  const styles = getStyles(isTabletView);

  return (
    <View style={styles.page}>
      <HeaderTitle
        edit
        iconButton={Images.ic_close}
        onEditPress={() => closeRoute(key)}
        text={t('services.alertWeather.seeInsureds')}
        textStyle={styles.title}
      />
      {insureds.length > FEW && (
        <SearchBar
          onCancelIconPressedCallback={() => setSearched('')}
          onChangeCallback={setSearched}
          placeholder={t('services.alertWeather.searchPerson')}
          style={styles.search}
          value={searched}
        />
      )}
      <AboveKeyboard>
        <FlatList
          automaticallyAdjustKeyboardInsets
          contentContainerStyle={styles.list}
          data={insureds.filter((name) => matchesText(name, searched))}
          ItemSeparatorComponent={() => <View style={styles.line} />}
          keyboardShouldPersistTaps="handled"
          keyExtractor={(name, index) => `${name} ${index}`}
          renderItem={({ item }) => (
            <View style={styles.row}>
              <Text style={styles.name}>{item}</Text>
            </View>
          )}
        />
      </AboveKeyboard>
    </View>
  );
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, paddingTop, paddingBottom, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    page: { flex: 1, rowGap: spacingNormal, paddingTop, backgroundColor: colors.bk3 },
    title: { color: colors.blue_corvena },
    search: { marginHorizontal: paddingCorner },
    list: { paddingHorizontal: paddingCorner, paddingBottom },
    row: { minHeight: 50, justifyContent: 'center', paddingVertical: 8 },
    line: { height: 1, backgroundColor: colors.mediumGray },
    name: { color: colors.bk6, fontFamily: fonts.bold, fontSize: fonts.h5Size },
  });
});
