import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useUploadSession } from '@/requests/uploads/useUploadSession';
import { FlowPages } from '@/ui/flow/FlowPages';
import {
  getBookingAvailableExamsLoadingAction,
  resetBookingFormDataAfterAlreadyBookedInputAction,
  saveBookingFormBooleanInputAction,
} from '../actions';
import { useRemovePastDays } from '../dates/useRemovePastDays';
import { type BookingFlow, BookingPages, isStay } from '../models/bookingFlow';
import { useBookingData } from '../useBookingData';
import { pages } from './pages';

interface Props {
  flow: BookingFlow;
  onExitPress: () => void;
}

/** Renders the pages of the booking's flow. */
export const BookingSteps = ({ flow, onExitPress }: Props) => {
  const dispatch = useAppDispatch();
  const upload = useUploadSession();
  const form = useBookingData('form');
  const isLoading = useAppSelector(({ booking }) => booking.loading);
  const names = useAppSelector(({ booking }) => booking.availableExams);
  const [round, setRound] = useState(0);
  const needsExams = !isStay(flow);
  useRemovePastDays(form);

  useEffect(() => {
    if (needsExams) dispatch(getBookingAvailableExamsLoadingAction());
  }, [dispatch, needsExams]);

  const answerAlreadyBooked = (isAlreadyBooked: boolean) => {
    if (isAlreadyBooked === form.isAlreadyBooked) return;
    upload.discardFiles();
    dispatch(resetBookingFormDataAfterAlreadyBookedInputAction());
    dispatch(saveBookingFormBooleanInputAction({ key: 'isAlreadyBooked', value: isAlreadyBooked }));
    setRound(round + 1);
  };

  const question = flow.possiblePages.findIndex(({ name }) => name === BookingPages.checkAlreadyBooked);

  return (
    <FlowPages flow={flow} onExitPress={onExitPress}>
      {({ goToNextPage, goToPrevPage }) =>
        flow.possiblePages.map(({ name, position }) => {
          const Page = pages[name];
          return (
            <Page
              answerAlreadyBooked={answerAlreadyBooked}
              exams={{ names, isLoading }}
              flow={flow}
              form={form}
              goToNextPage={goToNextPage}
              goToPrevPage={goToPrevPage}
              // A new key remounts the pages after this question, because their text fields keep a state of
              // their own.
              key={position > question ? `${name}/${round}` : name}
              upload={upload}
            />
          );
        })
      }
    </FlowPages>
  );
};
