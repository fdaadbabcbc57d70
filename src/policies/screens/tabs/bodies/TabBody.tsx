import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getMemoizedComponentStyles } from '@/core/styles/memoizedStyles';
import { localeManager } from '@/core/texts/localeManager';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { getView } from '@/ui/theme';
import type { DetailTab, TabKey } from '../model/detailTab';
import { DocumentList } from './DocumentList';
import { FundsBody } from './FundsBody';
import { GuaranteesBody } from './GuaranteesBody';
import { InsuredsButton } from './InsuredsButton';
import { ValueCard } from './ValueCard';

const renderers: { [Key in TabKey]: (tab: DetailTab<Key>) => ReactNode } = {
  registry: ({ data }) => (
    <>
      <ValueCard rows={data} />
      <InsuredsButton />
    </>
  ),
  guarantees: ({ data }) => <GuaranteesBody guarantees={data} />,
  funds: ({ data, loading }) => <FundsBody funds={data} loading={loading} />,
  Documents: ({ data: [contractual, related] }) => (
    <>
      <DocumentList documents={contractual} title={localeManager('insurances.contractual_documents')} />
      <DocumentList documents={related} title={localeManager('insurances.related_documents')} />
    </>
  ),
  'iorp-documents': ({ title, data }) => <DocumentList documents={data} title={title} />,
  News: ({ data }) => <DocumentList documents={data} title={localeManager('insurances.news')} />,
  'iorp-additional-info': ({ data }) => <ValueCard rows={data} />,
};

const renderTab = <Key extends TabKey>(tab: DetailTab<Key>) => renderers[tab.key](tab);

/** Content of a tab of the open policy. */
export const TabBody = ({ tab }: { tab: DetailTab }) => {
  const { isTabletView } = useFluidLayout();
  return <View style={getStyles(isTabletView).body}>{renderTab(tab)}</View>;
};

const getStyles = getMemoizedComponentStyles((isTablet: boolean) => {
  const { paddingCorner, spacingNormal } = getView(isTablet);
  return StyleSheet.create({
    body: { rowGap: spacingNormal, paddingHorizontal: paddingCorner, paddingVertical: spacingNormal },
  });
});
