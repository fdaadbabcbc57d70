/*
 * Offers two alternatives: giving all consents at once, or opening the screen for the single ones.
 * Both checkmarks are derived from the privacy draft in the store, so exactly one is set. Pressing
 * the first overwrites the draft, while the second only navigates and gets its checkmark once a
 * consent in the draft is '0'.
 */
import { UserModel } from '@/access/models/user';
import { navigateTo } from '@/core/navigation/navigator';
import { Screens } from '@/core/navigation/screens';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { addPrivacyFlags } from '@/requests/actions';
import { getRequestPrivacyFlags } from '@/requests/selectors';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CheckRow } from '@/ui/blocks/CheckRow';
import { maxTitleFontScale } from '@/ui/text/maxFontScale';
import { Text } from '@/ui/text/Text';
import { greyText, linkText } from '@/ui/theme';

const openSingleConsents = () => navigateTo(Screens.profileEditSinglePrivacy);

interface Props {
  /** Text before the link to the single consents. */
  invitation: string;
}

/** Gives all consents at once, or opens the screen with the single ones. */
export const PrivacyChoice = ({ invitation }: Props) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const flags = useAppSelector(getRequestPrivacyFlags);
  // Only '0' counts as denied, so a single '0' among several '1' values gives false. A missing
  // draft counts as all given.
  const areAllGiven = !Object.values(flags ?? {}).includes('0');

  // Without a draft a press does nothing, so the default flags cannot get ahead of the customer's
  // own consents.
  const giveAll = () => {
    if (flags) dispatch(addPrivacyFlags(UserModel.DefaultPrivacyFlags));
  };

  // The second row reacts as a whole only while all consents are given; after that its link and
  // the screen reader action still open the screen.
  return (
    <>
      <CheckRow
        accessibilityHint={joinHint(t('accessibility.accept_all_privacy_action'))}
        accessibilityLabel={t('profile.accept_all_privacy')}
        description={t('profile.accept_all_privacy')}
        id="all"
        isChecked={areAllGiven}
        onPress={giveAll}
      />
      <Text maxFontSizeMultiplier={maxTitleFontScale} style={greyText}>
        {t('profile.either')}
      </Text>
      <CheckRow
        accessibilityActions={[
          { name: 'openSingle', label: t('auth.credentials_single_privacy_edit_text_last') },
        ]}
        accessibilityHint={joinHint(t('accessibility.navigate_to'), t('accessibility.single_privacy_text'))}
        accessibilityLabel={t('accessibility.single_privacy_text')}
        description={
          <Text maxFontSizeMultiplier={maxTitleFontScale} style={greyText}>
            {`${invitation} `}
            <Text onPress={openSingleConsents} style={linkText}>
              {t('auth.credentials_single_privacy_edit_text_last')}
            </Text>
          </Text>
        }
        id="single"
        isChecked={!areAllGiven}
        onAccessibilityAction={openSingleConsents}
        onPress={areAllGiven ? openSingleConsents : undefined}
      />
    </>
  );
};
