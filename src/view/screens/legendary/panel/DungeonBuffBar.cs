/*
 * Draws the two rows of slots and animates what changes in them. Show fills the slots by position
 * from the arrays of the dungeon, and SlotOf finds a slot by the same position. Receive lets Fly
 * carry an icon to its slot, then redraws and lets the slot's own icon land, while Highlight pops
 * a slot before it redraws. These three are iterators, so nothing happens until the caller steps
 * through them, and all flights share the one receivedBuff.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The slots of blessings and mishaps, and the way of a new one into its slot.</summary>
public sealed class DungeonBuffBar : Component
{
    const float AppearSeconds = 0.5f, FlightSeconds = 0.35f, LandingSeconds = 0.45f, HighlightSeconds = 0.25f;
    static readonly Vector3 Shrunk = new(0.5f, 0.5f, 1), Swollen = new(1.5f, 1.5f, 1);

    [Bound] DungeonBuffComponent[] buffs = [], debuffs = [];
    [Bound] CanvasGroup receivedBuff = null!;
    [Bound] Image receivedBuffContainer = null!, receivedBuffIcon = null!;

    static DotBuffSprites BuffSprites => ContentManager.GetContent<DotBuffSprites>()!;

    public void Show(DungeonBuff[] currentBuffs, DungeonBuff[] currentDebuffs)
    {
        // A slot beyond the end of the array gets a default buff, and buffs beyond the last slot
        // are not drawn.
        for (int i = 0; i < buffs.Length; i++) buffs[i].ShowBuff(BuffSprites, isBuff: true, currentBuffs.ElementAtOrDefault(i));
        for (int i = 0; i < debuffs.Length; i++) debuffs[i].ShowBuff(BuffSprites, isBuff: false, currentDebuffs.ElementAtOrDefault(i));
    }

    /// <summary>Shows what was received in the middle of the room, from where it flies into its slot. Nothing, if it has none.</summary>
    public IEnumerable<Wait> Receive(DungeonBuffType type, Dungeons dungeons)
    {
        if (SlotOf(type, dungeons) is not { } slot) yield break;
        foreach (var wait in Fly(type, slot.Rect)) yield return wait;
        // Has to come before the landing, because ShowBuff turns the icon on and sets its scale
        // back to one.
        Show(dungeons.Buffs, dungeons.Debuffs);
        foreach (var wait in DotAnimations.Scale(slot.IconRect, Shrunk, Swollen, Vector3.One, LandingSeconds)) yield return wait;
    }

    public IEnumerable<Wait> Fly(DungeonBuffType type, RectTransform target)
    {
        bool isDebuff = DotTools.IsDebuff(type);
        var rect = receivedBuff.Rect;
        // Brings the icon back to its starting point, from which the flight below sets out.
        ResetReceivedBuff();
        receivedBuff.Object.Active = true;
        receivedBuffContainer.Sprite = isDebuff ? BuffSprites.EmptyDebuffSlot : BuffSprites.EmptyBuffSlot;
        receivedBuffIcon.Sprite = BuffSprites.GetBuffSprite(type);
        SoundPlayer.LoadAndPlay(isDebuff ? "sounds/dot/buff/receive_curse" : "sounds/dot/buff/receive_blessing");
        foreach (var wait in Stepper.Over(AppearSeconds, share => receivedBuff.Alpha = DotAnimations.SmoothStep(share))) yield return wait;
        foreach (float share in Stepper.Shares(FlightSeconds))
        {
            // Starts from the current position and not from the first one, so the steps add up:
            // after shares of 0.25 and 0.5, 0.75 and then 0.375 of the way is left. The target is
            // read anew each time, so the icon follows a slot that moves.
            rect.Position = Vector3.Lerp(rect.Position, target.Position, share);
            receivedBuff.Alpha = 1 - DotAnimations.SmoothStep(share);
            yield return Stepper.Pause;
        }
        ResetReceivedBuff();
    }

    /// <summary>Lets a slot pop because it was used, and then shows what is left of it.</summary>
    public IEnumerable<Wait> Highlight(DungeonBuffType type, Dungeons dungeons)
    {
        if (type == DungeonBuffType.Potion || SlotOf(type, dungeons) is not { } slot) yield break;
        foreach (var wait in DotAnimations.Scale(slot.IconRect, Vector3.One, Swollen, Vector3.One, HighlightSeconds)) yield return wait;
        // Comes after the pop, so that a buff that is used up stays visible until then.
        Show(dungeons.Buffs, dungeons.Debuffs);
    }

    /// <summary>
    /// The panel calls this too when it closes, since a flight that is broken off does not reach
    /// its own reset at the end.
    /// </summary>
    public void ResetReceivedBuff()
    {
        receivedBuff.Rect.AnchoredPosition = Vector2.Zero;
        receivedBuff.Alpha = 0;
        receivedBuff.Object.Active = false;
    }

    /// <summary>
    /// An index outside the row, negative ones included, gives null, and the callers then skip
    /// their animation.
    /// </summary>
    DungeonBuffComponent? SlotOf(DungeonBuffType type, Dungeons dungeons) => type == DungeonBuffType.None ? null
        : DotTools.IsDebuff(type) ? debuffs.ElementAtOrDefault(DotTools.GetBuffIndex(type, dungeons.Debuffs))
        : buffs.ElementAtOrDefault(DotTools.GetBuffIndex(type, dungeons.Buffs));
}
