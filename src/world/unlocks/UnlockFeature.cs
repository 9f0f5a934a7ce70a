/*
 * Takes a waiting unlock off the list, which opens it in each part, and refuses one that is not
 * waiting.
 */
namespace KestroGames.PracticeWorld;

sealed class UnlockFeature : Command
{
    public override void Run(Call call)
    {
        var type = call.Enum<UnlockType>(0);
        int id = call.Int(1);
        call.Refuse(!call.Me.Unlocks.Take(type, id));
    }
}
