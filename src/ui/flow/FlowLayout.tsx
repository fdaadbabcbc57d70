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
  /** Chooses the words of the question before the flow is left. */
  type: FlowExitModalTypes;
  exit: ReturnType<typeof useFlowExit>;
}

/** What the screens of a flow have in common, its summary too: a title, a cross that asks before it closes, a ground. */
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
