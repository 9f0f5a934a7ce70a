namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows the monster of a battle of the log, once the world has told what it knows of it.</summary>
public sealed class ShowLoggedMonsterCommand(CombatLogEntry entry, ScreenPosition position) : AUIAction
{
    /// <summary>The raids come round again in harder forms, with the same monsters.</summary>
    const int RaidsPerRound = 50, MonsterBeforeRaids = 192;

    public static bool HasMonster(FightType type) => type is FightType.Quest or FightType.Raid or FightType.ClassicDungeon or FightType.Tower
        or FightType.PlayerPortal or FightType.GuildPortal or FightType.Shadow or FightType.PetsDungeon or FightType.GuildTournament
        or FightType.TrainingCampDungeon or FightType.Twister or FightType.Sandstorm or FightType.Idol;

    /// <summary>A late answer must not cover what the player has turned to since.</summary>
    protected override void DoExecute()
    {
        var isAwaited = OpeningRequests.WatchLatest(position);
        new PlayerCombatLogDungeonInfoRequest(entry.ID) { ResponseAction = OnAnswer }.Execute();

        void OnAnswer(Response response)
        {
            if (!response.Success) Log.Info("| No Data for Combat Log Dungeon Info !!!");
            else if (isAwaited()) Show();
        }
    }

    /// <summary>The log names a raid by its number, which tells the monster too.</summary>
    void Show()
    {
        int raid = entry.FightType == FightType.Raid && int.TryParse(entry.Enemy, out int number) ? number : 0;
        string monster = raid > 0 ? $"{MonsterBeforeRaids + (raid - 1) % RaidsPerRound + 1}" : entry.Enemy;
        new ShowMonsterCommand(monster, entry.FightType, position, GameModel.CombatLog.CurrentCombatLogDungeonInfo, entry.IsShadow, raid).Execute();
    }
}
