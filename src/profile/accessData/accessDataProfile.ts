import { Screens } from '@/core/navigation/screens';
import { localeManager } from '@/core/texts/localeManager';
import { Images } from '@/ui/images';

/** Links of the access data screen, in this order. */
export const accessDataProfile = () => [
  {
    title: localeManager('profile.password'),
    desc: localeManager('profile.accessData.edit_password'),
    image: Images.ic_password,
    screenName: Screens.profileEditPassword,
  },
  {
    title: localeManager('profile.email_profile'),
    desc: localeManager('profile.accessData.edit_email'),
    image: Images.ic_email,
    screenName: Screens.resetUsernameRequest,
  },
  {
    title: 'Privacy',
    desc: localeManager('profile.accessData.edit_privacy'),
    image: Images.ic_privacy,
    screenName: Screens.profileEditPrivacy,
  },
  {
    title: localeManager('profile.delete_account'),
    desc: localeManager('profile.delete_account_prev_desc'),
    image: Images.ic_anagrafica,
    screenName: Screens.deleteProfile,
  },
];
