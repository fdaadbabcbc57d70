/*
 * Shows each privacy consent with its own pair of answers and writes every answer straight into
 * the draft in the store. Confirming therefore just closes the screen and leaves the saving to
 * others. The header's back button puts earlier flags back before the screen closes, while a swipe
 * leaves the answers in the draft.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getPrivacyFlags } from '@/access/selectors';
import { companyData } from '@/core/configuration/companyData';
import { openUrl } from '@/core/links/openUrl';
import type { RouteProps } from '@/core/navigation/routeParams';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { addPrivacyFlags, editPrivacyFlags } from '@/requests/actions';
import { getRequestPrivacyFlags } from '@/requests/selectors';
import { joinHint } from '@/ui/accessibility/joinHint';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { useHeaderBackButton } from '@/ui/header/headerBack';
import { FormPage } from '@/ui/layout/FormPage';
import { useCloseOnce } from '@/ui/modals/useCloseOnce';
import { Text } from '@/ui/text/Text';
import { colors, fonts, linkText } from '@/ui/theme';
import { ConsentChoice } from './ConsentChoice';
import { captionOf, noticeLink, sections } from './sections';

/**
 * A flag that is missing gives undefined, so neither answer is ticked and it does not pass for a
 * denial.
 */
const answers: Record<string, boolean | undefined> = { '1': true, '0': false };

/** The single privacy consents, in the draft created by the screen below. */
export const ProfileEditSinglePrivacy = ({ route }: RouteProps<'ProfileEditSinglePrivacy'>) => {
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const closeOnce = useCloseOnce(route.key);
  const flags = useAppSelector(getRequestPrivacyFlags);
  const stored = useAppSelector(getPrivacyFlags);
  // Compared as text, so a reload that brings a new object with equal flags does not count as a
  // change.
  const content = JSON.stringify(stored);
  // Keeps the values of the first render; later answers change the draft but not this snapshot.
  const [atStart] = useState({ flags, content });

  // Going back restores the draft of a signed-in customer. During a sign-up it is kept.
  const restore = () => {
    if (!flags || !stored) return;
    // If other consents were saved meanwhile, restore those instead of the older draft.
    const isCurrent = atStart.content === content;
    // If a flag was '1' on opening and is '0' now, going back makes it '1' again. The stored
    // consents are used instead when they changed meanwhile or when there was no draft on opening.
    dispatch(addPrivacyFlags((isCurrent && atStart.flags) || stored));
  };
  useHeaderBackButton(() => closeOnce(restore));

  // Must stay below the hooks, which React needs to run in the same order on every render.
  if (!flags) return <FormPage />;

  return (
    <FormPage title="Singoli consensi">
      {sections.map(({ texts, isSmall, consents }) => (
        <View key={texts[0]} style={styles.section}>
          <Text style={[styles.text, isSmall && styles.small]}>
            {texts.map((text) =>
              text === noticeLink ? (
                <Text key={text} onPress={() => openUrl(companyData.corvena.privacyNotice)} style={linkText}>
                  {t(text)}
                </Text>
              ) : (
                t(text)
              ),
            )}
          </Text>
          {consents.map((flag) => {
            // With a caption the answers are a plain yes and no. Without one, undefined is passed
            // and ConsentChoice falls back to its 'processing' wording. The hint joins the
            // section's texts and the caption, so that each pair can be told apart by ear.
            const caption = captionOf(flag);
            return (
              <View key={flag} style={styles.consent}>
                {caption && <Text style={styles.small}>{t(caption)}</Text>}
                <ConsentChoice
                  isGiven={answers[flags[flag] ?? '']}
                  answers={caption && 'plain'}
                  subject={[...texts, ...(caption ? [caption] : [])].map((text) => t(text)).join(' ')}
                  onChange={(isGiven) => dispatch(editPrivacyFlags(flag, isGiven ? '1' : '0'))}
                />
              </View>
            );
          })}
        </View>
      ))}
      <CustomButton
        accessibilityHint={joinHint(t('accessibility.save_your_choices'))}
        disabled={flags.FlagPrivacyDatiPersonali === '0'}
        onPress={() => closeOnce()}
        title={t('common.buttons.confirm')}
      />
    </FormPage>
  );
};

const styles = StyleSheet.create({
  section: { rowGap: 12, marginBottom: 8 },
  consent: { rowGap: 4 },
  text: { color: colors.ultraDarkGray, fontFamily: fonts.regular, fontSize: fonts.h6Size },
  small: { color: colors.bk6, fontFamily: fonts.regular, fontSize: fonts.defaultSize },
});
