namespace KestroGames.PracticeWorld;

sealed class UnlockFeature : Command
{
    public override void Run(Call call)
    {
        var type = (UnlockType)call.Int(0);
        call.Refuse(!call.Me.Unlocks.Take(type, call.Int(1)));
        if (type == UnlockType.Doll) call.Me.Bags.FindDoll();
        if (type == UnlockType.Toilet) call.Me.Toilet.Open();
    }
}
