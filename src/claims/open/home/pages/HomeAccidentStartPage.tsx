import { AccidentType } from '@/core/kinds/accidentType';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import {
  resetOpenAccidentHomeInputsAction,
  setOpenAccidentHomeInputAction,
  setOpenAccidentTypeAction,
} from '../../actions';
import type { ClaimPageProps } from '../../host/claimPageProps';
import type { ClaimDraft } from '../../models/claimDraft';
import { damageOptions, HomeDamages } from '../../models/kinds';
import { OpenAccidentsPages } from '../../models/pages';
import { OptionPage } from '../../OptionPage';

const hasBranch =
  (branch: string) =>
  ({ coverages }: ClaimDraft) =>
    coverages?.some(({ technicalBranchCode }) => technicalBranchCode === branch);

const isCovered: Record<HomeDamages, (draft: ClaimDraft) => boolean | undefined> = {
  [HomeDamages.things]: ({ causals }) => Boolean(causals?.length),
  [HomeDamages.others]: hasBranch('03'),
  [HomeDamages.theft]: hasBranch('07'),
};

export const HomeAccidentStartPage = ({ openAccident, goToNextPage }: ClaimPageProps) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { homeDamage, coverages, isThereAnyWeatherCausal, isWeatherDamage = false } = openAccident;

  const goOn = (damage: HomeDamages) => {
    dispatch(setOpenAccidentTypeAction(AccidentType.home));
    if (damage !== HomeDamages.things) {
      dispatch(resetOpenAccidentHomeInputsAction(['isWeatherDamage', 'selectedGood', 'selectedCausal']));
      return goToNextPage(OpenAccidentsPages.homeAccidentDataInput);
    }
    dispatch(setOpenAccidentHomeInputAction({ key: 'isWeatherDamage', value: isWeatherDamage }));
    goToNextPage(
      isThereAnyWeatherCausal
        ? OpenAccidentsPages.checkIsWeatherDamage
        : OpenAccidentsPages.chooseDamageCause,
    );
  };

  return (
    <OptionPage
      btnType="squareBtn"
      chosen={homeDamage}
      goToNextPage={goToNextPage}
      onChoose={(value) => dispatch(setOpenAccidentHomeInputAction({ key: 'homeDamage', value }))}
      options={damageOptions.map(({ title, description }) => ({
        id: title,
        title: t(title),
        description: t(description),
        disabled: coverages && !isCovered[title](openAccident),
        next: () => goOn(title),
      }))}
      title={t('openAccident.open_accident_home_start_title')}
    />
  );
};
