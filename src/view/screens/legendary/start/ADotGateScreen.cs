/*
 * Gives the screens before the gate their background, their preloading and their way out.
 * PreloadList asks for the theme's background, which OnOpenScreen then sets, and RegisterEvents
 * has DotTools.LeaveIfOver follow the dungeon's state.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>A screen that plays outside, before the gate of the theme.</summary>
public abstract class ADotGateScreen<T> : AVQScreen<T> where T : class, IScreenProperties
{
    [Bound] protected Image background = null!;

    public override NavigationSection NavigationSection => NavigationSection.LegendaryDungeonMain;

    public override ContentIdentifier[] PreloadList
    {
        // Built anew on each read, because the identifiers depend on the current theme.
        get
        {
            List<ContentIdentifier> list = [DotModeBanner.Content, DotData.GetIdentifier(Dungeons.DungeonType)];
            EventIntroBackground.AddDotBackgroundIdentifiers(list, Dungeons.DungeonType);
            return [.. list];
        }
    }

    protected Dungeons Dungeons => GameModel.Dungeons;

    public override void RegisterEvents() => Follow(Dungeons, DotTools.LeaveIfOver);

    /// <summary>
    /// A subclass that overrides this must call the base, or the background is not set up.
    /// </summary>
    public override void OnOpenScreen() => EventIntroBackground.SetupDotBackground(Dungeons.DungeonType, background);
}
