/*
 * Takes a stake, sends it, and plays the shuffle and the choice of a cup for a result that is
 * known before the cups move. The sliders or a bet from the chat set the stake; OnBetButtonClicked
 * subscribes to the result and sends the stake, OnGambleResult stores isWon and starts the
 * shuffle, and OnCupClicked shows the outcome. The same button then leads back through
 * ResetScreen, which also serves opening, refocusing and failed bets. isBetPlaced stays set from
 * the bet until that reset and locks the stake meanwhile.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The shell game: a stake of gold or mushrooms, a shuffle, and one of three cups.</summary>
public sealed class ShellGamerScreen : AGamblerScreen
{
    const string BadMushrooms = "you cannot gamble for coins until your first payment";
    const int HighestStep = 10;
    const float Dimmed = 0.75f;

    /// <summary>Green and red, light enough to be read on the felt.</summary>
    static readonly Color wonInk = new(0.75f, 1, 0.45f), lostInk = new(1, 0.6f, 0.5f);

    [Bound] CupTable table = null!;
    [Bound] KestroButton betButton = null!;
    [Bound] LocaText betButtonText = null!;
    [Bound] KestroSlider goldSlider = null!;
    [Bound] LocaText goldValue = null!;
    [Bound] KestroSlider mushroomSlider = null!;
    [Bound] LocaText mushroomValue = null!;
    [Bound] SceneObject mushroomStake = null!;
    [Bound] SceneObject switchGameButton = null!;

    /// <summary>Stakes named in the chat, which go before the sliders. Gold counts in whole pieces.</summary>
    long goldBetChatOverride;
    /// <summary>
    /// At most one of the two is above 0, since OnSetValues clears both and then fills one.
    /// </summary>
    int mushroomsChatBetOverride;
    bool isBetPlaced, isWon;

    public override ScreenType Type => ScreenType.ShellGamer;

    public override void RegisterEvents()
    {
        GameModel.ErrorHandlers.Register(BadMushrooms, ShowBadMushroomsError);
        EventBus.Instance.OnSetShellGamerBetEvent += OnSetValues;
        Follow(GameModel.Ressources, UpdateSliders);
    }

    public override void UnregisterEvents()
    {
        GameModel.ErrorHandlers.Unregister(BadMushrooms, ShowBadMushroomsError);
        EventBus.Instance.OnSetShellGamerBetEvent -= OnSetValues;
        // A bet may still be open here, so its subscription goes as well.
        Tavern.GambleResultEvent -= OnGambleResult;
    }

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        switchGameButton.Active = Restrictions.HasDiceGame(GameModel);
        mushroomStake.Active = GameModel.Players.Own.MushroomsPaid > 0;
        ResetScreen();
    }

    public override void OnRefocusScreen() => ResetScreen();

    public void OnGotoDiceGameClicked() => new OpenDiceGameCommand().Execute();

    void ResetScreen()
    {
        // Removing a handler that is not there does nothing, so this works in every state, and a
        // late result no longer starts a shuffle on the cleared table.
        Tavern.GambleResultEvent -= OnGambleResult;
        ReleaseCounters();
        isBetPlaced = false;
        betButtonText.TextID = "place_bet";
        table.Clear();
        ShowStake(goldStep: 0, mushrooms: 0);
        UpdateSliders();
    }

    void UpdateSliders()
    {
        Offer(goldSlider, GameModel.Ressources.GoldCoins);
        Offer(mushroomSlider, GameModel.Ressources.Mushrooms);

        void Offer(Slider slider, long owned)
        {
            slider.Interactable = !isBetPlaced && owned > 0;
            slider.Object.SetBrightnessOfChildren(slider.Interactable ? 1 : Dimmed);
        }
    }

    // ---- the stake

    public void OnGoldSliderChanged(double value) => ShowStake((int)value, mushrooms: 0);
    public void OnMushroomSliderChanged(double value) => ShowStake(goldStep: 0, (int)value);

    /// <param name="goldStep">Tenths of the own gold.</param>
    void ShowStake(int goldStep, int mushrooms)
    {
        // Moving a slider thus discards a bet from the chat, and OnSetValues has to call this
        // method before it fills the overrides.
        goldBetChatOverride = 0;
        mushroomsChatBetOverride = 0;
        // Without notify: false, resetting one slider could call its handler, which would set the
        // other one, just moved, back to 0.
        goldSlider.Set(goldStep, notify: false);
        mushroomSlider.Set(mushrooms, notify: false);
        long coins = PriceCalculations.SilverCoinDonateAmount(GameModel.Ressources.Coins, goldStep);
        ShowAmounts(coins, Math.Min(mushrooms, GameModel.Ressources.Mushrooms), goldStep + mushrooms);
    }

    void OnSetValues(long gold, int mushrooms)
    {
        if (isBetPlaced) return;
        ShowStake(goldStep: 0, mushrooms: 0);
        // Gold goes before mushrooms if both are named. With 8 gold owned, a bet of 25 becomes 8,
        // which is step 8 and gets the text for a huge bet.
        if (gold > 0) goldBetChatOverride = Math.Min(gold, GameModel.Ressources.GoldCoins);
        else mushroomsChatBetOverride = (int)Math.Clamp(mushrooms, 0, GameModel.Ressources.Mushrooms);
        ShowAmounts(goldBetChatOverride * Resources.CoinsPerGold, mushroomsChatBetOverride,
            (int)Math.Min(goldBetChatOverride + mushroomsChatBetOverride, HighestStep));
    }

    /// <param name="step">How daring it is, from 0 to 10.</param>
    void ShowAmounts(long coins, long mushrooms, int step)
    {
        goldValue.Text = ResourceLocaHelper.LocalizeCoinsNoIcon(coins);
        mushroomValue.Text = mushrooms.ToNumberString();
        betButton.Interactable = coins + mushrooms > 0;
        portraitImage.Sprite = Sprites.GetShellGamerPortrait(step);
        gamblerText.TextID = step switch
        {
            0 => "shell_gamer_text",
            <= 2 => "shell_gamer_text_tiny_bet",
            <= 5 => "shell_gamer_text_medium_bet",
            _ => "shell_gamer_text_huge_bet",
        };
    }

    // ---- the game

    public void OnBetButtonClicked()
    {
        if (isBetPlaced)
        {
            ResetScreen();
            return;
        }
        isBetPlaced = true;
        // The handler must be in place before the stake goes out; it removes itself with the first
        // result.
        Tavern.GambleResultEvent += OnGambleResult;
        HoldCounters();
        Send(betButton, new ExecuteActionAction(Stake), OnBetEnded);
        betButton.Interactable = false;
        UpdateSliders();
        // A stake that is no longer there is not sent.
        if (!betButton.Locked) ResetScreen();
    }

    void Stake()
    {
        // Bets from the chat go first. The gold slider comes last and sends its step, not an
        // amount: 3 stands for three tenths, whereas the override here is in whole gold pieces.
        if (goldBetChatOverride > 0) Tavern.GambleCoins(goldBetChatOverride, useAbsolutGoldValue: true);
        else if (mushroomsChatBetOverride > 0) Tavern.GambleMushrooms(mushroomsChatBetOverride, allowMoreThanTen: true);
        else if (mushroomSlider.Value > 0) Tavern.GambleMushrooms((int)mushroomSlider.Value, allowMoreThanTen: false);
        else Tavern.GambleCoins((long)goldSlider.Value, useAbsolutGoldValue: false);
    }

    void OnBetEnded(Response? response)
    {
        if (response is not { Success: true }) ResetScreen();
    }

    void OnGambleResult(long result)
    {
        Tavern.GambleResultEvent -= OnGambleResult;
        isWon = result >= 1;
        gamblerText.TextID = "shell_gamer_text_game_start";
        table.Shuffle(() => gamblerText.TextID = "shell_gamer_text_choose_now");
    }

    /// <param name="number">From 1.</param>
    public void OnCupClicked(int number)
    {
        var cup = table.Cup(number);
        // The result is fixed already, so it does not matter which cup was clicked; Reveal also
        // locks the cups against a second choice.
        table.Reveal(cup, isWon);
        gamblerText.TextID = isWon ? "shell_gamer_text_game_won" : "shell_gamer_text_game_lost";
        var title = FloatingTextManager.CreateLocalized(cup.Button.Rect, isWon ? "shell_gamer_title_game_won" : "shell_gamer_title_game_lost");
        title?.Text.Color = isWon ? wonInk : lostInk;
        title?.Proclaim();
        if (isWon) SoundPlayer.LoadAndPlay("sounds/misc/sale");
        Say(isWon ? "win" : "loss");
        // isBetPlaced is still true, so the next click on this button resets the screen instead of
        // placing a bet.
        betButtonText.TextID = "reset_gamble";
        betButton.Interactable = true;
        ReleaseCounters();
    }

    void ShowBadMushroomsError(GameModel model, Response response) => gamblerText.TextID = "shell_gamer_text_bad_mushrooms";
}
