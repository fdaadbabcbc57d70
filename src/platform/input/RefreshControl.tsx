import type { PropsWithChildren } from 'react';
import { RefreshControl as Native, type RefreshControlProps } from 'react-native';

export const RefreshControl = (props: PropsWithChildren<RefreshControlProps>) => <Native {...props} />;
