import { getInspirationAuthor, getInspirationSource, getPostAuthor, getPostSource } from '../postAuthors';
import type { InspirationDTO, PostDTO } from '../types';

type Picture = { default?: string } | null | undefined;

/** What the viewer shows of a post, whatever its kind. */
export function shownPost(post: PostDTO | InspirationDTO) {
  const { pictures, text } = contentOf(post);
  const pictureUrls = pictures.flatMap((picture) => picture?.default ?? []);
  return { ...peopleOf(post), pictureUrls, caption: post.caption || text };
}

function contentOf(post: PostDTO | InspirationDTO): { pictures: Picture[]; text?: string } {
  const { image, images } = post as { image?: Picture; images?: Picture[] };
  const { imageUrl, postText } = post as { imageUrl?: string; postText?: string };
  if (images && images.length > 1) return { pictures: images, text: postText };
  return { pictures: [image ?? (imageUrl ? { default: imageUrl } : images?.[0])], text: postText };
}

function peopleOf(post: PostDTO | InspirationDTO) {
  if (post.targetEntityType === 'COMPANY_POST') {
    const { companyName, pictureUrl, id } = post.company ?? {};
    return { author: { name: companyName, pictureUrl, id, type: 'Company' as const }, source: undefined };
  }
  if (post.targetEntityType === 'STUDENT_POST' || post.targetEntityType === 'INSTAGRAM_POST') {
    return { author: getPostAuthor(post), source: getPostSource(post) };
  }
  return { author: getInspirationAuthor(post), source: getInspirationSource(post) };
}
