namespace KestroGames.PracticeWorld;

/// <summary>Enlarges the hall of knights, which cannot outgrow the keep.</summary>
sealed class FortressGroupBonusUpgrade : Command
{
    public override void Run(Call call)
    {
        var own = call.Me.Fortress;
        call.Refuse(own.Knights >= own.LevelOf(BuildingType.Fortress));
        Outlay.Of(FortressBalance.KnightsPrice(own.Knights)).TakeFrom(call);
        own.Knights++;
    }
}
