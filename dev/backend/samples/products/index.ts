/*
 * Merges the product groups into one catalogue and looks products up by name or tariff code.
 */
import type { Company } from '../../people';
import { lifeProducts } from './life';
import { motor } from './motor';
import { personalProducts, propertyProducts } from './propertyAndHealth';
import type { Product } from './product';

const products = { ...motor, ...propertyProducts, ...personalProducts, ...lifeProducts };

export type ProductName = keyof typeof products;

export const productNames = Object.keys(products) as ProductName[];

/**
 * The declared return type makes optional fields readable on every product.
 */
export const productOf = (name: ProductName): Product => products[name];

export const tariffOf = ({ tariffs, codes }: Product, company: Company) => (tariffs ?? codes)[company];

/**
 * Codes must match exactly, and the first product wins: "936C" finds `car`, not `suspendedCar`.
 */
export const findProduct = (tariff: string) =>
  productNames
    .map(productOf)
    .find((product) => [tariffOf(product, '1'), tariffOf(product, '3')].includes(tariff));
