namespace KestroGames.PracticeWorld;

/// <summary>Asks for nothing: every answer brings what has changed.</summary>
sealed class Poll : Command
{
    public override void Run(Call call) { }
}
