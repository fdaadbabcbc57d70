import type { ComponentProps, ReactNode } from 'react';
import { FlowForm } from '@/ui/flow/FlowForm';
import { OptionCard } from '@/ui/flow/OptionCard';
import type { ClaimPageProps } from './host/claimPageProps';
import type { OpenAccidentsPages } from './models/pages';

type Card<Id> = ComponentProps<typeof OptionCard<Id>>;

interface Option<Id> extends Pick<Card<Id>, 'id' | 'description' | 'icon' | 'disabled'> {
  title: string;
  /** The page that follows this option, or a function that continues elsewhere. */
  next: OpenAccidentsPages | (() => void);
}

interface Props<Id> extends Pick<ClaimPageProps, 'goToNextPage' | 'goToPrevPage'>, Pick<Card<Id>, 'btnType'> {
  title: string;
  subtitle?: string;
  options: Option<Id>[];
  chosen?: Id;
  onChoose: (id: Id) => void;
  /** Rendered below the options. */
  children?: ReactNode;
}

/** Claim page with a single choice, which decides the next page. */
export const OptionPage = <Id extends string>({
  title,
  subtitle,
  options,
  chosen,
  onChoose,
  goToNextPage,
  goToPrevPage,
  btnType,
  children,
}: Props<Id>) => {
  const answer = options.find(({ id }) => id === chosen);

  const goOn = () => {
    if (typeof answer?.next === 'function') answer.next();
    else if (answer) goToNextPage(answer.next);
  };

  return (
    <FlowForm
      footer={{
        onBackPress: goToPrevPage,
        onNextPress: goOn,
        nextDisabled: !answer,
      }}
      subtitle={subtitle}
      title={title}
    >
      {options.map(({ next, ...option }) => (
        <OptionCard
          {...option}
          active={option.id === chosen}
          btnType={btnType}
          key={option.id}
          onPress={onChoose}
        />
      ))}
      {children}
    </FlowForm>
  );
};
