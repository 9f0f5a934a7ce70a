namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows the opponent of a fight report: beside the current screen, or in portrait above it.</summary>
/// <param name="monsterID">As the report names him; what is no number is the unknown monster.</param>
public sealed class ShowMonsterCommand(string monsterID, FightType fightType, ScreenPosition position, CombatLogDungeonInfo combatLogDungeonInfo = default,
    bool isShadow = false, int raidLevel = 0) : AUIAction
{
    protected override void DoExecute()
    {
        int id = int.TryParse(monsterID, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : MonsterSprites.DefaultMonsterID;
        var properties = new MonsterPortraitScreenProperties(id, fightType, isShadow, combatLogDungeonInfo, raidLevel);
        if (ScreenManager.IsPortrait) new OpenDialogAction<MonsterPortraitScreenProperties>(ScreenType.MonsterPortrait, properties).Execute();
        else new OpenSubscreenAction<MonsterPortraitScreenProperties>(ScreenType.MonsterPortrait, properties, position).Execute();
    }
}
