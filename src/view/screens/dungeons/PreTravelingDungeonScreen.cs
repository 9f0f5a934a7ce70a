/*
 * Prepares the wagon's background and portal, then hands over to OpenTravelingDungeonScreenCommand
 * with the mode it was given. In portrait that waits for OnEnterClicked. PreloadList and
 * OnOpenScreen both go through EventIntroBackground, so the background that is preloaded is the
 * one shown.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The dungeon on its wagon, with the portal in its door.</summary>
public sealed class PreTravelingDungeonScreen : AVQScreen<PreTravelingDungeonScreenProperties>
{
    static readonly Color pale = new(1, 1, 1, 0.7f), blue = new(0.2f, 0.8f, 1);

    [Bound] Image background = null!;
    [Bound] SpriteFrameAnimation anim = null!;

    public override ScreenType Type => ScreenType.PreTravelingDungeon;
    public override NavigationSection NavigationSection => NavigationSection.TravelingDungeon;

    public override ContentIdentifier[] PreloadList
    {
        get
        {
            List<ContentIdentifier> list = [ContentIdentifierHelper.GetIdentifier(typeof(AnimatedOverlaySprites))];
            EventIntroBackground.AddTravelingDungeonBackgroundIdentifiers(list);
            return [.. list];
        }
    }

    public override void OnOpenScreen()
    {
        EventIntroBackground.SetupTravelingDungeonBackground(background);
        BgOverlayProvider.LoadBluePortalAnimation(anim.Object);
        anim.Get<UIImageColorChanger>()!.SetGradient(pale, blue, pale);
        // Outside portrait there is no wait for a click: the dungeon opens as soon as the portal
        // is set up.
        if (!ScreenManager.IsPortrait) OnEnterClicked();
    }

    public void OnEnterClicked() => new OpenTravelingDungeonScreenCommand(Properties.ScreenMode).Execute();
}
