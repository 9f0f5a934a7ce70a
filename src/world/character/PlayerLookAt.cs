namespace KestroGames.PracticeWorld;

sealed class PlayerLookAt : Command
{
    public override void Run(Call call)
    {
        var population = call.Realm.Population(call.World);
        var id = call.Int(0);
        if ((population.Find(id) ?? population.Find(call.Text(0))) is { } stranger) call.Reply(LookUp.Of(stranger, population, call.Me));
        else
        {
            var hero = call.Realm.Find(call.World, id) ?? call.Realm.Find(call.World, call.Text(0));
            call.Refuse(hero == null, "player not found");
            call.Reply(LookUp.Of(hero, population, call.Me));
        }
    }
}

/// <summary>What one sees of somebody.</summary>
static class LookUp
{
    public static IEnumerable<(string Name, string Value)> Of(Stranger stranger, Population population, Hero me)
    {
        var (fighter, worn) = (stranger.Fighter, stranger.Worn);
        var record = Record(fighter, stranger.Honor, population);
        record.groupid = stranger.GuildID;
        // Half of what anybody has comes from his equipment.
        record.attribut = [.. fighter.Attribute.Select(points => (long?)(points - points / 2))];
        record.attributbonus = [.. fighter.Attribute.Select(points => (long?)(points / 2))];
        return Write(record, stranger.Name, "", worn, StrangeGuild.NameOf(stranger.GuildID), me);
    }

    public static IEnumerable<(string Name, string Value)> Of(Hero hero, Population population, Hero me)
    {
        var (character, figures) = (hero.Character, new Figures(hero));
        var record = Record(hero.Fighter, character.Honor, population);
        record.exp = character.Experience;
        record.expnext = Balance.ExperienceFor(character.Level);
        record.attribut = [.. character.Attribute.Select(points => (long?)points)];
        record.attributbonus = [.. figures.Bonus.Select(points => (long?)points)];
        record.mount = (short)character.Mount;
        record.mountdurationto = character.MountUntil;
        record.groupid = hero.Membership.GuildID;
        return Write(record, character.Name, character.Description, hero.Bags.Worn, StrangeGuild.NameOf(hero.Membership.GuildID), me);
    }

    static playerlookatDataType Record(Fighter fighter, long honor, Population population) => new()
    {
        playerid = fighter.ID,
        level = (short)fighter.Level,
        honor = honor,
        rank = population.RankOf(honor),
        face = [.. fighter.Face.Select(part => (long?)part)],
        race = (short)fighter.Race,
        gender = (byte)fighter.Gender,
        _class = (short)fighter.Class,
        armor = fighter.Armor,
        damagemin = fighter.Damage.Min,
        damagemax = fighter.Damage.Max,
        life = fighter.Life,
    };

    static IEnumerable<(string, string)> Write(playerlookatDataType record, string name, string description, Item?[] worn, string guild, Hero me) =>
    [
        ("otherplayer", Wire.Record(record)),
        ("otherplayername", Wire.Raw(name)),
        ("otherdescription", Wire.Letters(description)),
        ("otherplayersaveequipment", Wire.Items(worn)),
        ("otherplayergroupname", Wire.Raw(guild)),
        ("otherplayerfriendstatus", Wire.Number((long)me.Talk.StatusOf((int)record.playerid!))),
        ("otherplayerfortressrank", Wire.Number(0)),
        ("otherplayerunitlevel", Wire.Numbers(0, 0, 0, 0)),
        ("soldieradvice", Wire.Number(0)),
    ];
}
