import { showAlert } from '../window/alert';

export const requestReviewAtStartup = () => {};

export const openStoreReview = async () => {
  showAlert('Valuta App', 'Sul telefono si apre qui la valutazione dello store.');
};
