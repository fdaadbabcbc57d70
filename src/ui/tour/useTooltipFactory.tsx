import type { Key, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import type { getView } from '@/ui/theme';
import { tooltipsUpdateFlowStatusAction } from './actions';
import type { TooltipFlow } from './flows';
import { TooltipsFactory } from './steps/tooltipsFactory';
import { TooltipAnchor } from './TooltipAnchor';
import { TooltipContent } from './TooltipContent';

interface TooltipOptions {
  /** For callers that draw several wrapped elements in one list. */
  key?: Key;
  tooltipFlow: TooltipFlow;
  isVisible?: boolean;
  /** Stands for the element over the dimmed screen, where its own colours can't be seen. */
  highlightedElement?: ReactNode;
  childrenWrapperStyle?: StyleProp<ViewStyle>;
  /** Makes the highlighted element pressable. */
  onChildrenPress?: () => void;
  /** Press of the bubble's button, and of the element: moves the flow on. */
  onTooltipContentButtonPress?: () => void;
  onTooltipClosePress?: () => void;
}

/** Gives a function that wraps any element in the bubble of a flow's current step. */
export const useTooltipFactory = (
  isTablet: boolean,
  { shadow }: Pick<ReturnType<typeof getView>, 'shadow'>,
) => {
  const dispatch = useAppDispatch();
  const { t } = useLocalization();

  const createTooltip = ({ key, tooltipFlow, isVisible = false, ...options }: TooltipOptions) => {
    const { onChildrenPress, onTooltipContentButtonPress, onTooltipClosePress } = options;
    const { group, type, currentStep, mandatory, delaying } = tooltipFlow;
    const step = TooltipsFactory.createTooltip(currentStep)(isTablet);
    const { title, description, onButtonPress } = step.contentProps;

    /** In the pause of an advance the bubble may still stand there; it has had its press. */
    const once = (press: () => void) => () => {
      if (!delaying) press();
    };

    const close = once(() => {
      if (mandatory) return;
      dispatch(tooltipsUpdateFlowStatusAction({ group, type, status: 'done' }));
      onTooltipClosePress?.();
    });

    const content = (
      <TooltipContent
        {...step.contentProps}
        progress={step.getProgress(tooltipFlow)}
        onButtonPress={once(() => {
          onButtonPress?.();
          onTooltipContentButtonPress?.();
        })}
        onContainerPress={close}
      />
    );

    const pressChild =
      onChildrenPress &&
      once(() => {
        onTooltipContentButtonPress?.();
        onChildrenPress();
      });

    const says = [title, description].map((text) => text && t(text).replaceAll('**', ''));

    const wrap = (element: ReactNode) => (
      <TooltipAnchor
        key={key}
        step={currentStep}
        isVisible={isVisible}
        tooltipProps={{
          ...step.tooltipProps,
          contentStyle: { ...shadow, ...step.tooltipProps.contentStyle },
        }}
        highlightedChild={options.highlightedElement}
        label={says.filter(Boolean).join(' ')}
        content={content}
        style={options.childrenWrapperStyle}
        onPress={pressChild}
        onClose={close}
      >
        {element}
      </TooltipAnchor>
    );
    return wrap;
  };

  return [createTooltip] as const;
};

export type CreateTooltip = ReturnType<typeof useTooltipFactory>[0];
