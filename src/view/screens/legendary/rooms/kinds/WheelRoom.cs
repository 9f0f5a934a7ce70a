/*
 * Turns an outcome that is already known into a place on the wheel. SetBackground sets up stand,
 * stopper and wheel and gives the stopper to the spinner. After SpecialUse, Spin maps the current
 * step through GetWheelField, waits until the wheel has come to rest, and only then shows the
 * loot.
 */
using static KestroGames.Varnquist.View.Components.DungeonRoomZoomPointsHelper;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>A wheel of fortune, which stops on what the server has already decided.</summary>
public sealed class WheelRoom(DungeonRoomScreen screen) : ASideRoom(screen)
{
    /// <summary>Clockwise from the top of the picture.</summary>
    enum Field { Blessing, KeyLost, Gold, Mishap, Keys }

    const float RestSeconds = 0.2f;

    static readonly Vector4 stand = new(0.3326666f, 0.271f, 0.4376667f, 0.5930001f), stopper = new(0.3223334f, 0.6125715f, 0.4476667f, 0.71f);

    protected override bool HasVariants => true;
    protected override Vector4? Anchors => stand;

    WheelSpinner Spinner => Scenery.Wheel.Get<WheelSpinner>()!;

    /// <summary>
    /// The number is the place in Field: gold gives 2, an item step with value 2 gives Keys (4),
    /// and one with -1 or 0 gives KeyLost (1). For other steps the value is read as a buff type: up
    /// to HealOverTime it is a blessing (0), above that a mishap (3).
    /// </summary>
    public static int GetWheelField(DungeonStep stepType, long stepValue) => (int)(stepType switch
    {
        DungeonStep.LootGold => Field.Gold,
        DungeonStep.LootItem => stepValue > 0 ? Field.Keys : Field.KeyLost,
        _ => stepValue <= (long)DungeonBuffType.HealOverTime ? Field.Blessing : Field.Mishap,
    });

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        base.SetBackground(roomSprites);
        RoomScenery.Place(Scenery.Overlay2, stopper);
        RoomScenery.Show(Scenery.Overlay2, SpecialSprites.Overlay2);
        RoomScenery.Show(Scenery.Wheel, SpecialSprites.Overlay3);
        Spinner.SetStopper(Scenery.Overlay2.Rect);
        Spinner.Reset();
        Spinner.IsAnimated = true;
    }

    public override void OnInteract() => Send(DungeonInteractionType.SpecialUse, () => PlayAt(SpecialLeft, Spin(), alphaFade: false));

    /// <summary>
    /// Undoes what SetBackground switched on, so the wheel does not go on moving behind the next
    /// room.
    /// </summary>
    public override void OnLeft() => Spinner.IsAnimated = false;

    IEnumerable<Wait> Spin()
    {
        int field = GetWheelField(Dungeons.CurrentStepType(), Dungeons.CurrentStepValue());
        if (IsAnimated) Spinner.SpinTowards(field);
        else Spinner.SetWheelTo(field);
        // Passes at once when the wheel was merely set and is not spinning.
        yield return Wait.Until(() => !Spinner.IsSpinning);
        yield return Wait.Seconds(RestSeconds);
        Loot();
    }
}
