/*
 * Handles a pull of the chain, from the click to the reward. OnFlushClicked checks tank and
 * backpack, notes the unlocks if an egg is possible, subscribes to the tavern's event and sends
 * the flush. OnFlushed then shows the new egg or the item from the reported slot and starts the
 * flash that hides the emptying.
 */
namespace KestroGames.Varnquist.View.Screens;

// The chain, and what the gods send back.
public sealed partial class ToiletScreen
{
    /// <summary>The pet whose egg is found here, and the aura that it takes.</summary>
    const int ToiletPet = 98, EggAura = 49;
    const float PullSeconds = 0.5f, FadeSeconds = 1;

    static readonly Vector2 pull = new(-5, -45);

    [Bound] KestroButton chainButton = null!;
    [Bound] Image chainImage = null!;

    /// <summary>Only for a flush that may yield the egg.</summary>
    Unlock[]? unlocksBeforeFlush;

    bool MayYieldEgg => Tavern.Aura >= EggAura && GameModel.Pets.Own is { } pets && pets.GetPet(ToiletPet) is { HasEgg: false, Level: 0 }
        && pets.Dungeon.ElementAtOrDefault(ToiletPet / Pet.PetsPerElement) > (ToiletPet - 1) % Pet.PetsPerElement;

    public void OnFlushClicked()
    {
        if (!Tavern.ToiletTankFull) return;
        if (Own.OwnInventory.InventoryFull)
        {
            DialogScreenProperties full = new() { TitelTextID = "error_need_free_backpack_slot_title", ContentTextID = "error_need_free_backpack_slot_text" };
            new OpenDialogAction(full, PopupType.Automatic, hideChat: false).Execute();
            return;
        }
        // The copy must be made before the flush, since FindNewEgg recognises the egg by its
        // absence from it.
        unlocksBeforeFlush = MayYieldEgg ? [.. Own.FeatureUnlocks] : null;
        SoundPlayer.LoadAndPlay("sounds/toilet/flush_try");
        chainImage.Rect.AnchoredPosition = Vector2.Zero;
        chainImage.Rect.MoveAnchoredTo(pull, PullSeconds).SetEase(Ease.InOutQuad).SetLoops(2, Loop.Yoyo);
        // Drops earlier subscriptions, so a repeated click cannot make OnFlushed run twice for one
        // flush.
        Tavern.UnsubscribeAllFlushedEvent();
        Tavern.FlushedEvent += OnFlushed;
        Send(chainButton, new ExecuteActionAction(Tavern.FlushToilet));
    }

    void OnFlushed(int toiletItemSlotIndex)
    {
        Tavern.FlushedEvent -= OnFlushed;
        SoundPlayer.LoadAndPlay("sounds/toilet/flush");
        // An egg goes before the backpack item. A slot index outside the backpack gives null, and
        // no reward is shown.
        if ((FindNewEgg() ?? Own.OwnInventory.Backpack.ElementAtOrDefault(toiletItemSlotIndex)?.Identifier) is { } reward)
        {
            SoundPlayer.LoadAndPlay("sounds/misc/jingle", singleInstance: true);
            ItemSprites.LoadItem(sprite => FloatingTextManager.Create(Visible ? toiletSlot.Rect : FloatingTextManager.Center, sprite), reward);
        }
        toiletFullImage.AlphaTo(0, FadeSeconds).SetEase(Ease.InCubic);
        Play(flashAnimation);
        EventBus.Instance.OnItemEvaluationContextChanged(ItemSlotHelper.ItemEvaluationContext);
    }

    /// <summary>
    /// The egg's number is its pet's element, counted from 1. If an element had 20 pets, ID 20
    /// would give 19 / 20 + 1 = 1 and ID 21 would give 2.
    /// </summary>
    ItemIdentifier? FindNewEgg() =>
        unlocksBeforeFlush != null && Own.FeatureUnlocks.Except(unlocksBeforeFlush).FirstOrDefault(unlock => unlock.Type == UnlockType.Pet) is { } egg
            ? new ItemIdentifier(ItemType.Egg, (egg.ID - 1) / Pet.PetsPerElement + 1)
            : null;
}
