/*
 * Hangs a prey in a web with a spider beside it, and plays one of two endings. In SetBackground
 * the first step's value picks both the prey's picture and the spider's seat. After SpecialUse,
 * Dungeons.IsStep decides: Take removes the prey and shows cost and loot, while Bite lets the
 * spider leap and leaves the room without any.
 */
using static KestroGames.Varnquist.View.Components.DungeonRoomZoomPointsHelper;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>Something hangs in a web. The nearer the spider sits, the better it is.</summary>
public sealed class SpiderRoom(DungeonRoomScreen screen) : ASideRoom(screen)
{
    const float PortraitTurn = 35, TakeSeconds = 0.2f, LeapSeconds = 0.3f, BiteSeconds = 0.2f;

    static readonly Vector4 web = new(0.1901667f, 0.16f, 0.5f, 0.8212857f), caught = new(0.3503333f, 0.4584285f, 0.4006667f, 0.5234286f);
    static readonly Vector3 biting = new(1.4f, 1.4f, 1);

    static readonly Haunt landscape = new(Size: new(838, 705), Bite: new(-360, 0), Seats: [new(-789, 698), new(-705, 560), new(-521, 350)]);
    static readonly Haunt portrait = new(Size: new(561, 470), Bite: new(-270, 0), Seats: [new(-535, 356), new(-445, 247), new(-388, 196)]);

    /// <summary>The spider's measures in one layout; the room's value, from 1, chooses its seat.</summary>
    sealed record Haunt(Vector2 Size, Vector2 Bite, Vector2[] Seats);

    protected override Vector4? Anchors => web;

    /// <summary>
    /// Asks for the orientation at each access and keeps nothing.
    /// </summary>
    static Haunt Measures => ScreenManager.IsPortrait ? portrait : landscape;

    Image Prey => Scenery.Overlay2;
    Image Spider => Scenery.Overlay3;

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        base.SetBackground(roomSprites);
        // The value counts from 1 and the seats from 0: in landscape a 1 gives seat 0 at (-789,
        // 698), a 3 gives seat 2 at (-521, 350).
        int seat = (int)Dungeons.FirstStepValue() - 1;
        RoomScenery.Place(Prey, caught);
        // A seat outside the list yields null, and then no prey is shown; the spider's position
        // falls back to the default vector in the same way.
        if (SpecialSprites.AdditionalOverlays.ElementAtOrDefault(seat) is { } prey) RoomScenery.Show(Prey, prey);
        // With all anchors at 0.5 the spider hangs on a single point, so the size and position set
        // below are its real size and its offset from the middle.
        RoomScenery.Place(Spider, new(0.5f));
        RoomScenery.Show(Spider, SpecialSprites.Overlay2);
        Spider.Rect.SizeDelta = Measures.Size;
        Spider.Rect.AnchoredPosition = Measures.Seats.ElementAtOrDefault(seat);
        Spider.Rect.LocalAngles = new(0, 0, ScreenManager.IsPortrait ? PortraitTurn : 0);
        Spider.KeepAspect = true;
    }

    public override void OnInteract() => Send(DungeonInteractionType.SpecialUse, () =>
    {
        if (Dungeons.IsStep) PlayAt(SpecialLeft, Take());
        else PlayAt(SpecialLeft, Bite(), alphaFade: false);
    });

    IEnumerable<Wait> Take()
    {
        if (IsAnimated) yield return Await(DotAnimations.FadeOut(Prey, TakeSeconds));
        // Needed without animation, when nothing has faded the prey out.
        Prey.Object.Active = false;
        yield return Await(ShowCostAndLoot());
    }

    IEnumerable<Wait> Bite()
    {
        SoundPlayer.StopVoice();
        Screen.Run(DotAnimations.MoveTo(Spider.Rect, Measures.Bite, LeapSeconds));
        // The leap runs on its own, and this wait of equal length keeps the bite from starting in
        // mid-air.
        yield return Wait.Seconds(LeapSeconds);
        Screen.Run(DotAnimations.Scale(Spider.Rect, Vector3.One, biting, BiteSeconds));
        DotPreloader.LoadAndPlayCached("sounds/dot/misc/scratch_01", SoundType.Effect, 0.6f, 1);
        Panel.SetPoisonBorder(1, false);
        yield return Await(ShowLatestBuff());
        LeaveRoom();
    }
}
