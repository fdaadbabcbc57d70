/*
 * Shows the whole claim for a last check and sends it. The effective draft feeds the rows, the
 * title and the report check, while the active upload session supplies the files and decides
 * whether sending is possible. Edit buttons lead back to the page where an answer was given, and
 * leaving goes through the exit confirmation.
 */
import { isCorvenaEmployee } from '@/access/selectors';
import { AccidentType, isCarAccident } from '@/core/kinds/accidentType';
import { navigateTo, popToTabs } from '@/core/navigation/navigator';
import { returnToPage } from '@/core/navigation/pagerHolder';
import type { RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useBackHandler } from '@/core/navigation/useBackHandler';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { useActiveUploadSession } from '@/requests/uploads/useUploadSession';
import { DataSummary } from '@/ui/flow/DataSummary';
import { FlowExitModalTypes } from '@/ui/flow/FlowExitModal';
import { FlowForm } from '@/ui/flow/FlowForm';
import { FlowLayout } from '@/ui/flow/FlowLayout';
import { FlowPageTitle } from '@/ui/flow/FlowPageTitle';
import { SummaryDataCell } from '@/ui/flow/SummaryDataCell';
import { useFlowExit } from '@/ui/flow/useFlowExit';
import { sendOpenAccidentAction } from '../actions';
import { useOpenAccident } from '../host/useOpenAccident';
import { isReportRequired } from '../models/completeness';
import { getEffectiveDraft } from '../models/getEffectiveDraft';
import { OpenAccidentsPages } from '../models/pages';
import { getOpenAccidentPageSummaryData, getOpenAccidentPageTitle } from '../models/recap';
import { type Answer, getAnswers, getCarShopPage, getPlateAnswer, getRecappedPages } from './answers';
import { WitnessesAndInjuredSummary } from './WitnessesAndInjuredSummary';

/**
 * Free-text claims are entered on a screen of their own; the other pages live in the pager of the
 * detail screen, so that pager is returned to the wanted page.
 */
const change = (page: OpenAccidentsPages) => {
  if (page === OpenAccidentsPages.otherAccidentDataInput) navigateTo(Screens.openAccidentOtherDataInput);
  else returnToPage(Screens.openAccidentDetail, page);
};

export const OpenAccidentSummary = ({ route: { key } }: RouteProps<'OpenAccidentSummary'>) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const { files, areReady } = useActiveUploadSession();
  const draft = getEffectiveDraft(useOpenAccident());
  // When a report is required, the files field itself has to be ready, not just the session as a
  // whole. An employee's claim signed by both drivers, for instance, can't be sent once its only
  // file is removed.
  const isReportNeeded = isReportRequired(useAppSelector(isCorvenaEmployee), draft);
  // Confirming the exit pops this route and the claim screens down to the tabs.
  const exit = useFlowExit(key, () => popToTabs(key));
  // The back gesture asks the same question as the exit button, so the claim isn't left by
  // accident.
  useBackHandler(exit.askToLeave);

  // An answer without a value renders nothing. The page is compared with undefined because page
  // ids are numbers and the plate page is 0: a plain truth test would take away its edit button.
  const renderAnswer = ({ title, value, page }: Answer) =>
    value && (
      <SummaryDataCell
        cardTitle={value}
        key={title}
        onIconPress={page === undefined ? undefined : () => change(page)}
        title={title}
      />
    );

  // Files are listed only where the caller asks for them and at least one exists; otherwise
  // documents stays undefined.
  const recap = (page: OpenAccidentsPages, hasFiles = false) => (
    <DataSummary
      documents={hasFiles && files.length ? [{ files }] : undefined}
      key={page}
      onIconPress={() => change(page)}
      summary={{ title: getOpenAccidentPageTitle(page), rows: getOpenAccidentPageSummaryData(page, draft) }}
    />
  );

  // The order matters, as the files are shown with the last page: with the three pages of a
  // two-driver accident, that is index 2.
  const recapped = getRecappedPages(draft);
  const carShopPage = getCarShopPage(draft);

  return (
    <FlowLayout
      exit={exit}
      title={t(isCarAccident(draft.accidentType) ? 'openAccident.open_accident_car' : 'agency.yourRequest')}
      type={FlowExitModalTypes.openAccident}
    >
      <FlowForm
        footer={{
          nextButtonTitle: t('common.buttons.btn_send_request'),
          nextDisabled: !(isReportNeeded ? areReady('files') : areReady()),
          // The action carries no data, so the claim that goes out is taken from the store and not
          // from what is rendered here.
          onNextPress: () => dispatch(sendOpenAccidentAction()),
        }}
      >
        {renderAnswer(getPlateAnswer(draft))}
        <FlowPageTitle title={t('openAccident.verify_data')} />
        {getAnswers(draft).map(renderAnswer)}
        {recapped.map((page, index) => recap(page, index === recapped.length - 1))}
        {draft.accidentType === AccidentType.meAndCounterpart && (
          <WitnessesAndInjuredSummary
            onIconPress={() => change(OpenAccidentsPages.involvedPeoplePresence)}
            people={draft.involvedPeople}
          />
        )}
        {carShopPage && recap(carShopPage)}
      </FlowForm>
    </FlowLayout>
  );
};
