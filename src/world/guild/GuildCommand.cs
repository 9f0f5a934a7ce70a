namespace KestroGames.PracticeWorld;

/// <summary>A command that only a member of a guild can send, and perhaps only one of some rank.</summary>
abstract class GuildCommand : Command
{
    public const string NotFound = "group not found", Full = "group is full", NotYourRank = "not your rank", HasGuild = "already in a guild";

    /// <summary>The lowest rank that may.</summary>
    protected virtual GuildRankType LeastRank => GuildRankType.Member;

    public sealed override void Run(Call call)
    {
        if (call.Me.Membership is not { Guild: { } guild, Seat: { } seat }) throw new Refusal("not in a guild");
        call.Refuse(seat.Rank > LeastRank, NotYourRank);
        Run(call, guild, seat);
    }

    protected abstract void Run(Call call, Club guild, Seat own);

    /// <summary>Refuses a name that is not allowed or taken, and a number, which would pass for an id.</summary>
    public static void CheckName(Call call, string name) =>
        call.Refuse(!Names.IsAllowed(name) || long.TryParse(name, out _) || call.Me.Membership.Clubs.Find(name) != null, "groupname is not available");

    protected static void CheckMayFight(Call call) => call.Refuse(!call.Me.Membership.MayFight, "not 24 hours member");

    /// <summary>The seat of the player whom the first parameter names.</summary>
    protected static Seat NamedSeat(Call call, Club guild) => guild.SeatOf(call.Int(0)) ?? throw new Refusal("player not found");

    protected static void Tell(Call call, Club guild, RankAction action, Seat seat) =>
        guild.Tell("ra", call.Me.Character.Name, (int)action, guild.MateOn(seat).Name);
}
