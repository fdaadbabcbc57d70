import { Fragment, type ReactNode, useEffect } from 'react';
import { getAgency, getUserInformation } from '@/access/selectors';
import { AppointmentType } from '@/core/analytics/profile';
import { formatDateStringTo } from '@/core/formatters/dates';
import { navigateTo } from '@/core/navigation/navigator';
import type { AppointmentParams, RouteProps } from '@/core/navigation/routeParams';
import { Screens } from '@/core/navigation/screens';
import { useUnsavedForm } from '@/core/navigation/unsavedForms';
import { useOnScreenRemoved } from '@/core/navigation/useOnScreenRemoved';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useLocalization } from '@/core/texts/useLocalization';
import { CardInfo } from '@/ui/blocks/CardInfo';
import { CustomButton } from '@/ui/buttons/CustomButton';
import { CustomInput } from '@/ui/inputs/CustomInput';
import { FormPage } from '@/ui/layout/FormPage';
import {
  CALENDAR_DEFAULT_DATE_FORMAT,
  CALENDAR_DEFAULT_DATE_LABEL_FORMAT,
  WeekDay,
} from '@/ui/pickers/calendar';
import { CalendarPicker } from '@/ui/pickers/CalendarPicker';
import { CustomPicker } from '@/ui/pickers/CustomPicker';
import {
  getAgencyHoursLoading,
  resetAppointmentRequest,
  setAppointmentRequest,
} from '../actions/appointment';
import type { Briefing } from './briefing';
import { buildForm, getFormSubmitDisabledStatus } from './buildForm';
import { informationType, requestsType, UserRequestInformation } from './options';
import { PhoneField } from './PhoneField';
import { SubjectField } from './SubjectField';
import { TimeField } from './TimeField';
import { useBriefing } from './useBriefing';

const weekend = [WeekDay.saturday, WeekDay.sunday];

const topics = {
  agency: { title: 'common.typeOfRequest', options: requestsType, usual: 'Altro' },
  user: { title: 'common.typeOfInfo', options: informationType, usual: UserRequestInformation.insurance },
} as const;

interface Props {
  params: AppointmentParams;
  agencyCode?: string;
}

const AppointmentForm = ({ params, agencyCode }: Props) => {
  const { type = 'agency', appointmentType, externalAgencyName } = params;
  const { t } = useLocalization();
  const dispatch = useAppDispatch();
  const agency = useAppSelector(getAgency);
  const briefing = useBriefing();
  const agencyName = externalAgencyName || agency?.entityName;
  const topic = topics[type];

  useEffect(() => {
    dispatch(setAppointmentRequest('type', topic.usual));
  }, [dispatch, topic]);
  useOnScreenRemoved(() => dispatch(resetAppointmentRequest()));
  useUnsavedForm();

  const write =
    <Field extends keyof Briefing>(field: Field) =>
    (value: Briefing[Field]) =>
      dispatch(setAppointmentRequest(field, value));

  const pickDay = (picked: string) => {
    const day = formatDateStringTo(picked, CALENDAR_DEFAULT_DATE_LABEL_FORMAT, CALENDAR_DEFAULT_DATE_FORMAT);
    dispatch(setAppointmentRequest('day', day));
    dispatch(getAgencyHoursLoading(agencyCode, day));
  };

  const subject = (id: 'insurance' | 'accident') => (
    <SubjectField id={id} onClear={() => write(id)(undefined)} value={briefing?.[id]} />
  );

  const fields: Record<keyof Briefing, ReactNode> = {
    type: (
      <CustomPicker
        data={topic.options.map(({ label, value }) => ({ label: t(label), value }))}
        onChange={(_id, value) => write('type')(value)}
        title={t(topic.title)}
        value={briefing?.type}
      />
    ),
    insurance: subject('insurance'),
    accident: subject('accident'),
    day: (
      <CalendarPicker
        currentDay={briefing?.day}
        onSelected={(_id, day) => pickDay(day)}
        startToday
        weekDay={weekend}
      />
    ),
    time: <TimeField appointmentType={appointmentType} onChange={write('time')} type={type} />,
    phoneNumber: <PhoneField onChange={write('phoneNumber')} value={briefing?.phoneNumber} />,
    notes: (
      <CustomInput
        nativeOnChangeText={(notes) => write('notes')(notes || undefined)}
        title={t('common.inputBriefRequestDescription')}
        value={briefing?.notes}
      />
    ),
  };

  return (
    <FormPage
      footer={
        <CustomButton
          disabled={getFormSubmitDisabledStatus(type, briefing)}
          onPress={() => navigateTo(Screens.briefingRequest, { ...params, type })}
          title={t('common.buttons.goOn')}
        />
      }
      title={t(
        appointmentType === AppointmentType.phone
          ? 'common.appointmentViaPhone'
          : 'common.appointmentViaAgency',
      )}
    >
      {type === 'agency' && agencyName && (
        <CardInfo description={agencyName} noMoneyCurrency title={`${t('agency.agencyName')} :`} />
      )}
      {buildForm(type, briefing).map((field) => (
        <Fragment key={field}>{fields[field]}</Fragment>
      ))}
    </FormPage>
  );
};

/**
 * The key resets the form when a link opens it for another agency or kind of appointment, and when the
 * customer's own agency has changed.
 */
export const AppointmentRequest = ({ route: { params } }: RouteProps<'AppointmentRequest'>) => {
  const { type, appointmentType, externalAgencyCode } = params;
  const ownAgencyCode = useAppSelector(getUserInformation)?.agencyCode;
  const agencyCode = type === 'user' ? undefined : externalAgencyCode || ownAgencyCode;

  return (
    <AppointmentForm
      agencyCode={agencyCode}
      key={[type, appointmentType, agencyCode].join()}
      params={params}
    />
  );
};
