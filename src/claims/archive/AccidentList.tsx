import type { ComponentProps } from 'react';
import { useLocalization } from '@/core/texts/useLocalization';
import { EmptyText } from '@/ui/blocks/EmptyText';
import { CardList } from '@/ui/layout/CardList';
import { AccidentCard } from '../cards/AccidentCard';
import type { AccidentModel } from '@/policies/model/claims/accident';

interface Props extends Pick<
  ComponentProps<typeof CardList<AccidentModel>>,
  'title' | 'header' | 'sections'
> {
  loading?: boolean;
  onPress: (accident: AccidentModel) => void;
}

export const AccidentList = ({ loading = false, onPress, ...list }: Props) => {
  const { t } = useLocalization();
  const none = loading ? (
    <AccidentCard loading onPress={onPress} />
  ) : (
    <EmptyText text={t('insurances.noSinisterLoaded')} />
  );

  return (
    <CardList
      {...list}
      emptySection={none}
      renderCard={(accident) => <AccidentCard model={accident} onPress={onPress} />}
    />
  );
};
