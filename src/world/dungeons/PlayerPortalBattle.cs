namespace KestroGames.PracticeWorld;

/// <summary>The day's one fight with the demon behind the portal, who keeps his wounds.</summary>
sealed class PlayerPortalBattle : DungeonBattle
{
    public override void Run(Call call)
    {
        var dungeons = call.Me.Dungeons;
        call.Refuse(!dungeons.CanFightDemon);
        var duel = Fight(call, Dungeon.Portal);
        dungeons.PortalDay = call.Realm.Today;
        dungeons.DemonWounds = duel.LeftWon ? 0 : 1 - (double)duel.RightLife / duel.Right.Life;
        call.Me.Report(TaskType.PlayerRaidNormal);
    }
}
