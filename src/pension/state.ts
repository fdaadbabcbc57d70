export interface IorpState {
  loading: boolean;
  tickets: unknown[];
  openRequestForm: {
    type: 'create' | 'update';
    requestDocumentsNames: string[];
    additionalDocumentsNames: string[];
  };
  questionnaireForm: {
    savingsCapacityChoice?: string;
    longTermVisionChoice?: string;
    riskToleranceChoice?: string;
    points: number;
  };
}

export const iorpInitialState: IorpState = {
  loading: false,
  tickets: [],
  openRequestForm: { type: 'create', requestDocumentsNames: [], additionalDocumentsNames: [] },
  questionnaireForm: { points: 0 },
};
