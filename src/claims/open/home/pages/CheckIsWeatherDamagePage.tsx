import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { resetOpenAccidentHomeInputsAction, setOpenAccidentHomeInputAction } from '../../actions';
import type { ClaimPageProps } from '../../host/claimPageProps';
import { OpenAccidentsPages } from '../../models/pages';
import { OptionPage } from '../../OptionPage';

const answers = ['yes', 'no'] as const;

export const CheckIsWeatherDamagePage = ({ openAccident, ...pageNavigation }: ClaimPageProps) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { isWeatherDamage, selectedCausal } = openAccident;
  const chosen = isWeatherDamage ? 'yes' : 'no';

  const choose = (answer: (typeof answers)[number]) => {
    if (answer === chosen) return;
    if (selectedCausal)
      dispatch(resetOpenAccidentHomeInputsAction(['selectedCausal', 'selectedGood', 'selectedCoverage']));
    dispatch(setOpenAccidentHomeInputAction({ key: 'isWeatherDamage', value: answer === 'yes' }));
  };

  return (
    <OptionPage
      {...pageNavigation}
      chosen={chosen}
      onChoose={choose}
      options={answers.map((id) => ({
        id,
        title: t(`common.${id}`),
        next: OpenAccidentsPages.chooseDamageCause,
      }))}
      title={t('openAccident.open_accident_home_check_weather_damage')}
    />
  );
};
