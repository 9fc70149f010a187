/*
 * Answers requests for pictures: an uploaded file if there is one at that address, otherwise a
 * drawing. The drawings are SVG texts computed from a number alone, so the same address gives the
 * same picture each time and nothing has to be stored. Faces, landscapes and logos share the svg
 * frame, and faces and logos also the gradient. Pictures named by a word get their number from the
 * sum of its character codes.
 */
import { notFound } from '../errors';
import type { Router } from '../router';

const SKIN = ['#f2c9a5', '#e0a87e', '#c68642', '#8d5524', '#f7d7c4'];
const HAIR = ['#3b2a20', '#8a5a2b', '#d8b25c', '#1f1f1f', '#b5532a'];

/**
 * The content is drawn in small units and shown four times as large: a width of 100 gives 400
 * pixels.
 */
const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width * 4}" height="${height * 4}">${content}</svg>`;

/**
 * The id picks two hues 50 degrees apart: for 1 they are 47 and 97. With the default angle the
 * gradient runs from the bottom left to the top right corner. The drawings refer to it by the
 * fixed name g, so one picture can hold only one.
 */
const gradient = (id: number, angle = 1) =>
  `<defs><linearGradient id="g" x1="0" y1="1" x2="1" y2="${1 - angle}"><stop stop-color="hsl(${(id * 47) % 360} 62% 62%)"/><stop offset="1" stop-color="hsl(${(id * 47 + 50) % 360} 70% 78%)"/></linearGradient></defs>`;

function face(id: number) {
  // Number 0 is the grey figure without a face. It also stands in when the file name holds no
  // number.
  if (id === 0)
    return svg(
      100,
      100,
      '<rect width="100" height="100" fill="#eee"/><circle cx="50" cy="40" r="18" fill="#ccc"/><path d="M14 100a36 32 0 0 1 72 0z" fill="#ccc"/>',
    );
  const skin = SKIN[id % SKIN.length];
  // Skin and hair step through their five colours at different speeds, so they don't change in
  // pairs: 7 gives skin 2 and hair 21 % 5 = 1.
  const hair = HAIR[(id * 3) % HAIR.length];
  // Odd numbers get long hair. It is placed before the body and the head in the picture, and so
  // lies behind them.
  const long = id % 2 ? `<path d="M26 44c0-34 48-34 48 0v26H26z" fill="${hair}"/>` : '';
  return svg(
    100,
    100,
    `${gradient(id)}<rect width="100" height="100" fill="url(#g)"/>${long}
    <path d="M12 104c2-26 20-32 38-32s36 6 38 32z" fill="hsl(${(id * 83) % 360} 45% 42%)"/><rect x="42" y="58" width="16" height="20" rx="8" fill="${skin}"/>
    <ellipse cx="50" cy="46" rx="18" ry="21" fill="${skin}"/><path d="M31 44c-2-26 40-28 38 0-6-4-8-10-10-12-8 6-20 6-28 12z" fill="${hair}"/>
    <circle cx="43" cy="47" r="1.8" fill="#333"/><circle cx="57" cy="47" r="1.8" fill="#333"/><path d="M43 56q7 6 14 0" stroke="#a33" stroke-width="1.8" fill="none" stroke-linecap="round"/>`,
  );
}

function landscape(id: number) {
  const hue = (id * 61) % 360;
  // Between 25 and 94, so the sun with its radius of 11 stays within the width of 120.
  const sun = 25 + ((id * 17) % 70);
  const hills = [0, 1, 2]
    .map((layer) => {
      // Three layers at heights 62, 78 and 94, each darker than the one before and painted over
      // it, so the lowest hill looks nearest. The bend lies between -12 and 11: for id 1 it is 3
      // on the first layer and -8 on the second.
      const y = 62 + layer * 16;
      const bend = ((id * (layer + 3) * 13) % 24) - 12;
      return `<path d="M0 ${y + bend}C30 ${y - 16 - bend} 60 ${y + 14} 120 ${y - bend}V120H0z" fill="hsl(${hue + layer * 12} ${36 + layer * 8}% ${58 - layer * 13}%)"/>`;
    })
    .join('');
  // Three to six trees, spread by steps of 29 that wrap around within the width. Id 1 gives four,
  // at 15, 44, 73 and 102.
  const trees = Array.from({ length: 3 + (id % 4) }, (_, index) => {
    const x = 8 + ((id * 7 + index * 29) % 104);
    return `<path d="M${x} 84l6 20h-12z" fill="hsl(${hue + 40} 40% 24%)"/>`;
  }).join('');
  return svg(
    120,
    120,
    `<rect width="120" height="120" fill="hsl(${hue + 180} 60% 86%)"/><circle cx="${sun}" cy="34" r="11" fill="#ffd76e"/>${hills}${trees}`,
  );
}

