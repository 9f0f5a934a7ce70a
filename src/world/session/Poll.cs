namespace KestroGames.PracticeWorld;

sealed class Poll : Command
{
    /// <summary>The answer brings what has changed by itself.</summary>
    public override void Run(Call call) { }
}
