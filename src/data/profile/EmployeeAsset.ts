type Text = string | null;

/** Something that the company lent an employee; dates are "YYYY-MM-DD". */
export type EmployeeAsset = {
  id: number;
  asset?: {
    name_i18n?: Text;
    brand?: Text;
    serial_number?: Text;
    type?: { icon?: Text } | null;
  } | null;
  status?: Text;
  status_i18n?: Text;
  allocation_date?: Text;
  deallocation_date?: Text;
  comment?: Text;
};
