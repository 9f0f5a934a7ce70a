namespace KestroGames.PracticeWorld;

/// <summary>Joining a second time, as after a lost answer, changes nothing.</summary>
sealed class CircusJoin : Command
{
    public override void Run(Call call)
    {
        var tent = call.Me.Tent;
        call.Refuse(!tent.IsOpen || call.Me.Character.Level < Restrictions.CircusUnlockLevel);
        if (!tent.HasJoined) tent.Join();
    }
}
