/*
 * Offers the beer of the day and explains in writing how things stand. Each change of the tavern
 * model, and opening itself, runs OnTavernModelChanged, which updates the mugs and the event and
 * then calls SetBarkeeperInfo for buttons, mood and text. That mood, voiceLine, and the random IDs
 * are shared with the voice half of the class, so they must be set before Speak runs. While open,
 * the screen puts the tavern below it into a talk, and closing ends that.
 */
using static KestroGames.Varnquist.Loca.TavernLocaHelper;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>Mother Oddny sells beer, and says why not when she doesn't.</summary>
public sealed partial class BarkeeperScreen : AVQScreen<BarkeeperScreenProperties>
{
    /// <summary>
    /// None is never a mood of hers; it marks that nothing has been said yet.
    /// </summary>
    enum BarkeeperVoice { None, CanBuy, TooHealthy, Busy, Depleted }

    /// <summary>
    /// Event types from 100 up are generic and those from 5 to 99 have their own texts. Code that
    /// compares must test the higher bound first.
    /// </summary>
    const int FirstGenericEvent = 100, FirstSpecialEvent = 5;
    const int DungeonHintLevel = 50, EventHintLevel = 10;
    const string Paragraph = "<br><br>";

    [Bound] LocaText titleText = null!;
    [Bound] LocaText descriptionText = null!;
    [Bound] LocaText drinkLabel = null!;
    [Bound] LocaText drinkButtonLabel = null!;
    [Bound] KestroButton drinkButton = null!;
    [Bound] KestroButton okButton = null!;
    [Bound] Image barkeeperImage = null!;
    /// <summary>One for each beer of the day.</summary>
    [Bound] List<Image> mugs = null!;

    /// <summary>
    /// Drawn with the event text and read again by TellNews, so that voice and text match.
    /// </summary>
    int randomEventHeaderID = 1, randomEventTextID = 1, randomEventTooHealthyID = 1, randomEventCanBuyID = 1;
    SpecialEvent specialEventType;
    BarkeeperVoice voiceLine;
    bool canPlayPortalEvent;

