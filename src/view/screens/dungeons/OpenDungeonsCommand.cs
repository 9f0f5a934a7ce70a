namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens a world's list of dungeons, with one of them in the middle.</summary>
public sealed class OpenDungeonsCommand(DungeonCardType cardType, DungeonType dungeonToFocus, DungeonScreenMode screenMode) : AUIAction
{
    public OpenDungeonsCommand(bool shadow, DungeonType dungeonToFocus, DungeonScreenMode screenMode)
        : this(shadow ? DungeonCardType.Shadow : DungeonCardType.Light, dungeonToFocus, screenMode) { }

    protected override void DoExecute()
    {
        _ = (cardType, dungeonToFocus, screenMode); // shell
        Features.Return(NavigationSection.Dungeons);
    }
}
