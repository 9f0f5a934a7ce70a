namespace KestroGames.PracticeWorld;

/// <summary>Calls the miners back. They keep their pay.</summary>
sealed class FortressGemstoneStop : Command
{
    public override void Run(Call call)
    {
        call.Refuse(call.Me.Fortress.GemSearch == null);
        call.Me.Fortress.GemSearch = null;
    }
}
