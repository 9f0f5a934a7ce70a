/*
 * Sends the crossing as SpecialUse and, once that calls back, shows the hero's life and walks out
 * through the centre.
 */
using static KestroGames.Varnquist.View.Components.DungeonRoomZoomPointsHelper;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>The floor is lava, and must be crossed.</summary>
public sealed class LavaRoom(DungeonRoomScreen screen) : ADungeonRoom(screen)
{
    public override bool HasUpArrowInteraction => true;

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        Scenery.Background.Sprite = roomSprites.EventRoom;
        RoomScenery.Show(Scenery.Overlay, SpecialSprites.Overlay);
        RoomScenery.Show(Scenery.Overlay2, SpecialSprites.Overlay2);
    }

    public override void OnInteract() => Send(DungeonInteractionType.SpecialUse, LeaveRoom);

    protected override void LeaveRoom()
    {
        ShowLife();
        // Life is shown either way, but the drop is heard only if Dungeons reports a health
        // difference, so an unharmed crossing stays silent.
        if (Dungeons.HasHealthDiff) Play("dot/special/special_lava_drop", 0.7f);
        WalkThrough(SpecialCenterExit);
    }
}
