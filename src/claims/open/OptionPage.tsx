import { FlowForm } from '@/ui/flow/FlowForm';
import { OptionCard } from '@/ui/flow/OptionCard';
import type { ClaimPageProps } from './host/claimPageProps';
import type { OpenAccidentsPages } from './models/pages';

interface Option<Id> {
  id: Id;
  title: string;
  description?: string;
  disabled?: boolean;
  /** The page that this answer leads to. */
  next: OpenAccidentsPages;
}

interface Props<Id> extends Pick<ClaimPageProps, 'goToNextPage' | 'goToPrevPage'> {
  title: string;
  subtitle?: string;
  options: Option<Id>[];
  chosen?: Id;
  onChoose: (id: Id) => void;
}

/** Asks for one of several answers, by which the claim goes on. */
export const OptionPage = <Id extends string>({
  options,
  chosen,
  onChoose,
  goToNextPage,
  goToPrevPage,
  ...titles
}: Props<Id>) => {
  const answer = options.find(({ id }) => id === chosen);

  return (
    <FlowForm
      {...titles}
      footer={{
        onBackPress: goToPrevPage,
        onNextPress: () => answer && goToNextPage(answer.next),
        nextDisabled: !answer,
      }}
    >
      {options.map(({ id, title, description, disabled }) => (
        <OptionCard
          active={id === chosen}
          description={description}
          disabled={disabled}
          id={id}
          key={id}
          onPress={onChoose}
          title={title}
        />
      ))}
    </FlowForm>
  );
};
