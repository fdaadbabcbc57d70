/*
 * Builds samples that cover whole vocabularies: a policy for each product, a car policy for each
 * button type and a list of claim statuses. The long list takes button samples first and fills up
 * by cycling through the products.
 */
import { closedStatuses, openStatuses, statusesWithoutFollowUp } from '@/policies/model/claims/statuses';
import * as buttonTypes from '@/policies/model/vocabulary/buttonTypes';
import type { PolicySample } from '../policies/policies';
import { productNames } from '../products';

export const everyProduct = productNames.map((product): PolicySample => ({ product }));

const everyButton = Object.values(buttonTypes).map((button): PolicySample => ({ product: 'car', button }));

/** More policies than fit on a screen, with every type of button. */
export const sixtyPolicies = Array.from(
  { length: 60 },
  (_, index) => everyButton[index] ?? everyProduct[index % everyProduct.length],
);

/**
 * A status found in two source lists appears twice.
 */
export const everyStatus = [...openStatuses, ...closedStatuses, ...statusesWithoutFollowUp];
