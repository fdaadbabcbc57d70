import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderTitle } from '@/ui/header/HeaderTitle';
import { Images } from '@/ui/images';
import { useFluidLayout } from '@/ui/layout/FluidLayout';
import { colors, getView } from '@/ui/theme';
import { FlowExitModal, type FlowExitModalTypes } from './FlowExitModal';
import type { useFlowExit } from './useFlowExit';

interface Props {
  title: string;
  /** Selects the texts of the `FlowExitModal`. */
  type: FlowExitModalTypes;
  exit: ReturnType<typeof useFlowExit>;
}

/** Layout shared by the screens of a flow, including its summary. The close button asks for confirmation. */
export const FlowLayout = ({ title, type, exit, children }: PropsWithChildren<Props>) => {
  const { dimensions, isTabletView } = useFluidLayout();

  return (
    <View style={styles.screen}>
      <HeaderTitle
        edit
        iconButton={Images.ic_close}
        onEditPress={exit.askToLeave}
        style={isTabletView && { paddingHorizontal: dimensions.width / 6 }}
        text={title}
        titleNumberOfLines={4}
        textStyle={styles.title}
      />
      {children}
      <FlowExitModal {...exit.exitModal} type={type} />
    </View>
  );
};

const { paddingTop, spacingSmall } = getView();

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop, rowGap: spacingSmall, backgroundColor: colors.bk3 },
  title: { color: colors.blue_corvena },
});
