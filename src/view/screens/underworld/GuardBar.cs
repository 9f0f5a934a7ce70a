/*
 * Shows one underworld unit's level on a button that is hidden while its building is at level 0.
 * SetUnits refreshes the bar, while the tooltip reads the model anew whenever its text is asked
 * for.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The level of the goblins, the trolls or the keeper. A click leads to their training.</summary>
public sealed class GuardBar : KestroButton
{
    [Bound] KestroText amountText = null!;

    public UnderworldUnitType UnitType { get; set; }

    static Underworld Underworld => GameModelManager.CurrentGameModel.Underworld;

    string LevelText => LocaProvider.Localize("level", $"{Underworld.GetUnit(UnitType)?.Level}");

    public void SetUnits()
    {
        Object.Active = Underworld.GetBuildingLevel(UnitType) > 0;
        amountText.Text = LevelText;
    }

    public void TrainUnits() => new OpenUnderworldUnitDialogCommand(UnitType).Execute();

    protected override void OnWake()
    {
        base.OnWake();
        var toolTip = Get<ToolTip>()!;
        toolTip.Type = ToolTipType.Header;
        // The header is fixed here, so UnitType must be set before waking; a later change reaches
        // only the level and the count.
        toolTip.HeaderTextID = UnderworldLocaHelper.GetUnitName(UnitType);
        toolTip.GetText = () => $"{Underworld.GetUnit(UnitType)?.Count}, {LevelText}\n"
            + LocaProvider.Localize("underworld_improve_units_button_popup", LocaProvider.Localize(toolTip.HeaderTextID).MakeYellow());
    }
}
