namespace KestroGames.PracticeWorld;

/// <summary>Each character joins for himself, also without a guild. Joining a second time, as after a lost answer, changes nothing.</summary>
sealed class GroupTournamentJoin : Command
{
    public override void Run(Call call)
    {
        var lift = call.Me.Lift;
        call.Refuse(!lift.IsOpen || call.Me.Character.Level < Restrictions.GuildTournamentUnlockLevel);
        if (!lift.HasJoined) lift.Join();
    }
}
