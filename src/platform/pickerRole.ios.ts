/** VoiceOver would read a combobox like a plain text. */
export const pickerRole = 'button';
