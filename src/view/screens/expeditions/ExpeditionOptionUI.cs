/*
 * Shows one tavern offer and lets the player accept it or go for a beer instead. UpdateData must
 * come first: it stores the parent screen and the offer's index, which the click on the accept
 * button needs, and fills texts, pictures, markers and buttons from the model. The parent screen
 * starts the expedition; this component only passes on the index. Unroll plays the entrance, with
 * its tweens tied to this object so that disabling it can finish them.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The map of one expedition on offer: its mission, its two places and its price.</summary>
public sealed class ExpeditionOptionUI : Component
{
    const double UnrollSeconds = 0.3, SealSeconds = 0.2;

    static readonly Color ink = Color.Parse("#3A2415"), warning = Color.Parse("#B3341E");
    /// <summary>
    /// The order in which markers take the places, so an egg comes before a daily task.
    /// </summary>
    static readonly ExpeditionMarkerType[] markerOrder = [ExpeditionMarkerType.Egg, ExpeditionMarkerType.DailyTask];

    [Bound] LocaText title = null!;
    [Bound] LocaText questText = null!;
    [Bound] LocaText mountText = null!;
    [Bound] List<LocaText> locationTexts = [];
    [Bound] List<Image> locationImages = [];
    [Bound] RectTransform seal = null!;
    [Bound] Image questEncounter = null!;
    [Bound] KestroButton acceptButton = null!;
    [Bound] KestroText costText = null!;
    [Bound] KestroButton barkeeperButton = null!;
    [Bound] List<ExpeditionOptionInfoMarker> infoMarker = [];

    ExpeditionsQuestGiverScreen parentScreen = null!;
    int index;

    public bool CanStartExpedition { get; private set; }
    public bool CanDrinkBeer { get; private set; }

    public static bool HasMount(GameModel model) => model.Players.Own.MountType > 0;

    public void UpdateData(ExpeditionsQuestGiverScreen parent, GameModel gameModel, int offerIndex)
    {
        parentScreen = parent;
        index = offerIndex;
        var option = gameModel.Expeditions.TavernOptions[index];
        title.TextID = ExpeditionsLocaHelper.GetQuestNameID(option.QuestEncounter);
        questText.TextID = ExpeditionsLocaHelper.GetQuestDescriptionID(option.QuestEncounter);
        ExpeditionsViewHelper.SetRoundEncounterImage(option.QuestEncounter, questEncounter);
        foreach (var (location, text, image) in option.Locations.Zip(locationTexts, locationImages)) ShowLocation(location, text, image);
        ShowMount(gameModel);
        UpdateButtons(gameModel.Tavern, option);
        // The offer's flags become a list without gaps. With DailyTask alone, the first view shows
        // it and a second one gets the enum's default value.
        var markers = Array.FindAll(markerOrder, marker => option.Marker.HasFlag(marker));
        foreach (var (place, view) in infoMarker.Index()) view.Setup(markers.ElementAtOrDefault(place));
    }

    static void ShowLocation(int location, LocaText text, Image image)
    {
        text.TextID = ExpeditionsLocaHelper.GetLocationID(location);
        var picture = ContentIdentifierHelper.GetIdentifier(BackgroundType.Expeditions, location);
        // Called before the load starts; the function it returns receives the picture once that is
        // there.
        var show = image.ShowLater();
        ContentManager.LoadContent(picture, () => show(ContentManager.GetContent<Sprite>(picture)));
    }

    void ShowMount(GameModel gameModel)
    {
        bool hasMount = HasMount(gameModel);
        // Rounded before the cast, which would cut off the fraction: a factor of 1.15 gives about
        // 14.999998 in float and would show as 14.
        int percent = (int)MathF.Round((RewardHelper.GetExpeditionsMountBonusFactor(gameModel) - 1) * 100);
        mountText.SetValues(percent.ToSignedNumberString());
        mountText.TextID = hasMount ? ExpeditionsLocaHelper.ExpeditionMountBonus : ExpeditionsLocaHelper.ExpeditionNoMountBonus;
        mountText.Color = hasMount ? ink : warning;
    }

    void UpdateButtons(Tavern tavern, ExpeditionOption option)
    {
        float thirst = AdventureTime.ConvertSecondsToThirst(option.ThirstSeconds);
        costText.Text = LocaProvider.Localize("thirst_for_adventure", thirst.ToNumberStringOptionalDecimals());
        // Both conditions count. With adventures allowed but 300 seconds left for an offer of 600,
        // the accept button stays visible and is locked.
        acceptButton.Interactable = CanStartExpedition = tavern.CanStartAdventure && tavern.AdventureTime >= option.ThirstSeconds;
        // Beer is offered only when no adventure can start and some is left to buy. The two
        // buttons share one place, so this flag also decides which of them is seen.
        barkeeperButton.Interactable = CanDrinkBeer = !tavern.CanStartAdventure && tavern.BeerBought < tavern.MaxBeerAvailable;
        acceptButton.Object.Active = !CanDrinkBeer;
        barkeeperButton.Object.Active = CanDrinkBeer;
    }

    /// <summary>
    /// The two Can properties keep their values; the next UpdateData sets the buttons anew from the
    /// tavern.
    /// </summary>
    public void DisableButtons() => acceptButton.Interactable = barkeeperButton.Interactable = false;

    /// <summary>The map unrolls, then its seal lands.</summary>
    public void Unroll() => new Sequence().SetTarget(Object)
        .Append(Rect.ScaleTo(1, UnrollSeconds).From(new(1, 0.1f, 1)).SetEase(Ease.OutCubic))
        .Append(seal.ScaleTo(1, SealSeconds).From(Vector3.Zero).SetEase(Ease.OutBack));

    /// <summary>
    /// Completing rather than killing leaves the map and its seal at full size, not half unrolled,
    /// when it is shown again.
    /// </summary>
    protected override void OnDisabled() => Tween.CompleteAll(Object);

    public void OnStartExpeditionClicked() => parentScreen.OnStartExpeditionClicked(index);
    public void OnBarkeeperClicked() => new OpenBarkeeperCommand(new(forceStandardView: true), forceOpenTavern: true).Execute();
}
