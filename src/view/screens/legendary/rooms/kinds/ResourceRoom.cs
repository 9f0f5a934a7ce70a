/*
 * Gathers a resource with two requests in a row: SpecialUse first, then ItemCollect from its
 * callback. The second one's callback plays Gather, which swaps the full deposit for the emptied
 * one and shows the loot, after which the room is left.
 */
using static KestroGames.Varnquist.View.Components.DungeonRoomZoomPointsHelper;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>A deposit of stone, wood, souls or arcane splinters in the way, which is gathered on passing.</summary>
public sealed class ResourceRoom(DungeonRoomScreen screen) : ADungeonRoom(screen)
{
    const float GatheringSeconds = 1;

    static readonly Vector4 souls = new(0, 0.102f, 1, 0.9733335f);

    public override bool HasUpArrowInteraction => true;

    /// <summary>
    /// Any type not named here gets the arcane sound.
    /// </summary>
    string HarvestSound => Type switch
    {
        DungeonStep.Special_Rocks => "fortress/harvest_stone",
        DungeonStep.Special_Wood => "fortress/harvest_wood",
        DungeonStep.Special_Souls => "underworld/harvest_souls",
        _ => "dot/special/special_arcane",
    };

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        Scenery.Background.Sprite = roomSprites.EventRoom;
        RoomScenery.Show(Scenery.Overlay, SpecialSprites.Overlay);
        // Only the sprite is set; Gather makes it visible.
        Scenery.Overlay2.Sprite = SpecialSprites.Overlay2;
        // Souls alone get their own anchors. Both overlays need the same ones, or the picture
        // would jump when one gives way to the other.
        if (Type != DungeonStep.Special_Souls) return;
        RoomScenery.Place(Scenery.Overlay, souls);
        RoomScenery.Place(Scenery.Overlay2, souls);
    }

    public override void OnInteract() => Send(DungeonInteractionType.SpecialUse, CollectWaitingLoot);

    /// <summary>
    /// Serves as callback of the first request and, being public, also as an entry of its own for
    /// loot that already waits, which must not send SpecialUse again.
    /// </summary>
    public override void CollectWaitingLoot() => Send(DungeonInteractionType.ItemCollect, () => PlayAndLeave(Gather()));

    protected override void LeaveRoom() => WalkThrough(SpecialCenterExit);

    IEnumerable<Wait> Gather()
    {
        Play(HarvestSound);
        if (IsAnimated) yield return Await(DotAnimations.FadeTo(Scenery.Overlay, Scenery.Overlay2, GatheringSeconds));
        else RoomScenery.Swap(Scenery.Overlay, Scenery.Overlay2);
        DotTools.ShowLoot(Screen.Center, Dungeons, Info, false);
        yield return Wait.Seconds(LootSeconds);
    }
}
