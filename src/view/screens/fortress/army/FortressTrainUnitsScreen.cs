/*
 * Lets the player choose how many recruits of one unit type to order, and shows what they cost.
 * Opening sets the texts, sizes the slider and calls UpdateCostText, which slider changes call
 * again to redo costs and buttons. Price, Affordable and Amount are worked out anew at each read,
 * from the model and the slider. Both buttons end in Order, which differs only in the skip flag it
 * passes on.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Takes on recruits of one kind, who are trained in turn or, for hourglasses, at once.</summary>
public sealed class FortressTrainUnitsScreen : AVQScreen<FortressTrainUnitsScreenProperties>
{
    [Bound] LocaText titleText = null!;
    [Bound] LocaText descriptionText = null!;
    [Bound] LocaText costsText = null!;
    [Bound] LocaText eventBonusText = null!;
    [Bound] KestroSlider unitSlider = null!;
    [Bound] KestroButton trainButton = null!;
    [Bound] KestroButton skipButton = null!;
    [Bound] Image unitImage = null!;

    public override ScreenType Type => ScreenType.FortressTrainUnitsDialog;
    public override NavigationSection NavigationSection => NavigationSection.Fortress;
    public override ContentIdentifier[] PreloadList => [FortressContentHelper.GetUnitIdentifier(Fortress, Unit)];

    UnitType Unit => Properties.UnitType;
    OwnFortress Fortress => GameModel.Fortresses.Own;
    Resources Own => GameModel.Ressources;
    /// <summary>
    /// Prices are stored from index 0 while unit types count from 1, hence the minus one. A missing
    /// entry gives the default price.
    /// </summary>
    FortressPrice Price => Fortress.UnitPrices.ElementAtOrDefault((int)Unit - 1);
    long Trainable => Fortress.TrainableUnits(Unit);
    /// <summary>
    /// The scarcer resource decides: 100 wood at 30 each and 50 stone at 20 each make min(3, 2) =
    /// 2. The Max keeps a price of zero from dividing by zero.
    /// </summary>
    long Affordable => Math.Min(Own.Wood / Math.Max(1, Price.Wood), Own.Stone / Math.Max(1, Price.Stone));
    /// <summary>
    /// Drops the slider's fraction and never goes below 1, so a price is shown even when nobody can
    /// be afforded.
    /// </summary>
    int Amount => Math.Max(1, (int)unitSlider.Value);

    public override void OnOpenScreen()
    {
        titleText.TextID = UnitLocaHelper.GetNameTextID(Unit);
        unitImage.Load(PreloadList[0]);
        eventBonusText.Object.Active = GameModel.Tavern.IsFortressEvent;
        descriptionText.TextID = Trainable < 1 ? "create_unit_dialog_text_can_not_create" : "create_unit_dialog_text_can_create";
        descriptionText.SetValues(UnitLocaHelper.GetName(Unit), $"{Fortress.GetUnitLevel(Unit)}", Fortress.MaxUnits(Unit).ToNumberString(),
            LocaProvider.Localize($"unit_building_upgrade_hint_{(int)Unit}"));
        unitSlider.Min = 1;
        unitSlider.Max = Trainable;
        unitSlider.Value = Affordable;
        // With one possible recruit, or resources for none, there is nothing to choose.
        unitSlider.Object.Active = Affordable > 0 && Trainable > 1;
        unitSlider.UpdateTicks();
        UpdateCostText();
    }

    public void OnUnitSliderChanged() => UpdateCostText();

    public void OnTrainUnitsClicked() => Order(SkipFlag.None);

    public void OnSkipTrainingClicked() => Order(SkipFlag.HourGlass);

    void UpdateCostText()
    {
        long wood = Amount * Price.Wood, stone = Amount * Price.Stone;
        string costs = LocaProvider.Localize("create_unit_cost_label", UnitLocaHelper.Count(Unit, Amount), Prices.Amount(wood, Own.Wood),
            Prices.Amount(stone, Own.Stone), TimeLocaHelper.LocalizeDuration(Price.Time * Amount));
        // The red hint depends on affording a single recruit, not on the chosen amount.
        costsText.ShowAsItIs(Affordable > 0 ? costs : $"{costs}\n{LocaProvider.Localize("create_units_insufficient_resources").MakeRed()}");
        trainButton.Interactable = Own.Wood >= wood && Own.Stone >= stone && Trainable > 0;
        // Skipping takes one hourglass per recruit, on top of the wood and stone checked above.
        bool hasHourglasses = Own.HourGlassCount >= Amount;
        skipButton.Interactable = trainButton.Interactable && hasHourglasses;
        skipButton.Text!.SetValues(hasHourglasses ? $"{Amount}" : $"{Amount}".MakeRed());
    }

    void Order(SkipFlag skip)
    {
        // Unit and Amount are read after the close, so Properties and the slider must still hold
        // their values then.
        OnCloseClicked();
        new FortressTrainUnitCommand(Unit, Amount, skip).Execute();
    }
}
