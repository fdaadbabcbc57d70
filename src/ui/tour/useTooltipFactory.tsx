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
  /** For callers that render several wrapped elements in one list. */
  key?: Key;
  tooltipFlow: TooltipFlow;
  isVisible?: boolean;
  /** Replaces the element on top of the dimmed screen, where its own colours would be unreadable. */
  highlightedElement?: ReactNode;
  childrenWrapperStyle?: StyleProp<ViewStyle>;
  /** Makes the highlighted element pressable. */
  onChildrenPress?: () => void;
  /** Called by the tooltip's button and by a press on the element: continues the flow. */
  onTooltipContentButtonPress?: () => void;
  onTooltipClosePress?: () => void;
}

/** Returns a function that wraps an element in the tooltip of the current step. */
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

    /** Ignores presses during the delay between two steps, when the tooltip may still be visible. */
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

    const texts = [title, description].map((text) => text && t(text).replaceAll('**', ''));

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
        label={texts.filter(Boolean).join(' ')}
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
