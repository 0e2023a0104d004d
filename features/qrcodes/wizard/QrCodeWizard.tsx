import { useTranslation } from '@/i18n/useTranslation';
import { FormModal, isGiven, isKept, Stepper, useFormSave, useFormValues, useSteps } from '@/shell/uiKit';

import { getQrCategories, getQrCodeDetail } from '../calls';
import { useCreateQrCode, useQrCategories, useUpdateQrCode } from '../hooks';
import type { QrCodeForm } from '../records/form';
import { BasicInfo } from './BasicInfo';
import { ScanSection } from './ScanSection';

const EMPTY: QrCodeForm = {
  title: '',
  category: '',
  categoryId: '',
  sportIds: [],
  allowedUserIds: [],
  allowedPlayerIds: [],
  maxPlayers: '',
  isActive: true,
  disableMultipleScans: false,
  preScanEnabled: false,
  preScanFields: [],
  postScanEnabled: false,
  postScanFields: [],
};

const STEPS = ['basicInfo', 'preScanFields', 'postScanFields'] as const;

interface Props {
  visible: boolean;
  /** Empty for a new tap. */
  editId: string;
  onClose: () => void;
}

/** A tap in three steps: what it is and for whom, what is asked before the scan, and what after it. */
export function QrCodeWizard({ visible, editId, onClose }: Props) {
  const { t } = useTranslation();
  const form = useFormValues(visible, EMPTY, editId ? () => readStored(editId) : 'new', [
    ['sportIds', 'allowedUserIds', 'allowedPlayerIds'],
    ['preScanEnabled', 'preScanFields'],
    ['postScanEnabled', 'postScanFields'],
  ]);
  const { values, change } = form;
  const categories = useQrCategories();
  const failTitle = t(editId ? 'qrcodes.updateFailed' : 'qrcodes.createFailed');
  const createQrCode = useCreateQrCode();
  const updateQrCode = useUpdateQrCode();
  const saving = useFormSave(form, failTitle, onClose);
  const category = categories.data?.find(({ id }) => id === values.categoryId)?.name ?? values.category;
  const { step, last, ...ways } = useSteps(visible, STEPS.length, () =>
    editId
      ? saving.send(updateQrCode, { id: editId, input: { ...values, category } })
      : saving.send(createQrCode, values),
  );
  const title = t(editId ? 'qrcodes.editQrTapCta' : 'qrcodes.createQrTapCta');
  const hasCategory = !!(values.categoryId || values.category) || isKept(form, 'categoryId');
  const isValid = isGiven(form, 'title', 'sportIds') && hasCategory;
  return (
    <FormModal
      form={form}
      step={step}
      needs={[categories]}
      icon="qr_code_2"
      title={title}
      subtitle={t('qrcodes.stepOf', {
        step: step + 1,
        title: t(`qrcodes.step_${STEPS[step] ?? 'basicInfo'}`),
      })}
      submitLabel={last ? title : t('common.next')}
      canSubmit={isValid}
      saving={saving}
      wizard={last ? 'last' : 'next'}
      {...ways}
    >
      <Stepper labels={STEPS.map((key) => t(`qrcodes.step_${key}`))} current={step} />
      {step === 0 && <BasicInfo values={values} change={change} categories={categories.data ?? []} />}
      {step === 1 && (
        <ScanSection
          title={t('qrcodes.preScanFields')}
          subtitle={t('qrcodes.preScanSubtitle')}
          toggleLabel={t('qrcodes.enablePreScanForm')}
          enabled={values.preScanEnabled}
          onToggle={(preScanEnabled) => change({ preScanEnabled })}
          fields={values.preScanFields}
          onChangeFields={(preScanFields) => change({ preScanFields })}
        />
      )}
      {last && (
        <ScanSection
          title={t('qrcodes.postScanFields')}
          subtitle={t('qrcodes.postScanSubtitle')}
          toggleLabel={t('qrcodes.enablePostScanForm')}
          enabled={values.postScanEnabled}
          onToggle={(postScanEnabled) => change({ postScanEnabled })}
          fields={values.postScanFields}
          onChangeFields={(postScanFields) => change({ postScanFields })}
        />
      )}
    </FormModal>
  );
}

/** A category that is no longer offered has no id to send: it is left out, and the server keeps what it has. */
async function readStored(id: string): Promise<QrCodeForm> {
  const [tap, categories] = await Promise.all([getQrCodeDetail(id), getQrCategories()]);
  const stored =
    categories.find(({ id }) => id === tap.categoryId) ??
    categories.find(({ name }) => name === tap.category);
  return { ...tap, categoryId: stored?.id ?? '' };
}
