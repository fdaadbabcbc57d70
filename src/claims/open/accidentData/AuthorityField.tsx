import { useAppDispatch } from '@/core/state';
import { optionalTitle } from '@/core/texts/optionalTitle';
import { setOpenAccidentAuthorityAction } from '../actions';
import { ChoicePicker } from '../ChoicePicker';
import { authorityIntervenedItems, defaultAuthority } from '../models/choices';
import type { ClaimDraft } from '../models/claimDraft';

export const AuthorityField = ({ openAccident }: { openAccident: ClaimDraft }) => {
  const dispatch = useAppDispatch();

  return (
    <ChoicePicker
      choices={authorityIntervenedItems}
      onChange={(_, code) => dispatch(setOpenAccidentAuthorityAction(code))}
      title={optionalTitle('openAccident.authority_intervened')}
      value={openAccident.accidentData?.authorityCode ?? defaultAuthority.value}
    />
  );
};
