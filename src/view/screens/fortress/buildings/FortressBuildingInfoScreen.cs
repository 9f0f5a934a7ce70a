/*
 * Fills the shared building dialog with the texts, costs and commands of one fortress building,
 * chosen by the BuildingType in Properties. The overrides answer what the base class asks: what
 * hinders an upgrade, what the building can do now and at the next level, and which extra buttons
 * show. Those buttons go through LeadTo, which closes this dialog and opens another. Two levels
 * are in play: Level is what the caller saw, while ModelLevel is read from the model at each use
 * and drives the numbers and the mine's rules.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The foreman's estimate for a building of the fortress, and the way to that building's own dialog.</summary>
public sealed class FortressBuildingInfoScreen : ABuildingInfoScreen<FortressBuildingInfoScreenProperties>
{
    /// <summary>From this level on the mine can grow and be searched at the same time.</summary>
    public const int DeepMine = 25;

    /// <summary>
    /// Each level of the laborers' quarters counts 5 percent, so level 3 shows 15. The backpack's 5
    /// slots are added to the stash in the treasury's text.
    /// </summary>
    const int PercentALabourer = 5, BackpackSlots = 5;

    [Bound] KestroButton searchForGemsButton = null!;
    [Bound] KestroButton knigthsButton = null!;
    [Bound] KestroButton smithyButton = null!;
    [Bound] KestroButton secretDepot = null!;

    public override ScreenType Type => ScreenType.FortressBuildingInfoDialog;
    public override NavigationSection NavigationSection => NavigationSection.Fortress;

    protected override int Level => Properties.Level;
    protected override string NameTextID => FortressLocaHelper.GetBuildingNameTextID(Building);
    protected override string DescriptionTextID => FortressLocaHelper.GetBuildingDescriptionTextID(Building);
    protected override ContentIdentifier Picture => FortressContentHelper.GetBuildingIdentifier(Level, Building);
    protected override Vector2 PictureSize => FortressContentHelper.GetBuildingSpriteSize(Building);
    protected override bool IsMaxedOut => Restrictions.IsMaxedOut(Fortress, Building);
    protected override bool IsOrdered => Fortress.BuildIndex == Building;
    /// <summary>
    /// Null unless work is going on and this is the building being worked on, so another building's
    /// finish time never appears here.
    /// </summary>
    protected override long? FinishTime => Fortress.IsBuilding && IsOrdered ? Fortress.BuildFinishTime : null;
    protected override int SkipCost => Costs.FortressBuildSkipCost(GameModel, Building);
    protected override string CostText => FortressLocaHelper.GetBuildCostText(Fortress, Building);
    protected override string BuildTimeText => FortressLocaHelper.GetBuildTimeText(Fortress, Building);
    protected override ACommand BuildCommand => new FortressBuildCommand(Building);
    protected override ACommand StopCommand => new FortressStopBuildCommand(Building);
    protected override ACommand FinishCommand => new FortressFinishBuildCommand(Building);

    BuildingType Building => Properties.BuildingType;
    OwnFortress Fortress => GameModel.Fortresses.Own;
    int ModelLevel => Fortress.GetBuildingLevel(Building);

    /// <summary>Who is trained in the building, if anybody.</summary>
    UnitType Recruits => UnitBar.UnitOf(Building);

    public void OnSearchForGemsClicked() => LeadTo(ScreenType.MineSearchDialog, NullScreenProperties.Properties);
    public void OnHallOfKnightsClicked() => LeadTo(ScreenType.HallOfKnightsDialog, NullScreenProperties.Properties);
    public void OnUpgradUnitsClicked() => LeadTo(ScreenType.FortressUnitUpgradeDialog, NullScreenProperties.Properties);

    /// <summary>
    /// The fortress screen is handed on so that the depot can borrow its resource bars. It is read
    /// from Properties before LeadTo closes this dialog.
    /// </summary>
    public void OnResourceDepotClicked() =>
        LeadTo(ScreenType.SecretResourceDepotDialog, new FortressSecretResourceDepotScreenProperties(Properties.FortressScreen));

    /// <summary>
    /// The first reason that applies is the one told, so the order of the checks decides what the
    /// player reads. An empty string means that nothing hinders.
    /// </summary>
    protected override string GetHindranceReason()
    {
        // Stands before the check for the highest level, so a fortress that fails this test gets a
        // reason even when it is maxed out.
        if (Building == BuildingType.Fortress && !Restrictions.CanBuildFortress(GameModel)) return Reason("own_level_too_low");
        if (IsMaxedOut) return "";
        // The fortress itself is exempt, as it would otherwise be measured against its own level.
        // The level that is needed goes into the text.
        if (Building != BuildingType.Fortress && !Restrictions.HasFortressLevel(Fortress, Building, out int needed))
            return Reason("fort_level_too_low", $"{needed}");
        if (!Restrictions.HasEnoughResources(Fortress, GameModel.Players.Own, Building)) return Reason("cost_too_high");
        if (Fortress.IsBuilding) return Reason("worker_is_busy");
        // A search blocks the upgrade at level 24 but no longer at level 25.
        if (Building == BuildingType.GemMine && Fortress.IsHarvestingGems && ModelLevel < DeepMine) return Reason("harvesting_gems");
        if (Fortress.UnitsInQueue(Recruits) > 0) return Reason("creating_unit");
        return Building == BuildingType.Smithy && !Restrictions.CanBuildBlacksmith(Fortress) ? Reason("blacksmith_requirements") : "";
    }

    /// <summary>
    /// Builds up to three lines: the building's own numbers, the secret depot and a running event.
    /// The order within values must match the placeholders of the localized text, which is why
    /// archery and barracks put the next level first.
    /// </summary>
    protected override string GetCapabilities()
    {
        // At the highest level the text for the next one is empty, but it keeps its place among
        // the values so that the placeholders still line up.
        string next = IsMaxedOut ? "" : GetNextCapabilities();
        string[] values = Building switch
        {
            BuildingType.LaborersQuarters => [$"{ModelLevel * PercentALabourer}", next],
            BuildingType.WoodCuttersHut => [Fortress.WoodPerHour.ToNumberString(), next],
            BuildingType.Quarry => [Fortress.StonePerHour.ToNumberString(), next],
            BuildingType.Academy => [Fortress.XPPerHour.ToNumberString(), next],
            BuildingType.Archery or BuildingType.Barracks => [next, $"{Fortress.MaxUnits(Recruits)}"],
            BuildingType.MagesTower => [$"{Fortress.MaxMages}", next],
            BuildingType.Treasury => [$"{GameModel.Players.Own.StashCount + BackpackSlots}", next],
            BuildingType.Fortifications => [$"{Fortress.GetUnitLevel(UnitType.None)}"],
            _ => [next],
        };
        string textID = Building == BuildingType.GemMine ? "fort_gem_mine_hint" : FortressLocaHelper.GetBuildingCapabilitiesTextID(Building);
        // A part in parentheses moves to a line of its own: "15 (then 20)" becomes "15 " and "then
        // 20" below it.
        string text = LocaProvider.Localize(textID, values).Replace('(', '\n').Replace(")", "");
        // Empty parts are dropped before joining, so a building without depot or event gets no
        // blank lines.
        return string.Join('\n', new[] { text, GetDepotText(), GetEventText() }.Where(line => line != ""));
    }

    protected override void HandleSecondaryButtons()
    {
        // While the mine is being upgraded the search stays hidden below level 25, the counterpart
        // of the rule in GetHindranceReason.
        searchForGemsButton.Object.Active = Building == BuildingType.GemMine && Properties.IsBuilt && (FinishTime == null || ModelLevel >= DeepMine);
        knigthsButton.Object.Active = Building == BuildingType.Fortress && Properties.IsBuilt;
        // Unlike its neighbours this asks for no finished level, but it goes away while the smithy
        // is being worked on.
        smithyButton.Object.Active = Building == BuildingType.Smithy && !IsOrdered;
        secretDepot.Object.Active = Building == BuildingType.Treasury && Properties.IsBuilt;
    }

    /// <summary>
    /// Empty for types without numbers of their own here. Laborers' quarters at level 3 give (3 +
    /// 1) * 5 = 20.
    /// </summary>
    string GetNextCapabilities()
    {
        long[] values = Building switch
        {
            BuildingType.Fortress => [Fortress.WoodMaxNext, Fortress.StoneMaxNext],
            BuildingType.LaborersQuarters => [(ModelLevel + 1) * PercentALabourer],
            BuildingType.WoodCuttersHut => [GameModel.Production.WoodPerHourNextLevel],
            BuildingType.Quarry => [GameModel.Production.StonePerHourNextLevel],
            _ => [],
        };
        string textID = FortressLocaHelper.GetBuildingNextCapabilitiesTextID(Building);
        return values.Length == 0 ? "" : LocaProvider.Localize(textID, [.. values.Select(value => value.ToNumberString())]);
    }

    string GetDepotText() => Building != BuildingType.Treasury ? "" : $"{LocaProvider.Localize("fort_secret_resource_depot_title").WithColon()} "
        + $"{ResourceLocaHelper.LocalizeWood(GameModel.Ressources.SecretWood)}  {ResourceLocaHelper.LocalizeStone(GameModel.Ressources.SecretStone)}";

    /// <summary>
    /// The academy's XP event is tested first and does not depend on the fortress event. During a
    /// fortress event the mine has its own text, and other buildings get one if they train a unit.
    /// </summary>
    string GetEventText()
    {
        if (Building == BuildingType.Academy && GameModel.Tavern.IsXPEvent)
            return LocaProvider.Localize("fort_event_xp", $"{SpecialEventProvider.GetSubEventMultiplicator(SpecialSubEvent.XP)}");
        if (!GameModel.Tavern.IsFortressEvent) return "";
        if (Building == BuildingType.GemMine) return LocaProvider.Localize("fort_event_gems");
        return Recruits != UnitType.None ? LocaProvider.Localize("fort_event_units") : "";
    }

    /// <summary>
    /// Closes this dialog before the next one is opened, so the two do not stack.
    /// </summary>
    void LeadTo<TProperties>(ScreenType dialog, TProperties properties) where TProperties : class, IScreenProperties
    {
        OnCloseClicked();
        new OpenDialogAction<TProperties>(dialog, properties).Execute();
    }
}
