/*
 * Chooses between the training camp's map and the map shared by the light and shadow worlds, then
 * opens it focused on the given dungeon.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens a world's map of dungeons, with one of them in the middle.</summary>
public sealed class OpenDungeonsCommand(DungeonCardType worldType, DungeonType dungeonToFocus, DungeonScreenMode screenMode) : AUIAction
{
    /// <summary>
    /// Derives the card type from the dungeon and the shadow flag.
    /// </summary>
    public OpenDungeonsCommand(bool shadow, DungeonType dungeonToFocus, DungeonScreenMode screenMode)
        : this(dungeonToFocus.ToCardType(shadow), dungeonToFocus, screenMode) { }

    protected override void DoExecute()
    {
        // A request during a running transition is dropped, not queued.
        if (screenManager.Transition.Current != ScreenTransition.None) return;
        var map = worldType == DungeonCardType.TrainingCamp ? ScreenType.TrainingCampDungeons : ScreenType.Dungeons;
        new OpenScreenAction<DungeonsScreenProperties>(map, new(worldType == DungeonCardType.Shadow, dungeonToFocus, screenMode)).Execute();
    }
}
