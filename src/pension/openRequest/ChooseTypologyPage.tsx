import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { FlowForm } from '@/ui/flow/FlowForm';
import { CustomPicker } from '@/ui/pickers/CustomPicker';
import { setOpenRequestFormInputAction } from '../actions';
import type { IorpOpenRequestFormModel } from '../selectors';

interface Props {
  form: IorpOpenRequestFormModel;
  onNextPress: () => void;
}

const toItems = (nodes: readonly { title: string; code: string }[] = []) =>
  nodes.map(({ title, code }) => ({ label: title, value: code }));

export const ChooseTypologyPage = ({ form, onNextPress }: Props) => {
  const { typologies, selectedTypology, typologyId, requestId } = form;
  const { t } = useLocalization();
  const dispatch = useAppDispatch();

  const choose = (key: 'typologyId' | 'requestId', value: string) =>
    dispatch(setOpenRequestFormInputAction({ key, value }));

  return (
    <FlowForm
      accessibilityLabel={t('accessibility.helper_button')}
      footer={{ nextDisabled: !form.selectedRequest, onNextPress }}
      onIconPress={() => navigateTo(Screens.chooseTypologyInfo)}
      title={t('iorp.open_request_choose_typology_title')}
    >
      <CustomPicker
        data={toItems(typologies)}
        id="typologyId"
        numberOfLines={2}
        onChange={choose}
        title={t('iorp.open_request_choose_typology_picker_typology_title')}
        value={typologyId ?? '-'}
      />
      <CustomPicker
        data={toItems(selectedTypology?.requests)}
        disabled={!selectedTypology}
        id="requestId"
        numberOfLines={2}
        onChange={choose}
        title={t('iorp.open_request_choose_typology_picker_request_title')}
        value={requestId ?? '-'}
      />
    </FlowForm>
  );
};