/**
 * The letter gets the same hue as the start of the gradient, which is why id * 5 + 2 appears in
 * both. The letter is put into the SVG as it is, so it must be plain text without markup.
 */
function logo(id: number, letter: string) {
  return svg(
    100,
    100,
    `${gradient(id * 5 + 2)}<rect width="100" height="100" fill="url(#g)"/><circle cx="50" cy="50" r="31" fill="#fff" opacity=".92"/><text x="50" y="64" font-family="sans-serif" font-weight="800" font-size="40" text-anchor="middle" fill="hsl(${((id * 5 + 2) * 47) % 360} 55% 42%)">${letter}</text>`,
  );
}

/** Pictures that belong to nobody: drawn here, by their number. */
const DRAWN: Record<string, (id: number) => string> = {
  student: face,
  photo: landscape,
  hobby: landscape,
  // The shift by 400 gives a header another landscape than the photo or hobby of the same number.
  companyHeader: (id) => landscape(id + 400),
  // The letters repeat: companies 1 and 7 both get N, and clubs, with seven letters, begin again
  // at 8. The shifts for clubs and institutions keep equal numbers from getting equal colours.
  company: (id) => logo(id, 'NFSTLK'[(id - 1) % 6]),
  club: (id) => logo(id + 20, 'BNDEKÖS'[(id - 1) % 7]),
  institution: (id) => logo(id + 60, 'U'),
};

export function mediaRoutes({ open }: Router) {
  open.get('/media/:kind/:file', ({ world, params, request, reply }) => {
    // Set before the branches, so uploads and drawings get the same headers. The policy lets a
    // picture that is opened by itself use inline styles, but load or run nothing else.
    reply
      .header('cache-control', 'max-age=3600')
      .header('content-security-policy', "default-src 'none'; style-src 'unsafe-inline'");
    // Found by the whole address, query included, and preferred to a drawing. A file that is not
    // an image is sent as plain bytes, so the browser does not show it as a page.
    const upload = world.uploads.files.get(request.url);
    if (upload)
      return reply.type(/^image\//.test(upload.type) ? upload.type : 'application/octet-stream').send(upload.bytes);
    // Only the table's own keys count. A kind such as 'constructor' would otherwise find something
    // inherited from Object.
    const draw = Object.hasOwn(DRAWN, params.kind) && DRAWN[params.kind];
    if (!draw) throw notFound();
    // parseInt reads the leading digits, so '12.jpg' draws number 12. A name without them gives
    // NaN and so 0.
    return reply.type('image/svg+xml').send(draw(Number.parseInt(params.file, 10) || 0));
  });

  // The address ends in png, but the content type says SVG, and that is what decides how the
  // picture is read.
  open.get('/resources/profileAvatar.png', ({ reply }) => reply.type('image/svg+xml').send(face(0)));
  open.get('/resources/company-default.png', ({ reply }) => reply.type('image/svg+xml').send(logo(0, '?')));

  // Pictures of the rating criteria and of the universities, named by a word or a number.
  open.get('/resources/assets/img/:kind/:file', ({ params, reply }) =>
    reply
      .type('image/svg+xml')
      .send(landscape(500 + [...params.file].reduce((sum, letter) => sum + letter.charCodeAt(0), 0))),
  );
}
