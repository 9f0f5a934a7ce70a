/*
 * Answers a look-up with the viewer's friend status towards the hero or stranger, or Neutral when
 * there is no viewer.
 */
namespace KestroGames.PracticeWorld;

sealed class FriendLookUp : LookUpShare
{
    public override void Write(LookUp look, Hero hero) => Write(look, hero.ID);

    public override void Write(LookUp look, Stranger stranger) => Write(look, stranger.ID);

    static void Write(LookUp look, int id) => look.Set("otherplayerfriendstatus", Wire.Number((long)(look.Viewer?.Talk.StatusOf(id) ?? FriendStatus.Neutral)));
}
