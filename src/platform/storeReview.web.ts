import { showAlert } from './alert';

export const requestReviewAtStartup = () => {};

export const openStoreReview = async () => {
  showAlert('Valuta App', 'Sul telefono si apre qui la valutazione dello store.');
};
