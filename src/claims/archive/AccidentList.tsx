import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { CardList } from '@/ui/layout/CardList';
import { Text } from '@/ui/text/Text';
import { colors, fonts } from '@/ui/theme';
import { AccidentCard } from '../cards/AccidentCard';
import type { AccidentModel } from '../models/accident';

interface Props extends Pick<
  ComponentProps<typeof CardList<AccidentModel>>,
  'title' | 'header' | 'sections'
> {
  loading?: boolean;
  onPress: (accident: AccidentModel) => void;
}

/** Claims by how far they have come; where there are none, that is said. */
export const AccidentList = ({ loading = false, onPress, ...list }: Props) => {
  const { t } = useLocalization();
  const none = loading ? (
    <AccidentCard loading onPress={onPress} />
  ) : (
    <Text style={styles.none}>{t('insurances.noSinisterLoaded')}</Text>
  );

  return (
    <CardList
      {...list}
      emptySection={none}
      renderCard={(accident) => <AccidentCard model={accident} onPress={onPress} />}
    />
  );
};

const styles = StyleSheet.create({
  none: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.h5Size },
});
