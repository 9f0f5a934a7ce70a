/*
 * Opens a find and shows what it cost and held. SetBackground lays the second picture ready, and
 * OnInteract either refuses a locked coffin or sends SpecialUse. The callback plays Search, which
 * updates the keys, makes the noises, opens the two kinds that can be opened, and ends with cost
 * and loot.
 */
using static KestroGames.Varnquist.View.Components.DungeonRoomZoomPointsHelper;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>Something that holds a find: the wishing well, the sewer, the changing room, a coffin or the auction.</summary>
public sealed class LootRoom(DungeonRoomScreen screen) : ASideRoom(screen)
{
    const float CoinSeconds = 1.2f, SplashSeconds = 0.2f, OpeningSeconds = 0.2f;

    static readonly Vector4 sewer = new(0.1363333f, 0, 0.8176666f, 1);

    protected override bool HasVariants => Type == DungeonStep.Special_Grave;
    protected override Vector4? Anchors => Type == DungeonStep.Special_Sewer ? sewer : null;

    /// <summary>
    /// Asks the first step's value, not the current one, because Noises asks again after the
    /// request has been answered.
    /// </summary>
    bool IsLocked => Type == DungeonStep.Special_Grave && Dungeons.FirstStepValue() == DotRules.LockedGrave;

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        base.SetBackground(roomSprites);
        // Only the sprite is set here; Search brings it into view.
        Scenery.Overlay2.Sprite = SpecialSprites.Overlay2;
    }

    public override void OnInteract()
    {
        // With a lock and 0 keys nothing is sent, and the choices must be handed back or the
        // player would be stuck.
        if (IsLocked && Dungeons.Keys < 1)
        {
            DotTools.ShowRefusal(Screen.Center, "dot_enter_locked");
            Play("dot/door/door_blocked");
            Screen.ReturnToChoices();
        }
        else
        {
            WasOpened = true;
            Send(DungeonInteractionType.SpecialUse, () => PlayAt(SpecialLeft, Search()));
        }
    }

    IEnumerable<Wait> Search()
    {
        Panel.SetKeyValue(Dungeons.Keys, true);
        if (IsAnimated) yield return Await(Noises());
        // The well, the sewer and the auction keep their first picture.
        if (Type is DungeonStep.Special_Changing_Room or DungeonStep.Special_Grave)
        {
            if (IsAnimated) yield return Await(DotAnimations.FadeTo(Scenery.Overlay, Scenery.Overlay2, OpeningSeconds));
            else RoomScenery.Swap(Scenery.Overlay, Scenery.Overlay2);
        }
        yield return Await(ShowCostAndLoot());
    }

    IEnumerable<Wait> Noises()
    {
        // This sound and the auction's have no wait after them, so they run on beneath what
        // follows.
        if (Type == DungeonStep.Special_Changing_Room) Play("dot/door/door_open_wood", restart: true);
        else if (Type == DungeonStep.Special_Auction) Play("dot/special/special_auctionhouse", restart: true);
        else if (Type == DungeonStep.Special_Wishing_Well)
        {
            Play("misc/flip_coin", restart: true);
            yield return Wait.Seconds(CoinSeconds);
            Play("dot/misc/drip_05", restart: true, pitch: 0.7f);
            yield return Wait.Seconds(SplashSeconds);
        }
        else if (IsLocked)
        {
            Play("dot/door/door_unlock", restart: true);
            // A spent key gives a negative number: from 3 keys to 2 it passes -1.
            if (Dungeons.Keys < Dungeons.KeysLast) DotTools.ShowKeys(Screen.Center, Dungeons, Info, Dungeons.Keys - Dungeons.KeysLast, SpecialLeft);
            yield return Wait.Seconds(Beat);
            Play("dot/special/special_coffin_open", restart: true);
        }
    }
}
