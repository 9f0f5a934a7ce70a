namespace KestroGames.PracticeWorld;

/// <summary>Keeps the last battle for others to see.</summary>
sealed class PlayerLastFightStore : Command
{
    public override void Run(Call call)
    {
        call.Refuse(call.Me.Memories.Last.Count == 0);
        call.Me.Memories.Shown = call.Me.Memories.Last;
    }
}
