import { create } from 'zustand';
import { getStorage } from '../storage/getStorage';

type CompanyState = {
  /** True once the stored slug has been read. */
  isRestored: boolean;
  /** The company's name in addresses; empty until it is known. */
  slug: string;
  setSlug: (slug: string | undefined) => void;
  restoreSlug: () => void;
};

export const useCompanyStore = create<CompanyState>()((set) => ({
  isRestored: false,
  slug: '',
  setSlug: (slug) => {
    getStorage().slug = slug;
    set({ slug: slug ?? '' });
  },
  restoreSlug: () => set({ isRestored: true, slug: getStorage().slug ?? '' }),
}));
