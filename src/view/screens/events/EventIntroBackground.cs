/*
 * Pairs the loading of intro backgrounds with their display. A screen passes its preload list to
 * an Add method and later its image to the Setup method of the same event; both build the same
 * identifier, so Show asks for what was listed. The guild tournament additionally gets a portal on
 * top of its picture.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The backgrounds of the events' intro and statistics screens. "Add" names what a screen has to load, "Setup" shows it.</summary>
public static class EventIntroBackground
{
    const float PortalColorSpeed = 0.5f;

    static readonly Color palePortal = new(1, 1, 1, 0.7f), violetPortal = new(0.6f, 0, 1);

    static ContentIdentifier TravelingDungeon => Intro("travelingdungeon_introsprites", "travelingdungeonintrosprites");

    public static void AddDotBackgroundIdentifiers(List<ContentIdentifier> list, IADungeonType dungeonType)
    {
        list.Add(Of(dungeonType));
        // Vevuzu alone does without the general dungeon sprites.
        if (dungeonType != IADungeonType.Vevuzu) list.Add(ContentManager.IdentifierHelper(typeof(DungeonSprites)));
    }

    public static void SetupDotBackground(IADungeonType dungeonType, Image image) => Show(Of(dungeonType), image);

    public static void AddGtBackgroundIdentifiers(List<ContentIdentifier> list, GuildTournamentType tournamentType) =>
        list.AddRange(Of(tournamentType), ContentManager.IdentifierHelper(typeof(DungeonSprites)));

    /// <summary>The lift's gate stands before it, with a portal that changes its colour.</summary>
    public static void SetupGtBackground(GuildTournamentType tournamentType, Image image)
    {
        Show(Of(tournamentType), image);
        // The old overlay goes before LiftPortal is opened in the same rect, so that clearing
        // cannot touch the new one.
        BgOverlayProvider.ClearOverlay(image.Rect);
        BgOverlayProvider.LoadBluePortalAnimation(Templates.Open("LiftPortal", image.Rect));
        // The search includes inactive objects. If it finds no animation, the background stands
        // without a change of colour.
        if (image.Object.GetBelow<SpriteFrameAnimation>(inactiveToo: true) is not { } portal) return;
        var changer = portal.Object.Add<UIImageColorChanger>();
        changer.Speed = PortalColorSpeed;
        changer.SetGradient(palePortal, violetPortal, palePortal);
    }

    public static void AddTravelingDungeonBackgroundIdentifiers(List<ContentIdentifier> list) => list.Add(TravelingDungeon);

    public static void SetupTravelingDungeonBackground(Image image) => Show(TravelingDungeon, image);

    static ContentIdentifier Of(IADungeonType type) => Intro($"dot/{DotTools.GetName(type)}_introsprites", "dotintrosprites");

    static ContentIdentifier Of(GuildTournamentType type) => Intro($"gt/{GuildTournamentTools.GetName(type)}_introsprites", "gtintrosprites");

    static ContentIdentifier Intro(string bundle, string asset) =>
        new(typeof(EventIntroSprites), bundle + ContentIdentifierHelper.Suffix, asset + ContentIdentifierHelper.Suffix);

    /// <summary>
    /// If no content is found, the image's sprite becomes null instead of keeping an older picture.
    /// </summary>
    static void Show(ContentIdentifier intro, Image image) => image.Sprite = ContentManager.GetContent<EventIntroSprites>(intro)?.Background;
}
