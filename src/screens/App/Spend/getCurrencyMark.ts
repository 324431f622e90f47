import { IconEnum } from '@/design-system/Icon/IconEnum';
import { SAR_CURRENCY_CODE } from '@/utils/amounts';

/** Shown before an amount: the riyal sign, or the code of any other currency. */
export const getCurrencyMark = (code: string) =>
  code === SAR_CURRENCY_CODE
    ? { iconLeading: IconEnum.SaudiRiyalSignCustom }
    : { leadingText: code };