    public override ScreenType Type => ScreenType.Barkeeper;
    public override NavigationSection NavigationSection => NavigationSection.Adventure;
    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(TavernSubScreenSprites))];

    bool EventsActive => specialEventType != SpecialEvent.None;
    bool IsBusy => GameModel.GameStateMachine.ActionStatus != ActionStatus.None;
    bool HasBeerLeft => Tavern.BeerBought < Tavern.MaxBeerAvailable;
    Tavern Tavern => GameModel.Tavern;
    static TavernScreen? TavernBelow => screenManager.GetScreen<TavernScreen>(ScreenType.Tavern);

    public long AmountOfDrinks
    {
        get;
        set
        {
            field = value;
            drinkLabel.SetValues(value.ToNumberString(), Tavern.MaxBeerAvailable.ToNumberString());
            drinkLabel.TextID = "beer_offer_bottom_line";
            for (int i = 0; i < mugs.Count; i++)
            {
                // Mugs beyond today's maximum are hidden. With 3 drunk of 10, the first three are
                // opaque and the next seven faint.
                mugs[i].Object.Active = i < Tavern.MaxBeerAvailable;
                mugs[i].SetAlpha(i < value ? 1 : 0.25f);
            }
        }
    }

    // ---- opening and closing

    public override void RegisterEvents() => Follow(GameModel.Tavern, OnTavernModelChanged);

    public override void OnOpenScreen()
    {
        // Comes first because it sets the mood and IDs that Speak needs after opening.
        OnTavernModelChanged();
        barkeeperImage.Sprite = ContentManager.GetContent<TavernSubScreenSprites>()?.BarkeeperPortraitSprite ?? SpriteProvider.DefaultSprite;
        if (TavernBelow is not { } tavern) return;
        tavern.Properties = TavernScreenProperties.NoPopups;
        tavern.BeginTalk(Rect, withQuestgiver: false);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // Must run before the flag is set, or the news would count as told already.
        Speak();
        OpenBarkeeperCommand.HasBeenExecutedThisSession = true;
    }

    public override void OnCloseScreen()
    {
        // Stops TellNews, which could otherwise go on to its next line after closing.
        StopRoutines();
        TavernBelow?.EndTalk();
    }

    /// <summary>
    /// The description is stored as finished text, so a new language means composing it again.
    /// </summary>
    public override void OnLocalize() => SetBarkeeperInfo(setText: true);
    public override void OnPlayerLogout() => OpenBarkeeperCommand.HasBeenExecutedThisSession = false;

    protected override ReturnKey ReturnKey => ReturnKey.Pressed;

    /// <summary>
    /// The return key presses whichever of the two buttons is showing.
    /// </summary>
    protected override void OnReturn()
    {
        if (Tavern.CanDrink) OnDrinkClicked();
        else OnCloseClicked();
    }

    // ---- what she says

    public void OnDrinkClicked() => Send(drinkButton, new TavernBuyBeerCommand("sounds/misc/drink", responseAction: null));

    void OnTavernModelChanged()
    {
        drinkButtonLabel.PostProcess = ResourceLocaHelper.PostProcessMushroomValue;
        drinkButtonLabel.TextID = Tavern.IsBeerFree ? "buy_beer_ok_free" : "buy_beer_ok_paid";
        AmountOfDrinks = Tavern.BeerBought;
        // Set before SetBarkeeperInfo, which decides by it between event text and beer text.
        specialEventType = SpecialEventProvider.GetCurrentEvent()?.Type ?? SpecialEvent.None;
        SetBarkeeperInfo(setText: true);
    }

    public void SetBarkeeperInfo(bool setText)
    {
        // Exactly one of the two buttons is shown. This is kept up to date even when the text is
        // to stay.
        drinkButton.Interactable = drinkButton.Object.Active = Tavern.CanDrink;
        okButton.Object.Active = !Tavern.CanDrink;
        // Composing the event text draws new random IDs, so a caller who only wants the buttons
        // refreshed can keep the present wording.
        if (EventsActive && !setText) return;
        // Must precede the texts, because GetPortalEventHintText reads this field and doesn't
        // check anew.
        canPlayPortalEvent = CanPlayPortalEvent();
        // The first match wins: who is busy and has also drunk everything hears that he is busy.
        voiceLine = IsBusy ? BarkeeperVoice.Busy
            : !HasBeerLeft ? BarkeeperVoice.Depleted
            : Tavern.AdventureTimeOver80Percent ? BarkeeperVoice.TooHealthy
            : BarkeeperVoice.CanBuy;
        descriptionText.TextID = "";
        if (EventsActive) TellOfEvent();
        else TellOfBeer();
    }

    void TellOfBeer()
    {
        (titleText.TextID, string? text) = voiceLine switch
        {
            BarkeeperVoice.Busy => ("barkeeper_title_busy", "barkeeper_text_busy"),
            BarkeeperVoice.Depleted => ("barkeeper_title_depleted", "barkeeper_text_depleted"),
            BarkeeperVoice.TooHealthy => (GetBarkeeperTooHealthyTitleTextID(GameModel), GetBarkeeperTooHealthyDescriptionTextID(GameModel)),
            _ => (GetBarkeeperCanBuyTitleTextID(GameModel), GetBarkeeperCanBuyDescriptionTextID(GameModel)),
        };
        descriptionText.Text = Join(LocaProvider.Localize(text), GetPortalEventHintText());
    }

    void TellOfEvent()
    {
        randomEventHeaderID = Rand.Shared.Range(1, 3);
        randomEventTextID = Rand.Shared.Range(1, 4);
        randomEventTooHealthyID = Rand.Shared.Range(1, 4);
        randomEventCanBuyID = Rand.Shared.Range(1, 4);
        int type = (int)specialEventType;
        int number = GetEventID(type);
        // The arms go from high to low, since 100 and above would fit the second one too. Lower
        // types keep the present title and bring no news.
        var (title, news) = type switch
        {
            >= FirstGenericEvent => (GetBarkeeperTitleEvent(randomEventHeaderID), GetBarkeeperTextEvent(randomEventTextID)),
            >= FirstSpecialEvent => (GetBarkeeperTitleSpecialEvent(number), GetBarkeeperTextSpecialEvent(number)),
            _ => (titleText.TextID, ""),
        };
        string beer = voiceLine switch
        {
            BarkeeperVoice.Busy => "barkeeper_text_busy",
            BarkeeperVoice.Depleted => "barkeeper_text_depleted",
            BarkeeperVoice.TooHealthy => GetBarkeeperTooHealthyEvent(randomEventTooHealthyID),
            _ => GetBarkeeperCanBuyEvent(randomEventCanBuyID),
        };
        titleText.TextID = title;
        // News, beer and portal hint in this order; whichever is empty is dropped by Join.
        descriptionText.Text = Join(news == "" ? "" : LocaProvider.Localize(news), LocaProvider.Localize(beer), IsBusy ? "" : GetPortalEventHintText());
    }

    /// <summary>
    /// Skips empty texts so that no blank paragraphs appear: "a", "" and "b" become
    /// "a&lt;br&gt;&lt;br&gt;b".
    /// </summary>
    static string Join(params IEnumerable<string> texts) => string.Join(Paragraph, texts.Where(text => text != ""));

    /// <summary>A portal that is open only now, and that this character may enter.</summary>
    public bool CanPlayPortalEvent()
    {
        int level = GameModel.Players.Own.Level;
        // Both level limits are inclusive. At level 30 an active world boss is enough, but an open
        // dungeon alone isn't.
        return (level >= DungeonHintLevel && GameModel.Dungeons.OpenDungeonType != 0)
            || (level >= EventHintLevel && (GameModel.GuildTournament.OpenTournamentType != 0 || GameModel.WorldBoss.IsActive));
    }

    public string GetPortalEventHintText() => !canPlayPortalEvent ? ""
        : LocaProvider.Localize(HasBeerLeft ? BarkeeperDotHint : BarkeeperDotHintDepleted);
}
