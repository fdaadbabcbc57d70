import type { PropsWithChildren } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { Card } from '@/ui/blocks/Card';
import { CardInfo } from '@/ui/blocks/CardInfo';
import { Chevron } from '@/ui/blocks/Chevron';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Touchable } from '@/ui/press/Touchable';
import { colors, fonts } from '@/ui/theme';

interface Props {
  title?: string;
  image: ImageSourcePropType;
  rows?: readonly { title: string; description: string }[];
  isLoading?: boolean;
  /** Called by a press on the pencil. */
  onEditPress?: () => void;
  /** Called by a press anywhere on the card. */
  onPress?: () => void;
  disabled?: boolean;
  accessibilityHint?: string;
}

/** Card with one topic of the customer's profile. */
export const ProfileCard = ({
  title,
  image,
  rows = [],
  isLoading = false,
  onEditPress,
  onPress,
  children,
  ...button
}: PropsWithChildren<Props>) => {
  const { t } = useLocalization();
  const card = (
    <Card>
      <View style={styles.head}>
        <HeaderTitle
          editLabel={`${t('accessibility.edit')} ${title}`}
          edit={onEditPress !== undefined && !isLoading}
          image={image}
          isCardTitle
          onEditPress={onEditPress}
          style={styles.header}
          text={title}
          textStyle={styles.title}
          titleNumberOfLines={4}
        />
        {onPress && <Chevron />}
      </View>
      {isLoading
        ? ['first', 'second', 'third'].map((row) => <CardInfo key={row} onLoad />)
        : rows.map((row) => <CardInfo key={row.title} {...row} noMoneyCurrency />)}
      {children}
    </Card>
  );

  return onPress ? (
    <Touchable {...button} accessibilityLabel={title} onPress={onPress} style={styles.button}>
      {card}
    </Touchable>
  ) : (
    card
  );
};

const styles = StyleSheet.create({
  button: { borderRadius: 8 },
  head: { flexDirection: 'row', alignItems: 'center' },
  header: { flexShrink: 1, paddingHorizontal: 0 },
  title: { color: colors.blue_corvena, fontSize: fonts.h4Size, lineHeight: 22 },
});
