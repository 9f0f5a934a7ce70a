/*
 * Shows the state of the gem search and offers what fits it: to start, to cancel or to finish at
 * once. OnOpenScreen reads that state from the fortress and sets the buttons and the text; the
 * click handlers close the dialog first and then run a command or ask for confirmation. Nothing
 * about the search is stored here, so the model alone decides what is shown.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Sends the miners down for a gem, calls them back, or hurries them with mushrooms.</summary>
public sealed class FortressMineSearchScreen : AVQScreen<NullScreenProperties>
{
    const int LastMine = 100;

    [Bound] LocaText dialogText = null!;
    [Bound] KestroButton infoDialogButton = null!;
    [Bound] KestroButton cancelMiningButton = null!;
    [Bound] KestroButton startMiningButton = null!;
    [Bound] KestroButton finishMiningButton = null!;

    public override ScreenType Type => ScreenType.MineSearchDialog;
    public override NavigationSection NavigationSection => NavigationSection.Fortress;

    OwnFortress Fortress => GameModel.Fortresses.Own;
    int Mine => Fortress.GetBuildingLevel(BuildingType.GemMine);

    /// <summary>The screen behind it collects a finished search by itself; the dialog must not offer that one any longer.</summary>
    public override void RegisterEvents() => Follow(Fortress, OnOpenScreen);

    /// <summary>
    /// Serves as the change handler of the fortress too, so it has to set the buttons and the text
    /// anew whatever they were before.
    /// </summary>
    public override void OnOpenScreen()
    {
        bool isSearching = Fortress.IsHarvestingGems;
        // Neither searching nor ready is a third state: no gems are being harvested, but a start
        // or finish time is still set. Start, finish and cancel are then hidden, and the text
        // explains why no search can begin.
        bool isReady = !isSearching && Fortress is { GemstoneStartTime: 0, GemstoneFinishTime: 0 };
        startMiningButton.Object.Active = isReady;
        startMiningButton.Interactable = Fortress.CanAffordUpgrade(BuildingType.GemSearch);
        finishMiningButton.Object.Active = cancelMiningButton.Object.Active = isSearching;
        finishMiningButton.OfferToFinish(Costs.GemSearchSkipCost(GameModel), GameModel);
        // The upper bound is exclusive: a mine of level 99 still shows the button, one of level
        // 100 does not.
        infoDialogButton.Object.Active = isSearching && Mine is >= FortressBuildingInfoScreen.DeepMine and < LastMine;

        string description = LocaProvider.Localize(FortressLocaHelper.GetBuildingDescriptionTextID(isReady ? BuildingType.GemSearch : BuildingType.GemMine));
        string cost = Prices.InOneLine(FortressLocaHelper.GetBuildCostText(Fortress, BuildingType.GemSearch));
        string duration = FortressLocaHelper.GetBuildTimeText(Fortress, BuildingType.GemSearch);
        dialogText.TextID = "fort_building_dialog_text_" + (isSearching ? "harvesting_gems" : isReady ? "can_harvest" : "can_not_harvest");
        // The number and order of the values must match the text chosen above: description and end
        // time, description, cost and duration, or cost and duration alone.
        if (isSearching) dialogText.SetValues(description, TimeLocaHelper.LocalizeFortressTime(GameModel.Server.ToLocalDateTime(Fortress.GemstoneFinishTime)));
        else if (isReady) dialogText.SetValues(description, cost, duration);
        else dialogText.SetValues(cost, duration);
    }

    public void OnInfoDialogClicked() => new OpenFortressBuildingInfoDialog(null, BuildingType.GemMine, Mine).Execute();

    public void OnStartMiningClicked()
    {
        OnCloseClicked();
        SoundPlayer.LoadAndPlay("sounds/fortress/harvest_gem_start", restartExisting: true);
        new FortressStartMiningCommand().Execute();
    }

    public void OnStopMiningClicked()
    {
        OnCloseClicked();
        new OpenDialogAction(new()
        {
            TitelTextID = "harvest_gems_cancel_confirmation_title",
            ContentTextID = "harvest_gems_cancel_confirmation_text",
            ForceShowCancelButton = true,
            OKAction = StopMining,
        }).Execute();
    }

    public void OnFinishMiningClicked()
    {
        OnCloseClicked();
        new FortressFinishMiningCommand().Execute();
    }

    /// <summary>What has been found by now is not given up.</summary>
    void StopMining()
    {
        // The question may have stood open for a while, so the search is checked again; if its
        // time ran out meanwhile, nothing is sent.
        if (Fortress is { IsHarvestingGems: true, HarvestingTimeLeft: > 0 }) new FortressStopMiningCommand().Execute();
    }
}
