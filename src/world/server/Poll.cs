namespace KestroGames.PracticeWorld;

sealed class Poll : Command
{
    /// <summary>The answer brings what has changed by itself, and what was whispered.</summary>
    public override void Run(Call call) => call.Me.Talk.Deliver(call);
}
