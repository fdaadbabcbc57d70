import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useLocalization } from '@/core/texts/useLocalization';
import { joinHint } from '@/ui/accessibility/joinHint';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { colors, fonts } from '@/ui/theme';
import { type DocumentsGroup, DocumentsGroups } from './DocumentsGroups';
import { SummaryBlock } from './SummaryBlock';
import { SummaryCardInfo } from './SummaryCardInfo';
import type { Summary } from './summaryRow';

interface Props {
  summary: Summary;
  documents?: DocumentsGroup[];
  /** Rendered instead of `documents`. */
  documentsComponents?: ReactNode;
  /** Shows the edit icon beside the first row. */
  onIconPress?: () => void;
}

/** Summary of one page of a flow, with a button to edit it. */
export const DataSummary = ({ summary, documents = [], documentsComponents, onIconPress }: Props) => {
  const { t } = useLocalization();
  const { isTabletView, isFontScaling } = useFluidLayout();
  const { title, rows } = summary;

  return (
    <SummaryBlock title={title}>
      {rows.map((row, index) => {
        const isFirst = index === 0;
        const isHeading = isFirst && typeof row.description !== 'string';
        return (
          <SummaryCardInfo
            key={index}
            accessibilityHint={joinHint(t('accessibility.to_modify'), title)}
            accessibilityLabel={t('accessibility.edit')}
            description={row.description}
            icon={isFirst ? Images.ic_modify : undefined}
            // With a large font, two lines would cut off text that the customer has to check.
            numberOfLines={isFontScaling ? 0 : 2}
            onIconPress={onIconPress}
            title={row.title}
            titleStyle={isHeading ? styles.heading : isTabletView && styles.largerLabel}
          />
        );
      })}
      {documentsComponents ?? <DocumentsGroups documents={documents} />}
    </SummaryBlock>
  );
};

const styles = StyleSheet.create({
  heading: { color: colors.black, fontFamily: fonts.bold },
  largerLabel: { fontSize: fonts.h5Size },
});
