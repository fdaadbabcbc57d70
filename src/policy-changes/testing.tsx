import { act, screen } from '@testing-library/react';
import type { ComponentType } from 'react';
import type { MockResponses } from '@/core/backend/testing';
import { navigateTo } from '@/core/navigation/navigator';
import type { ChangedPolicy, RouteParams } from '@/core/navigation/routeParams';
import type { ScreenName } from '@/core/navigation/screens';
import { advanceTimers } from '@/core/workers/testing';
import { renderPensionScreens, press } from '@/pension/testing';
import { readBase64 } from '@/platform/files/files';
import { browseFiles } from '@/platform/files/pickers';
import type { InsuranceDetailModel } from '@/policies/model/detail/insuranceDetail';
import { SentRequest } from '@/requests/sending/SentRequest';
import { RequestSummaryScreen } from './summary/RequestSummaryScreen';

export { press };

export const pressAll = async (...texts: string[]) => {
  for (const text of texts) await press(text);
};

/** Whether the topmost button with this name is enabled. */
export const canPress = (name: string) =>
  !screen.getAllByRole<HTMLButtonElement>('button', { name }).at(-1)!.disabled;

/** Picks a picture for an upload field. The test has to mock `files` and `pickers` of the platform. */
export const attach = async (place: string, name = 'carta.jpg', size = 4) => {
  jest.mocked(readBase64).mockResolvedValue('Zm90bw==');
  jest.mocked(browseFiles).mockResolvedValue([{ name, type: 'image/jpeg', size, uri: name }]);
  await press(place);
  await press('Sfoglia');
};

interface Opened<Name extends ScreenName> {
  policy?: Partial<InsuranceDetailModel>;
  /** Route params besides the policy. */
  params?: Omit<RouteParams[Name], keyof ChangedPolicy>;
  responses?: MockResponses;
  /** Screens that the form opens, besides its summary. */
  screens?: Record<string, ComponentType<any> | null>;
}

/** Renders a change form with its summary and workers. The mocked backend accepts every request. */
export const renderChangeForm = async <Name extends ScreenName>(
  name: Name,
  Form: ComponentType<any>,
  { policy, params, responses, screens }: Opened<Name> = {},
) => {
  const accepted = { data: { Success: true, IdTicket: 'T', Id: '7' } };
  const app = renderPensionScreens(
    { [name]: Form, RequestSummary: RequestSummaryScreen, SentRequest, ...screens },
    {
      GetAlberoDocumentiIORP: { data: { Success: true, Albero: { Children: {} } } },
      InvioModuloRichiesta: accepted,
      CreazioneTicketIORP: accepted,
      UploadAllegatiENotaIORP: accepted,
      UploadFile: accepted,
      RemoveFile: accepted,
      ...responses,
    },
  );
  const changed = { number: '259/1', key: 'K', guarantees: [], raw: {}, ...policy };
  act(() => navigateTo(name, ...([{ ...params, policy: changed }] as unknown as [RouteParams[Name]])));
  await act(advanceTimers);
  return app;
};
