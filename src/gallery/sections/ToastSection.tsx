import { View } from 'react-native';
import { Button } from '@/design-system/Button/Button';
import { Toast } from '@/design-system/Toast/Toast';
import { ToastContent } from '@/design-system/Toast/ToastContent';
import { sample } from '../sample';

const APPEARANCES = ['info', 'success', 'warning', 'danger'] as const;

export function ToastSection() {
  const title = sample('Leave request sent', 'أُرسل طلب الإجازة');
  const description = sample(
    'Your manager has been told and will answer soon.',
    'تم إبلاغ مديرك وسيرد عليك قريبًا.',
  );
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
