/*
 * Adds the guild's id and name to a looked-up hero or stranger; whoever has no guild gets 0 and an
 * empty name.
 */
namespace KestroGames.PracticeWorld;

sealed class GuildLookUp : LookUpShare
{
    public override void Write(LookUp look, Hero hero) => Write(look, hero.Membership.Guild);
    public override void Write(LookUp look, Stranger stranger) => Write(look, stranger.Guild);

    static void Write(LookUp look, Club? guild)
    {
        look.Record.groupid = guild?.ID ?? 0;
        look.Set("otherplayergroupname", Wire.Raw(guild?.Name ?? ""));
    }
}
