namespace KestroGames.PracticeWorld;

/// <summary>The developers' poll that leaves the shops' wares alone, as every poll of this world does.</summary>
sealed class PollProtectStores : Command
{
    public override void Run(Call call) { }
}
