import type { SuccessModalParams, ErrorModalParams, LoadingModalParams } from '@/ui/modals/params';
import type { WebPageSource } from '@/platform/WebView';
import type { AssetReaderParams } from '@/ui/documents/assetReaderParams';
import type { SearchParams } from '@/ui/search/searchProps';
import type { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import type { ScreenName } from './screens';

/** What a route may be opened with; a route that is not listed takes no parameters. */
interface KnownParams {
  /** `type` narrows the choice to one family of policies. */
  InsuranceSelect: { type?: InsuranceTypes; onSelectActionType?: 'default' | 'taxDeclaration' };
  LoadingModal: LoadingModalParams;
  Error: ErrorModalParams;
  Success: SuccessModalParams;
  Search: SearchParams;
  AssetReader: AssetReaderParams;
  WebPage: WebPageSource;
  LocationPermission: { callback?: () => void };
}

export type RouteParams = {
  [Name in ScreenName]: Name extends keyof KnownParams ? KnownParams[Name] : undefined;
};
