/*
 * Shows the rows that have a value as a column, with optional delete and edit buttons beside it.
 * The rows are filtered first, because both the column and the spoken labels of the buttons are
 * built from the filtered list.
 */
import { type ColorValue, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { CardInfo } from '@/ui/blocks/CardInfo';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { Images } from '@/ui/images';
import { useFieldTextStyles } from '@/ui/inputs/fieldTextStyles';
import { colors, getView } from '@/ui/theme';
import type { SummaryRow } from './summaryRow';

interface Props {
  /** Rows without a value are omitted; rows with an empty string are not. */
  rows: SummaryRow[];
  backgroundColor?: ColorValue;
  /** Instead of a border. */
  hasShadow?: boolean;
  /**
   * This flag alone decides whether the button is drawn; a missing `onEditPress` doesn't hide it.
   * `deleteEnabled` works the same way.
   */
  editEnabled?: boolean;
  editIcon?: ImageSourcePropType;
  onEditPress?: () => void;
  deleteEnabled?: boolean;
  onDeletePress?: () => void;
}

/** Summary of a car shop, person, date or facility that was entered in a flow. */
export const SummaryCard = ({
  rows,
  backgroundColor,
  hasShadow = false,
  editEnabled = false,
  editIcon = Images.ic_edit_default,
  onEditPress,
  deleteEnabled = false,
  onDeletePress,
}: Props) => {
  const { t } = useLocalization();
  const texts = useFieldTextStyles();
  // Compares with undefined and null instead of testing for truth, so '' survives: values 'Anna',
  // '' and undefined leave two rows. The titles of the remaining rows serve as React keys and must
  // therefore differ.
  const filled = rows.filter(({ description }) => description !== undefined && description !== null);

  // Adds the first shown value to the action, so that buttons of several cards can be told apart:
  // a first value of 'Anna' gives the action followed by "Anna". With no rows left, only the
  // action remains.
  const button = (action: string, icon: ImageSourcePropType, onPress?: () => void) => (
    <RoundButton
      accessibilityLabel={`${action} ${filled[0]?.description ?? ''}`}
      icon={icon}
      onPress={onPress}
    />
  );

  return (
    <View style={[styles.card, hasShadow ? styles.raised : styles.outlined, { backgroundColor }]}>
      <View style={styles.rows}>
        {filled.map(({ title, description }) => (
          <CardInfo
            key={title}
            description={description}
            descriptionStyle={texts.value}
            noMoneyCurrency
            title={title}
            titleStyle={texts.title}
          />
        ))}
      </View>
      <View style={styles.buttons}>
        {deleteEnabled && button(t('profile.discard'), Images.ic_delete_default, onDeletePress)}
        {editEnabled && button(t('accessibility.edit'), editIcon, onEditPress)}
      </View>
    </View>
  );
};

/**
 * Evaluated once as the module loads, so the shadow can't follow a later change of layout.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', padding: 16, borderRadius: 4 },
  outlined: { borderWidth: 1, borderColor: colors.bk1 },
  raised: getView().shadow,
  rows: { flex: 1, rowGap: 8 },
  buttons: { flexDirection: 'row', columnGap: 8 },
});
