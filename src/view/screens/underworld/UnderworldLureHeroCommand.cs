/*
 * Opens a confirmation that shows the hero's name and level beside the underworld's own figures.
 * Only the OK action records the hero in the model and then executes the lure command, which takes
 * the fight screen command along.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks whether a hero shall be lured into the own underworld.</summary>
public sealed class UnderworldLureHeroCommand(Player player) : AUIAction
{
    protected override void DoExecute()
    {
        var own = GameModel.Underworld;
        // The name is chosen by a player, so it is escaped to keep markup in it from formatting
        // the dialog.
        new OpenDialogAction(new()
        {
            TitelTextID = "dungeon_pull_confirmation_title",
            ContentTextID = "dungeon_pull_confirmation_text",
            ContentTextValues =
                [RichText.Escape(player.Name), $"{player.Level}", own.EnemyLevel.ToNumberString(), $"{own.BattlesToday}", $"{own.HeroesLuredMax}"],
            ForceShowCancelButton = true,
            OKAction = OnFight,
        }).Execute();
    }

    void OnFight()
    {
        var replay = new OpenFightScreenCommand(FightType.Underworld, isReplay: false, level: 0, DungeonType.None, isShadow: false) { UserTriggered = true };
        GameModel.Underworld.NextHeroToLure = player;
        new LurePlayerCommand(player, replay).Execute();
    }
}
