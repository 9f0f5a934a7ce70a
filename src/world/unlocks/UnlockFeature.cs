namespace KestroGames.PracticeWorld;

sealed class UnlockFeature : Command
{
    public override void Run(Call call)
    {
        var (type, id) = (call.Enum<UnlockType>(0), call.Int(1));
        call.Refuse(!call.Me.Unlocks.Take(type, id));
    }
}
