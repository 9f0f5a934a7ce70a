namespace KestroGames.Varnquist.View.Components;

/// <summary>The tower's three levels. A click on another one moves the player there.</summary>
public sealed class WbTowerPresenter : Component
{
    const int CharactersPerLevel = 4;
    const double LongestChange = 60;

    [Bound] List<WbTowerLevelView> towerLevels = [];

    /// <summary>While a move is awaited: when it was asked for, and how many stood on each level then.</summary>
    (double Time, Dictionary<WbTowerLevel, long> Fighters)? levelChange;

    static GameModel Model => GameModelManager.CurrentGameModel;
    static WorldBoss WorldBoss => Model.WorldBoss;

    public void Setup(WbFightSprites fightSprites)
    {
        foreach (var view in towerLevels)
        {
            view.Initialize(() => WbTowerToolTip.Describe(Model, view.TowerLevel, isChangingLevel: levelChange != null), OnLevelClicked);
            view.SetFixSprites(fightSprites.GetWbTowerLevelSprites(view.TowerLevel), fightSprites.TowerCharacters);
        }
    }

    /// <summary>The fullest level shows four fighters, each other one less.</summary>
    public void OnWorldBossChanged()
    {
        if (!IsChangeAwaited()) levelChange = null;
        foreach (var view in towerLevels)
        {
            if (WorldBoss.GetTowerLevelData(view.TowerLevel) is not { } data) continue;
            int fuller = towerLevels.Count - 1 - WorldBoss.TowerLevelPlayerActivity.IndexOf(view.TowerLevel);
            view.ShowCharacters(Math.Min(data.AmountOfFighters, CharactersPerLevel - fuller));
            view.UpdatePlayerDamageText(data.DamagePerHour);
            view.SetSelected(view.TowerLevel == WorldBoss.TowerLevel);
        }
        UpdateCatapult();
    }

    public void UpdateCatapult()
    {
        foreach (var view in towerLevels) view.UpdateCatapult(view.TowerLevel == WorldBoss.TowerLevel ? WorldBoss.CatapultSecondsLeft : 0);
    }

    /// <param name="level">None where the server picks it.</param>
    public void SetSwitchingLevelStatus(WbTowerLevel level) => levelChange = (Time.Real, WorldBoss.TowerLevels
        .Where(data => level == WbTowerLevel.None || data.TowerLevel == level).ToDictionary(data => data.TowerLevel, data => data.AmountOfFighters));

    public void OnPlayerLogout() => levelChange = null;

    /// <summary>A move shows in the number of fighters on the own level. One that was refused has led to no such level.</summary>
    bool IsChangeAwaited() => levelChange is var (time, fighters) && WorldBoss.IsJoinedToBattle && Time.Real - time < LongestChange
        && fighters.TryGetValue(WorldBoss.TowerLevel, out long before) && before == WorldBoss.GetTowerLevelData(WorldBoss.TowerLevel)?.AmountOfFighters;

    void OnLevelClicked(WbTowerLevel level)
    {
        if (level == WorldBoss.TowerLevel) return;
        SetSwitchingLevelStatus(level);
        new WorldBossChangeLevelRequest(level).Execute();
    }
}
