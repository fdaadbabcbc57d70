import type { ComponentType } from 'react';
import type { OpenAccidentsPages } from '../models/pages';
import type { ClaimPageProps } from './claimPageProps';

/** What each page of a claim asks. */
export const pages: Partial<Record<OpenAccidentsPages, ComponentType<ClaimPageProps>>> = {};
