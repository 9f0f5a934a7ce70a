/*
 * Offers to dismantle the item on the anvil, showing its yield and the points it needs. The job is
 * sent as a move into the dismantling area.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Turns an item into metal and arcane, as long as the day's points last.</summary>
public sealed class BlacksmithDismantle : ABlacksmithFeature
{
    [Bound] BlacksmithYield yield = null!;

    public override ItemEvaluationContext EvaluationContext => ItemEvaluationContext.BlacksmithDismantle;

    public override void Submit(ItemInfos item, int button) => MoveTo(DragDropArea.BlacksmithDismantle, item);

    protected override void ShowState(Item? item)
    {
        yield.Show(item == null ? null : PriceCalculations.GetBlacksmithDismantleReward(item));
        string points = item == null ? TextIcons.IconDismantlePoints
            : $"({Blacksmith.DismantlePointsNeeded(item).ToNumberString().MakeWhite()}{TextIcons.IconDismantlePoints})";
        SubmitButton.Offer($"{LocaProvider.Localize("dismantle")} {points}", isPossible: item != null);
        // The base class has already set the hint and the slot's picture when this runs, so with
        // no points left both are overridden here, whether or not an item is chosen.
        if (GameModel.Blacksmith.SmithSpendCountToday > 0) return;
        ParentScreen.ShowHint("smith_dismantle_selection_no_points");
        ParentScreen.StagingSlot.View!.Image.Sprite = SpriteProvider.InactiveItemSlot;
    }
}
