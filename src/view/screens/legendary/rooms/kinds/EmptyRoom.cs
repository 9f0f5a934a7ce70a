/*
 * Shows a bare corridor: interacting sends Proceed with LeaveRoom as its callback, which walks
 * through the passage, so no scene is played in between and the room asks for no content of its
 * own.
 */
using static KestroGames.Varnquist.View.Components.DungeonRoomZoomPointsHelper;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>A corridor with nothing in it.</summary>
public sealed class EmptyRoom(DungeonRoomScreen screen) : ADungeonRoom(screen)
{
    public override bool HasUpArrowInteraction => true;
    public override IEnumerable<ContentIdentifier> Content => [];

    public override void SetBackground(DotRoomSprites roomSprites) => Scenery.Background.Sprite = roomSprites.InteractionRoom;

    public override void OnInteract() => Send(DungeonInteractionType.Proceed, LeaveRoom);

    protected override void LeaveRoom() => WalkThrough(PassageZoomPoint);
}
