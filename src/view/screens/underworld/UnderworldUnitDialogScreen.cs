/*
 * Shows level, upgrades, attribute and luck of one kind of guard, and offers an upgrade.
 * OnOpenScreen sets name, description and picture once. SetContent fills in the figures and the
 * price, and runs again whenever the underworld or the resources change. The upgrade button sends
 * a command, and the new figures arrive through those same followers.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>One kind of guard with its figures. It gets better for souls and gold.</summary>
public sealed class UnderworldUnitDialogScreen : AVQScreen<UnderworldUnitDialogScreenProperties>
{
    /// <summary>
    /// The first picture of each kind. Goblins stay at 900 up to level 5, and level 6 gives 901.
    /// Trolls of levels 12 and 13 both give 931, and 14 and 15 both give 933. A keeper of level 1
    /// gives 940.
    /// </summary>
    const int FirstGoblin = 900, FirstTroll = 920, FirstKeeper = 940, GoblinsThatLookAlike = 5;

    [Bound] LocaText titleText = null!;
    [Bound] LocaText descriptionText = null!;
    [Bound] LocaText costsText = null!;
    [Bound] KestroText levelText = null!;
    [Bound] KestroText upgradesText = null!;
    [Bound] KestroText attributeText = null!;
    [Bound] KestroText luckText = null!;
    [Bound] KestroButton upgradeButton = null!;
    [Bound] Image unitImage = null!;

    public override ScreenType Type => ScreenType.UnderworldUnitDialog;
    public override NavigationSection NavigationSection => NavigationSection.Underworld;
    public override ContentIdentifier[] PreloadList => [MonsterSprites.GetIdentifier(GetPicIndex(Unit, GameModel.Underworld.GetBuildingLevel(Unit)))];

    UnderworldUnitType Unit => Properties.UnderworldUnitType;

    /// <summary>Where a level of the building brings one more of them, they look as before.</summary>
    public static int GetPicIndex(UnderworldUnitType type, int buildingLevel) => type switch
    {
        UnderworldUnitType.Goblin => FirstGoblin + Math.Max(0, buildingLevel - GoblinsThatLookAlike),
        UnderworldUnitType.Troll => FirstTroll + buildingLevel - (buildingLevel is 13 or 15 ? 2 : 1),
        _ => FirstKeeper + buildingLevel - 1,
    };

    public override void RegisterEvents()
    {
        Follow(GameModel.Underworld, SetContent);
        // Followed as well because coins and souls decide whether the upgrade can be paid.
        Follow(GameModel.Ressources, SetContent);
    }

    public override void OnOpenScreen()
    {
        titleText.TextID = UnderworldLocaHelper.GetUnitName(Unit);
        descriptionText.TextID = $"underworld_unit_description_{(int)Unit}";
        // The same identifier that was preloaded. It depends on the level of the building, not on
        // that of the unit.
        unitImage.Load(PreloadList[0]);
        SetContent();
    }

    public void OnUpgradeClicked() => Send(upgradeButton, new UnderworldUpgradeUnitCommand(Unit), response =>
    {
        // The pattern also covers a missing response, so the sound is heard only after a success.
        if (response is { Success: true }) SoundPlayer.LoadAndPlay("sounds/building/building_finish", restartExisting: true);
    });

    void SetContent()
    {
        // A kind of guard that the model does not have yet is shown with the values of an empty
        // unit.
        var unit = GameModel.Underworld.GetUnit(Unit) ?? new();
        var own = GameModel.Ressources;
        // A missing price becomes all zeros, which is read below as fully upgraded.
        var price = GameModel.Underworld.GetUnderworldUnitUpgradePrice(Unit) ?? new(0, 0, 0);
        levelText.Text = unit.Level.ToNumberString();
        upgradesText.Text = unit.UpgradeLevel.ToNumberString();
        attributeText.Text = unit.Attribute.ToNumberString();
        luckText.Text = unit.Luck.ToNumberString();
        upgradeButton.Interactable = price is { Souls: > 0, Gold: > 0 } && own.Souls >= price.Souls && own.Coins >= price.Gold;
        // Reads the Interactable set just above, so the order of these two lines matters. The
        // result completes the text ID, and each of the three endings needs a localized text.
        string state = price is { Souls: 0, Gold: 0 } ? "maxed_out" : upgradeButton.Interactable ? "can_improve" : "too_expensive";
        costsText.TextID = $"underworld_improve_units_label_{state}";
        costsText.SetValues($"{price.NextLevel}", Prices.Amount(price.Souls, own.Souls),
            Prices.InOneLine(ResourceLocaHelper.ToGoldCostNumberString(price.Gold, own.Coins >= price.Gold)));
    }
}
