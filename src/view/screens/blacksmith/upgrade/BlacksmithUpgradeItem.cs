/*
 * Lets the player pick a level on a slider and keeps the price, the submit button and the coloured
 * track in step with it. ShowState takes in each staged item, works out how many steps the
 * materials allow and hands the wanted slider value to OnUpgradeSliderChanged, which clamps it and
 * prices the choice. Submit sends the number of steps, not the level reached, so staged and the
 * slider must belong together.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Raises an item's attributes. The slider chooses the level to reach, as far as the materials go.</summary>
public sealed class BlacksmithUpgradeItem : ABlacksmithFeature
{
    const int TopLevel = Blacksmith.MaxUpgradeLevel;

    static readonly Color WithinReach = Color.Parse("#A8701E");

    [Bound] KestroSlider upgradeSlider = null!;
    [Bound] KestroText sliderText = null!;
    [Bound] SceneObject sliderTextGround = null!;

    Item? staged;
    int upgradesPossible;

    public override ItemEvaluationContext EvaluationContext => ItemEvaluationContext.BlacksmithUpgradeItem;

    int UpgradeCount => (int)upgradeSlider.Value - (staged?.UpgradeLevel ?? 0);

    public override void Hide()
    {
        base.Hide();
        staged = null;
    }

    public override void Submit(ItemInfos item, int button) => Finish(item, new PlayerSmithUpgradeItemRequest(item.Area, item.Index, UpgradeCount));

    protected override void ShowState(Item? item)
    {
        // News that leaves the item as it is leaves the slider where the player put it.
        double wanted = item?.Equals(staged) == true ? upgradeSlider.Value : 0;
        // The wanted value is read above while staged still holds the former item; were staged set
        // first, a new item would look unchanged.
        staged = item;
        PriceCalculations.GetBlacksmitUpgradeDetails(item, GameModel.Ressources.Metal, GameModel.Ressources.Arcane, TopLevel, out upgradesPossible);
        upgradeSlider.Interactable = sliderTextGround.Active = item != null;
        ShowBands(item?.UpgradeLevel ?? 0, item == null ? TopLevel : upgradesPossible);
        OnUpgradeSliderChanged(wanted);
    }

    void OnUpgradeSliderChanged(double sliderValue)
    {
        int level = staged?.UpgradeLevel ?? 0;
        // Min stands outside so that the upper end wins when nothing is possible. At level 4 with
        // 3 steps possible, 0 becomes 5 and 12 becomes 7; with none possible the result is 4,
        // UpgradeCount is 0 and the button is refused.
        upgradeSlider.Set(Math.Min(Math.Max(sliderValue, level + 1), level + upgradesPossible), notify: false);
        if (UpgradeCount < 1)
        {
            SubmitButton.Offer(LocaProvider.Localize("smith_improve"), isPossible: false);
            return;
        }
        var price = PriceCalculations.GetBlacksmitUpgradeDetails(staged, GameModel.Ressources.Metal, GameModel.Ressources.Arcane, UpgradeCount, out _);
        sliderText.Text = $"{(level + UpgradeCount).ToNumberString().MakeYellow()}/{TopLevel} ({UpgradeCount.ToNumberString().MakeYellow()}x)";
        SubmitButton.OfferForMaterials("smith_improve", price);
        RecordPrediction(price);
    }

    /// <summary>Colours the track: green for the levels reached, amber for those within reach, red for the rest.</summary>
    void ShowBands(int reached, int withinReach)
    {
        if (upgradeSlider.GradientMaterial is not { } bands) return;
        var colors = ColorProvider.FontColors;
        Color[] strips = [colors.Green, colors.Green, WithinReach, WithinReach, colors.Red, colors.Red];
        for (int i = 0; i < strips.Length; i++) bands.Set($"_Color{i + 1}", strips[i]);
        // The edges are shares of TopLevel; without the cast, whole-number division would give 0
        // for a level below it.
        bands.Set("_Pos2", (float)reached / TopLevel);
        bands.Set("_Pos3", 0f);
        bands.Set("_Pos4", (float)(reached + withinReach) / TopLevel);
        bands.Set("_Pos5", 0f);
    }
}
