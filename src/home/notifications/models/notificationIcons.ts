import type { ImageKey } from '@/ui/images';

/** By notification code. Other notifications have no icon. */
export const notificationIcons: Partial<Record<string, ImageKey>> = {
  '00': 'ic_meteo',
  '11': 'ic_geofencing',
  '12': 'ic_meteo',
  '13': 'ic_meteo',
  '14': 'ic_rata',
  '17': 'ic_meteo',
  '18': 'ic_tracking_sinistri',
  '19': 'ic_rovix24',
  '20': 'ic_scatola_nera',
  '21': 'ic_scatola_nera',
  '22': 'ic_meteo',
  '23': 'ic_meteo',
  '24': 'ic_wrong_way',
  '25': 'ic_wrong_way',
  '28': 'ic_user_document',
};
