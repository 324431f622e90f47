import { getBrandForSlug } from '@/core/company/tenantBrands';
import { useCompanyStore } from '@/core/company/useCompanyStore';
import { SvgDocument } from '@/platform/svgDocument';
import { SPLASH_LOGOS } from './logos';

type Props = { width: number; height: number };

/** Shows nothing until the company has been restored from the device's storage. */
export function BrandLogo(size: Props) {
  const { isRestored, slug } = useCompanyStore();
  if (!isRestored) return null;
  return <SvgDocument xml={SPLASH_LOGOS[getBrandForSlug(slug).splashLogo]} {...size} />;
}
