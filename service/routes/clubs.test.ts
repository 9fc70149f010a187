/** @jest-environment node */
import { serveTests } from '../serveTests';

const app = serveTests();

test('a private club shows outsiders that it is there, and lets the invited in', async () => {
  const { get, post } = await app.signIn(35);
  const invite = (hash: string) => post('/api/zelClub/becomeMemberInvite', hash);
  const seen = async () =>
    Object.keys((await get('/api/zelClub/6')).data).filter((key) => /Users|Events|under/.test(key));

  expect(await seen()).toEqual([]);
  expect((await get('/api/zelClub/6/allZelMembers')).status).toBe(403);
  expect((await invite('fel')).status).toBe(404);
  expect((await invite(app.world.clubs.find(6)!.inviteHash)).data).toMatchObject({ zelClubId: 6 });
  expect(await seen()).toContain('zelClubUsers');
  expect((await get('/api/zelClub/6/allZelMembers')).data).toMatchObject({ totalElements: 1 });
  expect((await post('/api/zelClub/6/addZelClubUser', { studentId: 35 })).status).toBe(403);
});

test('only those who run a club put another under it, and under a private one it is private for good', async () => {
  const [owner, outsider] = [await app.signIn(6), await app.signIn(35)];
  const form = { zelClubName: 'Kräftlaget', visible: true, membersExclusive: false, parentZelClubId: 6 };
  expect((await outsider.upload('/api/zelClub/createZelClub', form)).status).toBe(403);
  const { zelClubId } = (await owner.upload('/api/zelClub/createZelClub', form)).data;

  const change = { ...form, zelClubName: 'Hummerlaget', zelClubId };
  expect((await outsider.upload('/api/zelClub/updateZelClub', change)).status).toBe(403);
  expect((await owner.upload('/api/zelClub/updateZelClub', change)).data).toMatchObject({
    zelClubName: 'Hummerlaget',
    membersExclusive: true,
    parentClub: { zelClubId: 6 },
    zelClubUsers: [{ student: { studentId: 6 } }],
  });
});
