using static KestroGames.Varnquist.View.Components.DungeonRoomZoomPointsHelper;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>A room whose attraction stands on the left, to be used or passed by; the way on is on the right.</summary>
public abstract class ASideRoom(DungeonRoomScreen screen) : ADungeonRoom(screen)
{
    /// <summary>The part of the room that the attraction's picture covers; null for all of it.</summary>
    protected virtual Vector4? Anchors => null;

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        Scenery.Background.Sprite = roomSprites.RightDoorRoom;
        if (Anchors is { } anchors) RoomScenery.Place(Scenery.Overlay, anchors);
        RoomScenery.Show(Scenery.Overlay, SpecialSprites.Overlay);
    }

    public override void OnIgnore() => StartIgnore(DungeonInteractionType.SpecialIgnore, SpecialRight, SpecialRight);

    protected override void LeaveRoom() => StartEndRoomZoom(SpecialRight, SpecialLeft);

    /// <summary>The panel's words would lie over a dialog of the room.</summary>
    protected static void MakeWayForDialog()
    {
        Panel.HideTutorial();
        Panel.HideRoomDescription();
    }

    /// <summary>Leaves after a dialog, for which only a swipe has moved the camera.</summary>
    protected void LeaveFromDialog()
    {
        if (Screen.WasSwiped) StartEndRoomZoom(SpecialRight, SpecialLeft);
        else StartEndRoomZoom(SpecialRight, Center, startScale: 1);
    }
}
