namespace KestroGames.PracticeWorld;

/// <summary>The guilds that have a place for the hero, those of his own level first.</summary>
sealed class GroupJoinList : Command
{
    public override void Run(Call call)
    {
        var me = call.Me;
        var guilds = me.Membership.Clubs.All.Where(guild => guild.PlaceFor(me) != null)
            .OrderBy(guild => Math.Abs(guild.Members.Average(mate => mate.Level) - me.Character.Level));
        call.Reply("joinablegrouplist", Wire.Raw(string.Join('/', guilds.Select(guild => Line(guild, me.Settings.Language)))));
    }

    /// <summary>The lowest, the highest and the average.</summary>
    public static string Levels(Club guild)
    {
        int[] levels = [.. guild.Members.Select(mate => mate.Level)];
        return FormattableString.Invariant($"{levels.Min()}/{levels.Max()}/{(int)levels.Average()}");
    }

    static string Line(Club guild, string language) => string.Join('/', guild.Rank, guild.ID, guild.Name, guild.Members.Count,
        guild.Knights, guild.Skill(GroupSkill.Treasure), guild.Skill(GroupSkill.Instructor), guild.Raids, guild.Arms,
        Levels(guild), guild.RequirementIn(language).EscapeString(), guild.Language);
}
