import { useState } from 'react';
import type { AccidentType } from '@/core/kinds/accidentType';
import { useAppDispatch } from '@/core/state';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { useUploadSession } from '@/requests/uploads/useUploadSession';
import { FlowPages } from '@/ui/flow/FlowPages';
import { resetOpenAccidentAction, setOpenAccidentTypeAction } from '../actions';
import { claimPages, firstPageFromType } from '../models/pageGraph';
import { OpenAccidentsPages } from '../models/pages';
import type { OpenAccidentState } from '../state';
import { pages } from './pages';

interface Props {
  openAccident: OpenAccidentState;
  policy: InsuranceDetailModel;
  initialPosition?: OpenAccidentsPages;
  onExitPress: () => void;
}

export const ClaimPages = ({ openAccident, policy, initialPosition, onExitPress }: Props) => {
  const dispatch = useAppDispatch();
  const upload = useUploadSession();
  const [round, setRound] = useState(0);
  const [flow] = useState({ initialPage: claimPages[firstPageFromType(policy)], possiblePages: claimPages });

  const chooseAccidentType = (type: AccidentType) => {
    if (type === openAccident.accidentType) return;
    upload.discardFiles();
    dispatch(resetOpenAccidentAction(openAccident.plate ?? ''));
    dispatch(setOpenAccidentTypeAction(type));
    setRound(round + 1);
  };

  return (
    <FlowPages flow={flow} onExitPress={onExitPress} initialPosition={initialPosition}>
      {({ goToNextPage, goToPrevPage, isFirstPage }) =>
        claimPages.map(({ name }) => {
          const Page = pages[name];
          // A new key remounts the pages after the start, whose inputs would keep texts of the previous
          // accident type.
          const key = name > OpenAccidentsPages.carAccidentStart ? `${name}/${round}` : name;
          return (
            <Page
              chooseAccidentType={chooseAccidentType}
              goToNextPage={goToNextPage}
              goToPrevPage={isFirstPage ? undefined : goToPrevPage}
              key={key}
              onExitPress={onExitPress}
              openAccident={openAccident}
              upload={upload}
            />
          );
        })
      }
    </FlowPages>
  );
};
