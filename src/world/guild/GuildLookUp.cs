namespace KestroGames.PracticeWorld;

sealed class GuildLookUp : LookUpShare
{
    public override void Write(LookUp look, Hero hero) => Write(look, hero.Membership.GuildID);

    public override void Write(LookUp look, Stranger stranger) => Write(look, stranger.GuildID);

    static void Write(LookUp look, int guild)
    {
        look.Record.groupid = guild;
        look.Set("otherplayergroupname", Wire.Raw(StrangeGuild.NameOf(guild)));
    }
}
