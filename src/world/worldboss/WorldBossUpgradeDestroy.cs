namespace KestroGames.PracticeWorld;

/// <summary>Asked again, as after a lost answer, it agrees.</summary>
sealed class WorldBossUpgradeDestroy : Command
{
    public override void Run(Call call)
    {
        call.Refuse(!call.Me.Siege.IsOpen);
        call.Me.Siege.Catapult = null;
    }
}
