import { create } from 'zustand';
import * as catalogue from './catalogueData';
import { inspected } from './inspected';

/** What the insurer sells, and how the app names and colours it. Nothing changes it. */
export const useConstant = create(
  inspected(
    () => ({
      policies: catalogue.policies,
      cascoPolicies: catalogue.cascoPolicies,
      trafficPolicies: catalogue.trafficPolicies,
      housePolicies: catalogue.housePolicies,
      daskPolicies: catalogue.daskPolicies,
      damageCentralCategories: catalogue.damageCentralCategories,
      categories: catalogue.categories,
    }),
    'useConstant',
  ),
);
