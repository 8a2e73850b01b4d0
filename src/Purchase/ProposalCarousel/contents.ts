import type { IPackageCover } from './packages';

interface IContentGroup {
  /** What the covers of the group say of themselves: "Yılda 1 kez". */
  title: string;
  /** The description of the first cover, which speaks for all. */
  description: string;
  innerCovers: string[];
  labels: string[];
}

/** The covers of a package, by how its contents tell them: sums one by one, services by their number. */
export function contentsOf(covers: IPackageCover[]) {
  const sums: IContentGroup[] = [];
  const services: IContentGroup[] = [];
  for (const { label, value, description = '', innerCovers = [] } of covers) {
    const title = value ?? '';
    const group = { title, description, innerCovers, labels: [label] };
    const known = services.find((service) => service.title === title);
    if (title.includes('₺')) sums.push(group);
    // Discounts stand on the card.
    else if (title.includes('İndirim')) continue;
    else if (known) known.labels.push(label);
    else services.push(group);
  }
  return { sums, services };
}
