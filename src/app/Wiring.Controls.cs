namespace KestroGames.Varnquist.App;

partial class Wiring
{
    static readonly Color ink = Color.Parse("#3A2415"), paleInk = Color.Parse("#7A5A36"), cream = Color.Parse("#FFF0CC");

    /// <summary>Looks and sounds that all controls share. Toggles stand on parchment, resting tabs on wood.</summary>
    static void FillControls()
    {
        KestroButton.StandardColor = cream;
        KestroButton.DisabledColor = Color.Parse("#DDD3C0");
        KestroButton.RedColor = Color.Parse("#FFC9B8");
        KestroToggle.DefaultToggleOnColor = ink;
        KestroToggle.DefaultToggleOffColor = paleInk;
        TabController.ActiveTabTextColor = ink;
        TabController.InActiveTabTextColor = cream;
        TabController.HighlightedColor = ColorProvider.FontColors.TabHighlightColor;
    }
}
