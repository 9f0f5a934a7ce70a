/*
 * Creates a hero of the same name on two worlds, each with a guild of its own, and then looks from
 * the second world at the first. Numbers coincide, so the client must tell players and guilds
 * apart by world as well, and must not mix their levels, pets or fortresses.
 */
namespace KestroGames.Tests;

/// <summary>Every world counts its heroes and guilds from the same number on.</summary>
public class OtherWorldTests : WithHero
{
    [Fact]
    public void Who_has_the_own_number_on_another_world_is_somebody_else()
    {
        string home = Model.Server.CurrentServerDomain;
        string abroad = Model.Config.servers!.First(world => world.d != home && world.md == "").d;
        EnterRich(level: 300);
        foreach (var (word, number) in new[] { ("fortress", 10), ("hatch", 20), ("petlevel", 100) }) Bless(word, number);
        Found("Reds");
        // Makes sure there is a pet bonus at home; otherwise the zero expected abroad would prove
        // nothing.
        Assert.InRange(Model.Pets.Own!.Bonus.Max(), 1, 100);

        Model.ResetModel();
        Model.Server.CurrentServerDomain = abroad;
        EnterRich(level: 150);
        Found("Blues");
        var there = new CustomServerDomainProvider(home);
        Player? stranger = null;
        Guild? guild = null;
        // Both lookups return false because nothing is known yet. The callbacks deliver player and
        // guild while the frames below run.
        Assert.False(Model.Players.TryGetPlayer(Name, found => stranger = found, out _, provider: there));
        Assert.False(Model.Guilds.TryGetGuild("Reds", found => guild = found, out _, there));
        for (int i = 0; i < 10; i++) Main.Frame(0.04);

        // Number and name are equal, so the levels 300 and 150 are what tells the two heroes
        // apart.
        Assert.Equal((Own.ID, Own.Name, 300, 150), (stranger!.ID, stranger.Name, stranger.Level, Own.Level));
        Assert.Equal((0, 0), (Model.Pets.Own!.Bonus.Sum(), Model.Fortresses.Own.GetBuildingLevel(BuildingType.Fortress)));
        Assert.True(stranger.PetBonus(AttributeType.Strength) > 0);

        // The foreign guild has the number of the hero's own one, yet must not pass for it.
        Assert.Equal((Own.GuildID, false, true), (guild!.ID, guild.IsOwnGuild, Model.Guilds.Own!.IsOwnGuild));
        Assert.Equal([Name], guild.Members.Select(member => member.Name));
        Assert.Null(guild.OwnMember);

        static void Found(string name) => Do(new GroupFoundRequest(name));
    }
}
