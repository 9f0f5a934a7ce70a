/*
 * Runs one turn of the prize wheel, from the click to the prize shown. OnSpinClicked leads to
 * Spin, which holds back model messages, takes the stake and sends the request; OnWheelResponse
 * stores the drawn field and turns the wheel towards it; when the wheel rests, OnWheelStopped ends
 * the turn and shows the prize. The field release doubles as the state of the turn: while it is
 * set, ShowModel draws nothing, so the counters can't give the result away. EndTurn must therefore
 * run on success and on failure alike, or the screen stays frozen until it is closed.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The wheel of fortune. The world draws the prize; the counters learn of it only when the wheel rests.</summary>
public sealed class WheelScreen : AVQScreen<NullScreenProperties>
{
    const string ResultMessage = "wheelresult", NoMoreTurns = "no more turns today", CoinPrice = "10";
    const string CoinSymbol = "<sprite=\"symbol_luckycoins\" index=0>", LargeCoinSymbol = "<sprite=\"symbol_luckycoins\" index=1>";

    [Bound] Image backgroundImage = null!;
    [Bound] WheelSpinner wheel = null!;
    [Bound] WheelFace face = null!;
    [Bound] WheelKeeperView keeper = null!;
    [Bound] Image stopperBird = null!;
    [Bound] Image overlayImage = null!;
    [Bound] List<Image> chickens = [];
    [Bound] RectTransform prizeSpawn = null!;
    [Bound] KestroButton spinButton = null!;
    [Bound] LocaText spinButtonText = null!;
    [Bound] ToolTip spinButtonToolTip = null!;
    [Bound] SceneObject noMoreSpinText = null!;
    [Bound] KestroText countText = null!;
    [Bound] KestroText luckyCoinsText = null!;
    [Bound] LocaText luckyCoinsCostText = null!;
    [Bound] ToolTip luckyCoinsToolTip = null!;

    /// <summary>Hands the held messages over. Set from the click until the wheel rests.</summary>
    Action? release;
    /// <summary>The field, and its amount, slot or picture.</summary>
    (int Field, long Value) lastWheelResult;

    public override ScreenType Type => ScreenType.Wheel;
    public override NavigationSection NavigationSection => NavigationSection.Wheel;
    public override string AmbientSound => "wheel";
    public override ContentIdentifier[] PreloadList => [ContentManager.IdentifierHelper(typeof(WheelSprites)), Background];

    static ContentIdentifier Background => ContentIdentifierHelper.GetIdentifier(BackgroundType.Wheel, 0);
    static WheelSprites Sprites => ContentManager.GetContent<WheelSprites>()!;

    WheelType WheelType => GameModel.Players.Own.WheelType;
    bool IsTurnUnderWay => release != null;

    /// <summary>
    /// Worked out anew at each read, cheapest first: a free turn, then lucky coins, then a
    /// mushroom. Since it follows the model, it can change as soon as a stake is taken.
    /// </summary>
    WheelTurnType TurnType => GameModel.Wheel.HasFreeTurn ? WheelTurnType.FreeTurn
        : GameModel.Ressources.HasEnoughLuckyCoins ? WheelTurnType.LuckyCoins
        : WheelTurnType.UseMushroom;

    protected override void OnWake()
    {
        wheel.WheelStoppedEvent += OnWheelStopped;
        // A fling counts as the return key, so it passes the same button test in OnReturn as any
        // other input.
        wheel.Flung += OnReturn;
    }

    public override void RegisterEvents()
    {
        foreach (var part in (IModel[])[GameModel.Wheel, GameModel.Server, GameModel.Players.Own, GameModel.Ressources]) Follow(part, ShowModel);
    }

    public override void OnOpenScreen()
    {
        backgroundImage.Sprite = ContentManager.GetContent<Sprite>(Background);
        stopperBird.Sprite = Sprites.StopperBird;
        overlayImage.Sprite = Sprites.Overlay;
        foreach (var chicken in chickens) chicken.Sprite = Sprites.Chicken;
        keeper.CurrentMood = FortuneGuyMood.Normal;
        luckyCoinsCostText.SetValues(CoinPrice);
        luckyCoinsToolTip.GetText = () => LocaProvider.Localize("promo_coins_plural", LargeCoinSymbol);
        // Passes the animation setting to the wheel and draws the model for the first time.
        OnRefocusScreen();
        PanelManager.Instance?.TVPanel?.OpenPanel();
        WheelAudioHelper.PlayGreetingAudio(GameModel.Wheel.ReachedMaxTurns);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (OpenFeatureUnlockedCommand.TryCreate(GameModel.Players.Own.FeatureUnlocks, GameModel, out var news, [UnlockType.WheelOfFortune])) news.Execute();
    }

    public override void OnRefocusScreen()
    {
        wheel.IsAnimated = GameModel.Settings.WheelAnimation;
        // The setting may have been switched off while the wheel was turning. An unanimated wheel
        // no longer moves by itself and would never report a stop, so the turn is settled here.
        if (wheel is { IsSpinning: true, IsAnimated: false }) SkipSpinAnimation();
        ShowModel();
    }

    /// <summary>Hiding has handed the held messages over.</summary>
    public override void OnCloseScreen()
    {
        // Dropped without a call. An answer that comes in after this finds no turn under way and
        // is ignored.
        release = null;
        // SetWheelTo raises no event, so the wheel is put on its field without a prize being shown
        // on a closed screen.
        if (wheel.IsSpinning) wheel.SetWheelTo(lastWheelResult.Field);
        PanelManager.Instance?.TVPanel?.ClosePanel();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (ScreenManager.IsPortrait) keeper.MakeWay(wheel.IsSpinning);
    }

    protected override void OnReturn()
    {
        if (spinButton is { IsInteractable: true, Object.Active: true }) OnSpinClicked();
    }

    public void OnSpinClicked()
    {
        // While the wheel turns, the same button skips the animation, so this test comes first.
        // Between the click and the answer the wheel does not spin yet, and IsTurnUnderWay stops a
        // second request.
        if (wheel.IsSpinning) SkipSpinAnimation();
        else if (GameModel.Players.Own.OwnInventory.FreeStorageSlots == 0)
            new OpenDialogAction(new() { TitelTextID = "error_need_a_free_slot_title", ContentTextID = "error_need_a_free_slot_text" }).Execute();
        else if (!IsTurnUnderWay) Spin();
    }

    void Spin()
    {
        // The request takes its turn type before TakeMushroom changes the purse that TurnType
        // depends on.
        var request = new WheelOfFortuneRequest(TurnType);
        release = Hold("ownplayersave", "achievement", "resources");
        if (TurnType == WheelTurnType.UseMushroom) TakeMushroom(request);
        keeper.CurrentMood = FortuneGuyMood.Waiting;
        // The model does not count this turn yet, so one is added for display only. EndTurn
        // redraws the count from the model.
        UpdateCountText(add: 1);
        ShowCaption("skip", price: "");
        Send(spinButton, request, OnWheelResponse);
    }

    /// <summary>The counter shows the stake at once, and gets it back if the turn fails.</summary>
    void TakeMushroom(ARequest request)
    {
        var purse = GameModel.Ressources;
        // The balance after the stake is remembered to recognise a change by others. With 12
        // mushrooms left is 11: if the turn fails and the purse still holds 11, it goes back to
        // 12; if it holds 15 by then, a newer balance has come in and is left alone.
        long left = --purse.Mushrooms;
        purse.Changed();
        request.Ended += response =>
        {
            if (response is { Success: true } || purse.Mushrooms != left) return;
            purse.Mushrooms++;
            purse.Changed();
        };
    }

    void OnWheelResponse(Response? response)
    {
        if (!IsTurnUnderWay) return;
        // Two numbers are needed, the field and its value; a shorter answer is treated like a
        // failed one.
        if (response is not { Success: true } || response.Numbers(ResultMessage) is not { Count: >= 2 } result)
        {
            // Set before EndTurn, whose ShowModel then draws the used-up count.
            if (response?.ErrorMessage == NoMoreTurns) GameModel.Wheel.LuckyTurnsToday = GameModel.Wheel.MaxTurns;
            EndTurn(FortuneGuyMood.Normal);
            return;
        }
        // The first number is 0 to 9, or 21 for a counted fruit, which rests on field 3. It is
        // kept unmapped, because ShowPrize needs to tell the two apart.
        lastWheelResult = (result.Int(0), result[1]);
        if (WheelField.Of(WheelType, lastWheelResult.Field) is { Prize: WheelField.Experience })
            VQAnalyticsHelper.XPGainedEvent(XPSourceType.Wheel, (int)GameModel.Players.Own.Level, lastWheelResult.Value);
        if (wheel.IsAnimated) wheel.SpinTowards(lastWheelResult.Field);
        else SkipSpinAnimation();
    }

    void SkipSpinAnimation()
    {
        wheel.SetWheelTo(lastWheelResult.Field);
        // Called by hand because SetWheelTo stops the wheel silently.
        OnWheelStopped();
    }

    void OnWheelStopped()
    {
        var field = WheelField.Of(WheelType, lastWheelResult.Field);
        // The turn ends before the prize is shown: the release hands over the held save, and
        // ShowPrize looks for a won item in the backpack. A result unknown to this wheel still
        // ends the turn, but shows nothing.
        EndTurn(field?.Mood ?? FortuneGuyMood.Normal);
        if (field == null) return;
        WheelAudioHelper.PlayReactionAudio(field.Mood);
        ShowPrize(field, lastWheelResult.Value);
    }

    void EndTurn(FortuneGuyMood mood)
    {
        release?.Invoke();
        // Cleared only after the call, so that redraws set off by the handed-over messages are
        // swallowed, and before ShowModel, which would otherwise return at once.
        release = null;
        keeper.CurrentMood = mood;
        ShowModel();
    }

    void ShowPrize(WheelField field, long value)
    {
        // A named prize becomes a text, such as wheel_result_wood with its amount. Without a name
        // the value is either the picture of a fruit or a backpack slot counted from 1, so slot 3
        // is element 2; an empty or unknown slot shows no picture, but the jingle still plays.
        if (field.Prize != "")
        {
            string amount = field.Prize == WheelField.Gold ? ResourceLocaHelper.LocalizeCoins(value) : value.ToNumberString();
            FloatingTextManager.Create(prizeSpawn, LocaProvider.Localize($"wheel_result_{field.Prize}", amount))?.Proclaim(onRibbon: true);
        }
        else if (WheelField.IsCountedFruit(WheelType, lastWheelResult.Field)) Float(new ItemIdentifier(ItemType.Egg, (int)value));
        else if (GameModel.Players.Own.OwnInventory.Backpack.ElementAtOrDefault((int)value - 1) is { } item) Float(item.Identifier);
        SoundPlayer.LoadAndPlay("sounds/misc/jingle", singleInstance: true, restartExisting: true);

        void Float(ItemIdentifier picture) => ItemSprites.LoadItem(sprite => FloatingTextManager.Create(prizeSpawn, sprite)?.Proclaim(), picture);
    }

    void ShowModel()
    {
        if (IsTurnUnderWay) return;
        face.Show(Sprites, WheelType, GameModel.Tavern.SpecialSub);
        spinButton.Interactable = GameModel.Wheel.CanSpin;
        spinButton.Object.Active = !GameModel.Wheel.ReachedMaxTurns;
        noMoreSpinText.Active = GameModel.Wheel.ReachedMaxTurns;
        ShowPrice();
        luckyCoinsText.Text = $"{CoinSymbol} {GameModel.Ressources.LuckyCoins.ToNumberString()}";
        UpdateCountText(add: 0);
    }

    void ShowPrice()
    {
        if (TurnType == WheelTurnType.FreeTurn) ShowCaption("wheel_of_fortune_turn_promo", price: "");
        else ShowCaption("wheel_of_fortune_turn", TurnType == WheelTurnType.LuckyCoins ? CoinPrice + CoinSymbol : ResourceLocaHelper.ToMushroomCost(1));
        spinButton.ShowCost(costsMushrooms: TurnType == WheelTurnType.UseMushroom);
    }

    void ShowCaption(string textID, string price)
    {
        // The price is added in brackets unless it is empty or the text already has a bracket, so
        // no caption gets two.
        spinButtonText.PostProcess = text => price == "" || text.Contains('(') ? text : $"{text} ({price})";
        spinButtonText.TextID = textID;
    }

    void UpdateCountText(int add)
    {
        // With 3 turns taken and add 1, the counter and the tooltip both say 4.
        string turns = (GameModel.Wheel.LuckyTurnsToday + add).ToNumberString();
        string max = GameModel.Wheel.MaxTurns.ToNumberString();
        countText.Text = $"{turns}/{max}";
        spinButtonToolTip.GetValues = () => [max, turns, max];
        spinButtonToolTip.SetDirty();
    }
}
