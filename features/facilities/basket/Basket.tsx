import { useTranslation } from '@/i18n/useTranslation';
import { openWebUrl } from '@/platform/openUrl';
import { Alert, apiErrorText, isUnsure, tellFailure } from '@/shell/uiKit';

import { useCheckout, useFacilityCart, useRemoveCartItem } from '../hooks';
import type { CheckoutResult } from '../records/basket';
import type { FacilityCategory } from '../records/catalogue';
import { CartBar } from './CartBar';
import { FacilityCartSheet } from './FacilityCartSheet';

interface Props {
  categories: readonly FacilityCategory[];
  visible: boolean;
  onOpen: () => void;
  onClose: () => void;
  onPaid: (result: CheckoutResult) => void;
}

/** What is held for the member: the bar that reminds of it, and the sheet that pays for it. */
export function Basket({ categories, visible, onOpen, onClose, onPaid }: Props) {
  const { t } = useTranslation();
  const { data: cart } = useFacilityCart();
  const removal = useRemoveCartItem();
  const payment = useCheckout();

  const remove = async (id: string) => {
    try {
      await removal.mutateAsync(id);
    } catch (failure) {
      tellFailure(t('facilities.errors.removeFailed'), failure, apiErrorText);
    }
  };
  const pay = async (methodId: string) => {
    try {
      const result = await payment.mutateAsync(methodId);
      onClose();
      onPaid(result);
      if (result.paymentUrl && !result.paymentError) sendToPay(result.paymentUrl);
    } catch (failure) {
      tellFailure(t('facilities.errors.checkoutFailed'), failure, apiErrorText);
      if (!isUnsure(failure)) return;
      // Whether it was paid stands among the bookings.
      onClose();
      onPaid({ receipt: null, paymentUrl: '', paymentError: '' });
    }
  };
  // A browser opens a page only for a press.
  const sendToPay = (url: string) =>
    Alert.alert(t('facilities.checkout.redirecting'), t('facilities.checkout.gatewayBody'), [
      {
        onPress: () =>
          void openWebUrl(url).catch(() =>
            Alert.alert(t('facilities.checkout.gatewayFailedTitle'), t('common.tryAgain')),
          ),
      },
    ]);

  if (!cart) return null;
  return (
    <>
      {cart.items.length > 0 && <CartBar cart={cart} categories={categories} onPress={onOpen} />}
      <FacilityCartSheet
        visible={visible}
        onClose={onClose}
        cart={cart}
        categories={categories}
        removingId={removal.isPending ? removal.variables : ''}
        onRemove={(id) => void remove(id)}
        checkingOut={payment.isPending}
        onCheckout={(methodId) => void pay(methodId)}
      />
    </>
  );
}
