import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import type { BlankForm } from './models/documents';

export const openBlankForm = ({ documentDownloadURL: uri, title }: BlankForm) =>
  navigateTo(Screens.assetReader, { type: 'url', uri, title });
