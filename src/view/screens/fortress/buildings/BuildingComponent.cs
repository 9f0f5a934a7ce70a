/*
 * Ties one fortress building on the screen to the player's own fortress model. Show chooses
 * brightness and window lights from level and daytime, SetBuildingInfo turns the model's state
 * into the tool and bar of the InfoBox, and Use decides whether a click gathers, opens the mine
 * search or opens the building's dialog. Store is null for all but three producing types and feeds
 * the bar, the tooltip and the gathering alike. BuildingType has to be set first, since the model
 * is asked by it.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One of the twelve buildings of the fortress.</summary>
public sealed class BuildingComponent : ABuildingComponent
{
    const float DayBrightness = 1, DayHighlight = 1.4f, NightBrightness = 7, NightHighlight = 12;

    [Bound] Image lightsImage = null!;

    public BuildingType BuildingType { get; set; }
    public FortressBuildingIdentifier Identifier { get; private set; }

    public override int ModelLevel => Fortress.GetBuildingLevel(BuildingType);
    public override bool IsBuilding => Fortress.BuildIndex == BuildingType;

    protected override Vector2 OriginalSpriteSize => FortressContentHelper.GetBuildingSpriteSize(BuildingType);
    protected override string NameTextID => FortressLocaHelper.GetBuildingNameTextID(BuildingType);

    static OwnFortress Fortress => GameModel.Fortresses.Own;

    FortressScreen Screen => Object.GetAbove<FortressScreen>()!;

    /// <summary>What it makes, if anything. The word ends the names of its texts and of its sound.</summary>
    (string Word, string Icon, Tool Tool, long Amount, long Max)? Store => BuildingType switch
    {
        BuildingType.WoodCuttersHut => ("wood", TextIcons.IconWood, Tool.Axe, Fortress.WoodInStoreCalculated, Fortress.WoodInStoreMax),
        BuildingType.Quarry => ("stone", TextIcons.IconStone, Tool.Pickaxe, Fortress.StoneInStoreCalculated, Fortress.StoneInStoreMax),
        BuildingType.Academy => ("exp", TextIcons.IconXP, Tool.Books, Fortress.XPInStoreCalculated, Fortress.XPInStoreMax),
        _ => null,
    };

    public override ContentIdentifier GetPicture(int level) => FortressContentHelper.GetBuildingIdentifier(level, BuildingType);

    public override void Show(int level)
    {
        base.Show(level);
        var wanted = new FortressBuildingIdentifier(BuildingType, level, Screen.CurrentDaytime);
        // Identifier holds the type, level and daytime shown last, so a repeated call with the
        // same three leaves materials and lights alone, while nightfall at an unchanged level
        // still gets through.
        if (Identifier == wanted) return;
        Identifier = wanted;
        bool isNight = wanted.Daytime == Daytime.Night;
        var material = Material.Named(isNight ? "Night" : "Default");
        imageComponent.UpdateHighlightMaterial(material, useImageColor: false, isNight ? NightHighlight : DayHighlight);
        imageComponent.UpdateNormalMaterial(material, useImageColor: false, isNight ? NightBrightness : DayBrightness);
        // Level 0 at night and level 5 by day both hide the lights, and then no lights picture is
        // loaded.
        lightsImage.Object.Active = isNight && level > 0;
        if (lightsImage.Object.Active) lightsImage.Load(FortressContentHelper.GetLightsIdentifier(level, BuildingType));
    }

    public override void SetBuildingInfo()
    {
        InfoBox.UpgradePossible = Restrictions.CanUpgradeBuilding(Fortress, GameModel.Players.Own, BuildingType);
        // The order ranks the states: building work hides a gem search, and a search hides a
        // store. An unbuilt quarry has level 0 and falls through to the last branch, which hides
        // the bar.
        if (IsBuilding) InfoBox.SetTimeProgress(Tool.Hammer, Fortress.BuildTimePassed, Fortress.BuildDuration);
        else if (BuildingType == BuildingType.GemMine && Fortress.IsHarvestingGems) ShowSearch();
        else if (ModelLevel > 0 && Store is { } store) InfoBox.SetProgress(store.Tool, store.Amount, store.Max);
        else InfoBox.InProgress = false;
    }

    protected override void Use()
    {
        if (Fortress.CanGather(BuildingType)) GatherResources();
        else if (BuildingType == BuildingType.GemMine && Fortress.IsHarvestingGems) Screen.OnMineSearchClicked();
        else
        {
            // The notice does not replace the dialog, which opens after it either way.
            if (Fortress.Level > 0 && Fortress.StorageFull(BuildingType)) DisplayStorageFull();
            new OpenFortressBuildingInfoDialog(Screen, BuildingType, Level).Execute();
        }
    }

    protected override string GetToolTipText() => !IsBuilding && Level > 0 && Store is { } store
        ? TellStore($"fort_building_popup_harvesting_{store.Word}", store.Icon, store.Amount, store.Max)
        : TellState();

    void ShowSearch()
    {
        if (Fortress.HarvestingTimeLeft <= 0) InfoBox.SetTextID(Tool.Pickaxe, "finished");
        else InfoBox.SetTimeProgress(Tool.Pickaxe, Fortress.HarvestingTimePassed, Fortress.HarvestingDuration);
    }

    void GatherResources()
    {
        // Relies on CanGather being true just for types that have a Store, as a null would throw
        // here. With 500 wood waiting and room for 200, the text tells 200.
        var (word, _, _, amount, _) = Store!.Value;
        bool isAcademy = BuildingType == BuildingType.Academy;
        // Multiplied before the text and the analytics event read it, so 100 with a multiplicator
        // of 2 is told and reported as 200.
        if (isAcademy && GameModel.Tavern.IsXPEvent) amount *= SpecialEventProvider.GetSubEventMultiplicator(SpecialSubEvent.XP);
        // What finds no room in the store stays in the building.
        string text = isAcademy ? ResourceLocaHelper.LocalizeXP(amount)
            : BuildingType == BuildingType.Quarry ? ResourceLocaHelper.LocalizeStoneSmall(Math.Min(amount, Fortress.StoneMax - GameModel.Ressources.Stone))
            : ResourceLocaHelper.LocalizeWoodSmall(Math.Min(amount, Fortress.WoodMax - GameModel.Ressources.Wood));
        if (Harvest(new FortressGatherCommand(BuildingType), $"sounds/fortress/harvest_{word}", text) && isAcademy)
            VQAnalyticsHelper.XPGainedEvent(XPSourceType.Academy, GameModel.Players.Own.Level, amount);
    }
}
