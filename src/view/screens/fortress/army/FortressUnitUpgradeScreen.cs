/*
 * Shows for each of the three unit types its current level, the price of the next one and whether
 * it can be bought now. UpdateValues redraws all three rows on opening and, through Follow, upon
 * changes to the fortress or the resources. SetText decides both the button's state and the
 * sentence beside it from the same conditions. A click sends the upgrade command, and the sound
 * waits for a successful answer.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The smithy's offer: a better level for soldiers, mages and archers.</summary>
public sealed class FortressUnitUpgradeScreen : AVQScreen<NullScreenProperties>
{
    /// <summary>A smithy of this level improves units so often, which is more than it has levels.</summary>
    const int FinishedSmithy = 20, UpgradesOfFinishedSmithy = 25;

    /// <summary>Soldiers, mages, archers.</summary>
    [Bound] List<LocaText> unitTexts = [];
    [Bound] List<KestroButton> upgradeButtons = [];
    [Bound] Image smithyImage = null!;

    public override ScreenType Type => ScreenType.FortressUnitUpgradeDialog;
    public override NavigationSection NavigationSection => NavigationSection.Fortress;
    public override ContentIdentifier[] PreloadList => [FortressContentHelper.GetBuildingIdentifier(Smithy, BuildingType.Smithy)];

    OwnFortress Fortress => GameModel.Fortresses.Own;
    int Smithy => Fortress.GetBuildingLevel(BuildingType.Smithy);

    public override void RegisterEvents()
    {
        Follow(Fortress, UpdateValues);
        Follow(GameModel.Ressources, UpdateValues);
    }

    public override void OnOpenScreen()
    {
        smithyImage.Load(PreloadList[0]);
        UpdateValues();
    }

    public void UpgradeUnit(UnitType type) => Send(upgradeButtons[(int)type - 1], new FortressUpgradeUnitCommand(type, null), response =>
    {
        if (response is { Success: true }) SoundPlayer.LoadAndPlay("sounds/building/building_finish", restartExisting: true);
    });

    void UpdateValues()
    {
        // Relies on soldier, mage and archer being consecutive from 1, and on both lists being
        // bound in that order.
        for (var type = UnitType.Soldier; type <= UnitType.Archer; type++) SetText(unitTexts[(int)type - 1], upgradeButtons[(int)type - 1], type);
    }

    void SetText(LocaText text, KestroButton button, UnitType type)
    {
        var price = Fortress.GetUpgradePrices(type);
        long upgrades = Fortress.GetUnitUpgrade(type);
        bool hasWood = GameModel.Ressources.Wood >= price.Wood;
        bool hasStone = GameModel.Ressources.Stone >= price.Stone;
        // A price of zero in both resources means that no further level is for sale.
        bool isOffered = price.Wood != 0 || price.Stone != 0;
        // Upgrades must stay below the smithy's level: at level 5 the fifth is allowed and the
        // sixth is not. From level 20 on the limit is 25 instead.
        bool isAllowed = upgrades < Smithy || (Smithy >= FinishedSmithy && upgrades < UpgradesOfFinishedSmithy);
        button.Interactable = isOffered && isAllowed && hasWood && hasStone;
        // The first obstacle wins, so a smithy that is too low is reported even when resources are
        // short as well.
        string state = !isOffered ? "maxed_out" : !isAllowed ? "blacksmith_too_low" : button.Interactable ? "can_improve" : "too_expensive";
        text.TextID = $"improve_units_label_{state}";
        // The last value is the smithy level that would lift the ordinary limit by one.
        text.SetValues(UnitLocaHelper.GetName(type), $"{Fortress.GetUnitLevel(type)}", $"{price.NextLevel}",
            Prices.Amount(price.Wood, GameModel.Ressources.Wood), Prices.Amount(price.Stone, GameModel.Ressources.Stone), $"{Smithy + 1}");
    }
}
