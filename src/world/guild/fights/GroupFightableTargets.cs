/*
 * Lists the guilds that War.Targets picks for an attack, as one string.
 */
namespace KestroGames.PracticeWorld;

sealed class GroupFightableTargets : GuildCommand
{
    protected override void Run(Call call, Club guild, Seat own) =>
        call.Reply("fightablegroups", Wire.Raw(string.Join('/', new War(guild).Targets.Select(Line))));

    /// <summary>
    /// Levels yields three values itself, so a guild takes nine fields, with the same slash between
    /// guilds.
    /// </summary>
    static string Line(Club foe) => string.Join('/', foe.ID, foe.Name, foe.Arms, foe.Members.Count, GroupJoinList.Levels(foe), foe.Rank, foe.Honor);
}
