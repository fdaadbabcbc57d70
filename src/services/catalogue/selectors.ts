/*
 * Reads the services slice for the screens. The selectors for single details fall back to a
 * default while there is no model. `getServices` also combines the model with the policies to
 * decide whether the tow truck is listed, and is memoized on its inputs.
 */
import { createSelector } from 'reselect';
import { InsuranceTypes } from '@/core/kinds/insuranceTypes';
import { ServiceType } from '@/core/kinds/serviceType';
import type { RootState } from '@/core/state';
import { getInsurances, getInsurancesActiveState } from '@/policies/model/selectors/slice';
import type { ServiceCardModel } from './models/serviceCard';

const getModel = ({ services }: RootState) => services.model;

export const areServicesLoading = ({ services }: RootState) => services.load;

export const haveServicesFailed = ({ services }: RootState) => services.error;

export const getMedicineService = (state: RootState) => getModel(state)?.medicine ?? false;

/**
 * One shared empty array, since a new one on each call would look like a change and render
 * subscribers again.
 */
export const getAllTowTruckPlates = (state: RootState) => getModel(state)?.towTruckPlates ?? noPlates;
const noPlates: string[] = [];

export const isDrenvoPresent = (state: RootState) =>
  getModel(state)?.items.some(({ service }) => service === ServiceType.drenvo) ?? false;

const onTheRoad = [InsuranceTypes.auto, InsuranceTypes.travel];

/** The tow truck is only offered with a car or travel policy. */
export const getServices = createSelector(
  [getModel, getInsurances, getInsurancesActiveState],
  (model, policies, { load, error }) => {
    if (!model) return undefined;
    // If the policies aren't loaded, offer the tow truck anyway: the customer may be stranded.
    const hasTowTruck = load || error || policies.some(({ type }) => onTheRoad.includes(type));
    const isShown = ({ service }: ServiceCardModel) => hasTowTruck || service !== ServiceType.towTruck;
    // Filters both lists alike: if the loaded policies include neither car nor travel, the tow
    // truck leaves the cards and the menu. The spread makes a plain object, without the methods of
    // the model's class.
    return { ...model, items: model.items.filter(isShown), menuItems: model.menuItems.filter(isShown) };
  },
);
