import type { ViewStyle } from 'react-native';
import type { TextKey } from '@/core/texts/textKey';
import { colors } from '@/ui/theme';
import type { TooltipFlow } from '../flows';
import type { TooltipContentProps } from '../TooltipContent';

export interface TooltipProps {
  /** Preferred side of the element; the tooltip opens on the other one if there is no room. */
  placement: 'top' | 'bottom';
  /** Minimum distance of the tooltip from the edges of the window. */
  displayInsets: { top: number; right: number; bottom: number; left: number };
  arrowSize: { width: number; height: number };
  contentStyle: ViewStyle;
  /** A tap on the highlighted element also closes the tooltip. */
  closeOnChildInteraction: boolean;
}

export interface StepSettings {
  title: TextKey;
  description?: TextKey;
  /** "fluid" leaves margins on tablets; without a width the tooltip is as wide as its texts. */
  width?: 'fluid' | 'full';
  content?: Omit<TooltipContentProps, 'title' | 'description'>;
  overlay?: Partial<TooltipProps>;
}

const widthOf = (width: StepSettings['width'], isTablet: boolean) =>
  width && ({ width: width === 'fluid' && isTablet ? '80%' : '100%' } as const);

/** Content and layout of the tooltip of one step. */
export class BaseTooltip {
  readonly contentProps: TooltipContentProps;
  readonly tooltipProps: TooltipProps;

  constructor(isTablet: boolean, { title, description, width, content, overlay }: StepSettings) {
    this.contentProps = {
      theme: 'blue',
      title,
      description,
      ...content,
    };
    this.tooltipProps = {
      placement: 'top',
      displayInsets: { top: 0, right: 16, bottom: 0, left: 16 },
      arrowSize: { width: 12, height: 10 },
      contentStyle: { backgroundColor: colors.blue_web, borderRadius: 10, ...widthOf(width, isTablet) },
      closeOnChildInteraction: true,
      ...overlay,
    };
  }

  getProgress({ steps, currentStep }: TooltipFlow) {
    return `${steps.indexOf(currentStep) + 1}/${steps.length}`;
  }
}
