export const pickerRole = 'combobox';
