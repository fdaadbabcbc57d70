import { useEffect } from 'react';

let open = 0;

/** Whether there is a form, covered or not, that asks before what was entered in it is lost. */
export const isFormOpen = () => open > 0;

export const useOpenForm = () =>
  useEffect(() => {
    open += 1;
    return () => {
      open -= 1;
    };
  }, []);
