/*
 * Supplies the shared building dialog with the texts, prices and commands of one underworld
 * building, which is chosen by the properties. The overrides are mostly lookups in the model, the
 * restrictions and the two helpers. GetHindranceReason says why the next level cannot be ordered,
 * and GetCapabilities describes what the building yields now. The time machine has two more
 * buttons: one opens the fill dialog, the other gathers and hands over a command for the fight
 * screen. HandleSecondaryButtons decides which of these are visible.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The clerk's estimate for a building of the underworld. The time machine is also filled and ridden from here.</summary>
public sealed class UnderworldBuildingInfoScreen : ABuildingInfoScreen<UnderworldBuildingInfoScreenProperties>
{
    /// <summary>From this level on the gold pit waits for all other buildings.</summary>
    const int LastCommonLevel = 15;

    /// <summary>
    /// Divides the adventure time of a day for the capabilities text: a daily maximum of 100 is
    /// shown as 25 a ride.
    /// </summary>
    const int RidesADay = 4;

    [Bound] KestroButton fillTimeMachineButton = null!;
    [Bound] KestroButton collectTimeMachineButton = null!;
    [Bound] SceneObject noMountWarningText = null!;

    public override ScreenType Type => ScreenType.UnderworldBuildingInfoDialog;
    public override NavigationSection NavigationSection => NavigationSection.Underworld;

    protected override int Level => Properties.Level;
    protected override string NameTextID => UnderworldLocaHelper.GetBuildingNameTextID(Building);
    protected override string DescriptionTextID => UnderworldLocaHelper.GetBuildingDescriptionTextID(Building);
    protected override ContentIdentifier Picture => UnderworldContentHelper.GetBuildingIdentifier(Level, Building);
    protected override Vector2 PictureSize => UnderworldContentHelper.GetBuildingSpriteSize(Building);
    protected override bool IsMaxedOut => Restrictions.IsMaxedOut(Underworld, Building);
    protected override bool IsOrdered => Underworld.BuildIndex == Building;
    /// <summary>
    /// Null unless the underworld is at work on this building. HandleSecondaryButtons relies on
    /// that to hide the fill button during an upgrade.
    /// </summary>
    protected override long? FinishTime => Underworld.IsBuildingType(Building) ? Underworld.BuildFinishTime : null;
    protected override int SkipCost => Costs.UnderworldBuildSkipCost(GameModel, Building);
    protected override string CostText => UnderworldLocaHelper.GetBuildCostText(Underworld, Building);
    protected override string BuildTimeText => UnderworldLocaHelper.GetBuildTimeText(Underworld, Building);
    protected override ACommand BuildCommand => new UnderworldBuildCommand(Building);
    protected override ACommand StopCommand => new UnderworldStopBuildCommand(Building);
    protected override ACommand FinishCommand => new UnderworldFinishBuildCommand(Building);

    UnderworldBuildingType Building => Properties.UnderworldBuildingType;
    Underworld Underworld => GameModel.Underworld;
    /// <summary>
    /// Read afresh from the model at each use, whereas Level stays what the caller passed in. Rules
    /// and figures use this one; title and picture use the other.
    /// </summary>
    int ModelLevel => Underworld.GetBuildingLevel(Building);
    /// <summary>
    /// False for every building but the time machine, which keeps the collect button, the mount
    /// warning and OnReturn without effect elsewhere.
    /// </summary>
    bool CanCollect => Building == UnderworldBuildingType.TimeMachine && Underworld.CanGather(Building);

    /// <summary>
    /// Passes on the same properties, so the fill dialog gets the same building and level.
    /// </summary>
    public void OnFillTimeMachineClicked() =>
        new OpenDialogAction<UnderworldBuildingInfoScreenProperties>(ScreenType.UnderworldAdventuromaticFillDialog, Properties).Execute();

    public void OnCollectTimeMachineClicked()
    {
        // The fight screen command is not executed here. It travels with the gather command.
        var replay = new OpenFightScreenCommand(FightType.Quest, FightOrigin.TimeMachine) { UserTriggered = true };
        if (CanCollect) Send(collectTimeMachineButton, new UnderworldGatherCommand(Building, replay));
    }

    /// <summary>
    /// Needs no check of its own, since the method it calls sends nothing unless CanCollect holds.
    /// </summary>
    protected override void OnReturn() => OnCollectTimeMachineClicked();

    /// <summary>
    /// Gives the first reason that applies, or an empty text when nothing stands in the way. The
    /// order matters: a missing requirement is named before a lack of resources, and the busy
    /// worker comes last.
    /// </summary>
    protected override string GetHindranceReason()
    {
        if (IsMaxedOut) return "";
        // A pit of level 14 may still be raised to 15 without this condition. From 15 on, the next
        // level needs all others to be maxed out.
        if (Building == UnderworldBuildingType.GoldPit && ModelLevel >= LastCommonLevel && !Restrictions.AllMaxedOut(Underworld))
            return Reason("not_all_maxed_out");
        // The heart is left out because it is the building whose level the others are measured
        // against. The level that is needed comes back through the out parameter and goes into the
        // text.
        if (Building != UnderworldBuildingType.HeartOfDarkness && !Restrictions.HasHeartLevel(Underworld, Building, out int needed))
            return Reason("heart_level_too_low", $"{needed}");
        if (!Restrictions.HasEnoughResources(Underworld, GameModel.Players.Own, Building)) return Reason("cost_too_high");
        return Underworld.IsBuilding ? Reason("worker_is_busy") : "";
    }

    /// <summary>
    /// Collects the values for the text of this building, then adds the event line beneath. The
    /// order within each array has to match the places in the localized text. A type without a case
    /// passes no values.
    /// </summary>
    protected override string GetCapabilities()
    {
        var own = Underworld;
        string[] values = Building switch
        {
            UnderworldBuildingType.HeartOfDarkness => [own.SoulsMax.ToNumberString()],
            UnderworldBuildingType.UnderworldGate => [$"{own.HeroesLuredMax}", own.EnemyLevel.ToNumberString()],
            UnderworldBuildingType.GoldPit => [ResourceLocaHelper.LocalizeCoins(own.GoldPerHour)],
            UnderworldBuildingType.SoulExtractor => [own.SoulsPerHour.ToNumberString()],
            UnderworldBuildingType.GoblinPit => [Staff(UnderworldLocaHelper.GetGoblinTextID(ModelLevel))],
            UnderworldBuildingType.TortureChamber => [own.SoulsPerKilledHero.ToNumberString(), own.EnemyLevel.ToNumberString()],
            UnderworldBuildingType.GladiatorTrainer => [$"{CalculatedStats.GetGladiatorBonus(ModelLevel)}"],
            UnderworldBuildingType.TrollBlock => [Staff(UnderworldLocaHelper.GetTrollTextID(ModelLevel))],
            UnderworldBuildingType.TimeMachine =>
                [$"{own.AdventureTimePerDayMax}", $"{own.AdventureTimePerDayMax / RidesADay}",
                    ResourceLocaHelper.LocalizeMushroomsIconFirst(own.TimeMachineMushrooms, true)],
            _ => [],
        };
        return $"{LocaProvider.Localize(UnderworldLocaHelper.GetBuildingCapabilitiesTextID(Building), values)}\n{GetEventText()}";

        // The guard helpers may return an empty ID, and then the text says that there is nobody
        // yet.
        static string Staff(string textID) => LocaProvider.Localize(textID == "" ? "underworld_nobody_yet" : textID);
    }

    protected override void HandleSecondaryButtons()
    {
        collectTimeMachineButton.Object.Active = CanCollect;
        // Filling needs a time machine that has been built, so level 0 is excluded, as is one that
        // is being upgraded.
        fillTimeMachineButton.Object.Active = Building == UnderworldBuildingType.TimeMachine && ModelLevel > 0 && FinishTime == null;
        // The warning goes with the collect button: it appears only when a ride is ready and the
        // player has no mount.
        noMountWarningText.Active = CanCollect && GameModel.Players.Own.Mount < 1;
    }

    /// <summary>
    /// Returns an empty text unless the running event concerns this very building. The gold pit
    /// follows the gold event and shows a percentage; the soul extractor and the torture chamber
    /// follow the underworld event and show its factor.
    /// </summary>
    string GetEventText()
    {
        string factor = $"{SpecialEventProvider.GetSubEventMultiplicator(SpecialSubEvent.Underworld)}";
        return Building switch
        {
            UnderworldBuildingType.GoldPit when GameModel.Tavern.IsGoldEvent =>
                LocaProvider.Localize("underworld_event_gold", Underworld.GoldmineEventPercentage),
            UnderworldBuildingType.SoulExtractor when GameModel.Tavern.IsUnderworldEvent => LocaProvider.Localize("underworld_event_souls", factor),
            UnderworldBuildingType.TortureChamber when GameModel.Tavern.IsUnderworldEvent => LocaProvider.Localize("underworld_event_luring", factor),
            _ => "",
        };
    }
}
