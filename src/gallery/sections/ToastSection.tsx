/*
 * Shows toasts in three ways: as plain content drawn in place, through the showToast function of a
 * ToastProvider, and by direct calls on Toast. The first needs no trigger and stays visible. The
 * other two appear on a button press, the provider's own inside a box 260 high.
 */
import { View } from 'react-native';
import { ToastProvider } from '@/components/messages/ToastProvider/ToastProvider';
import { useToast } from '@/components/messages/ToastProvider/useToast';
import { Button } from '@/design-system/Button/Button';
import { Toast } from '@/design-system/Toast/Toast';
import { ToastContent } from '@/design-system/Toast/ToastContent';
import { sample } from '../sample';

const APPEARANCES = ['info', 'success', 'warning', 'danger'] as const;

/**
 * A component of its own because useToast has to run below the ToastProvider. Called in
 * ToastSection, which renders that provider, the hook would run above it.
 */
function CustomToasts() {
  // The three buttons pass less and less: the error has an action label, the warning has none, and
  // the last sends only a message, leaving the type to the default.
  const { showToast } = useToast();
  const message = sample('Your draft is kept on this device.', 'مسودتك محفوظة على هذا الجهاز.');
  const title = sample('Without connection', 'لا يوجد اتصال');
  const actionLabel = sample('Retry', 'إعادة المحاولة');
  return (
    <View style={{ flexDirection: 'row', gap: 8 }}>
      <Button
        text="Error"
        onPress={() => showToast({ type: 'error', title, message, actionLabel })}
      />
      <Button text="Warning" onPress={() => showToast({ type: 'warning', title, message })} />
      <Button text="Success" onPress={() => showToast({ message })} />
    </View>
  );
}

export function ToastSection() {
  const title = sample('Leave request sent', 'أُرسل طلب الإجازة');
  const description = sample(
    'Your manager has been told and will answer soon.',
    'تم إبلاغ مديرك وسيرد عليك قريبًا.',
  );
  // The conditions vary the content by appearance: danger has no title, success has no
  // description, and only warning has an action. For the others actionPrimary receives false, so
  // ToastContent has to accept that as no action.
  return (
    <View style={{ gap: 12 }}>
      {APPEARANCES.map((appearance) => (
        <ToastContent
          key={appearance}
          appearance={appearance}
          title={appearance === 'danger' ? undefined : title}
          description={appearance === 'success' ? undefined : description}
          actionPrimary={
            appearance === 'warning' && <Button size="s" text={sample('Settings', 'الإعدادات')} />
          }
        />
      ))}
      <View style={{ height: 260 }}>
        <ToastProvider>
          <CustomToasts />
        </ToastProvider>
      </View>
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <Button text="Top" onPress={() => Toast.success({ title, description })} />
        <Button
          text="Bottom"
          variant="secondary"
          onPress={() => Toast.danger({ description, position: 'bottom', closeOnClick: true })}
        />
      </View>
    </View>
  );
}
