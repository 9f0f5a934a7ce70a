namespace KestroGames.Varnquist.View.Screens;

/// <summary>The last giant has left his coat behind, and the town celebrates in it.</summary>
public sealed class WbEndScreen : AWbRightScreen
{
    public override ScreenType Type => ScreenType.WorldBossEnd;
    public override NavigationSection NavigationSection => NavigationSection.WorldBossFight;
    public override string AmbientSound => "wb_ambient_end";

    protected override ContentIdentifier BackgroundIdentifier => ContentIdentifierHelper.GetWorldBossEndBackgroundIdentifier(leftSide: false);
    protected override ContentIdentifier RankingBackgroundIdentifier => ContentIdentifierHelper.GetWorldBossEndBackgroundIdentifier(leftSide: true);
}
