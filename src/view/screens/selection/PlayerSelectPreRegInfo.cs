/*
 * Shows one game world at a time out of those about to open and those just opened, and lets the
 * player start on it. Setup has to come first: it fills the list, shows the panel and picks a
 * world of the player's region. The two arrows go through Show, which sets the index that
 * everything else reads. OnUpdate then refreshes the countdown until the world opens and the play
 * button takes its place. That button logs in a known character or starts a registration.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Worlds that open soon, with a countdown, and those that have just opened.</summary>
public sealed class PlayerSelectPreRegInfo : Component
{
    [Bound] Image backgroundPanel = null!;
    [Bound] Image cableLeft = null!;
    [Bound] Image cableRight = null!;
    [Bound] LocaText gameWorldLabel = null!;
    [Bound] KestroText countdownText = null!;
    [Bound] KestroButton playNowButton = null!;
    [Bound] KestroButton previousWorldButton = null!;
    [Bound] KestroButton nextWorldButton = null!;

    List<GameWorld> availableWorlds = [];
    int currentWorldIndex;
    /// <summary>
    /// The seconds left when OnUpdate last did its work. As frames come faster than seconds,
    /// comparing with it limits the tick and the new text to one for each change.
    /// </summary>
    long lastLeft;

    /// <summary>After the panel was shown or hidden.</summary>
    public event Action? OnActiveChanged;

    /// <summary>
    /// Needs a filled list. Show keeps the index within it, but on an empty list this throws, so
    /// callers have to check or run after Setup has filled it.
    /// </summary>
    GameWorld SelectedGameWorld => availableWorlds[currentWorldIndex];

    public bool IsActive => Object.Active;

    static GameModel GameModel => GameModelManager.CurrentGameModel;

    public void Setup(Config config)
    {
        if (config.GameWorldsPreRegister.Count + config.GameWorldsRecentlyStarted.Count == 0)
        {
            SetActive(false);
            return;
        }
        // The pattern needs at least two sprites, background first and cable second. With fewer,
        // or none loaded, Setup ends here and leaves panel and list as they were.
        if (ContentManager.GetContent<SpriteArray>(
            ContentIdentifierHelper.GetPreRegistrationInfoSprites()) is not { Sprites: [var background, var cable, ..] }) return;
        backgroundPanel.Sprite = background;
        if (ScreenManager.IsLandscape) cableLeft.Sprite = cableRight.Sprite = cable;
        SetActive(true);
        // Worlds still to open stand before those that have opened, so the arrows lead from the
        // first kind to the second.
        availableWorlds = [.. config.GameWorldsPreRegister, .. config.GameWorldsRecentlyStarted];
        previousWorldButton.Object.Active = nextWorldButton.Object.Active = availableWorlds.Count > 1;
        // FindIndex gives -1 when no world belongs to the region, and Max turns that into 0, the
        // first world in the list.
        Show(Math.Max(0, availableWorlds.FindIndex(world => Config.IsGameWorldInRegion(GameModel.Server.Region, world))));
    }

    void SetActive(bool isActive)
    {
        Object.Active = isActive;
        OnActiveChanged?.Invoke();
    }

    public void OnPreviousGameWorld() => Show(currentWorldIndex - 1);
    public void OnNextGameWorld() => Show(currentWorldIndex + 1);

    void Show(int index)
    {
        // Of three worlds the valid indices are 0 to 2, so a step to 3 stays at 2 and a step to -1
        // stays at 0.
        currentWorldIndex = Math.Clamp(index, 0, availableWorlds.Count - 1);
        previousWorldButton.Interactable = currentWorldIndex > 0;
        nextWorldButton.Interactable = currentWorldIndex < availableWorlds.Count - 1;
        gameWorldLabel.SetValues(NameOf(SelectedGameWorld));
        ShowCountdown();
    }

    /// <summary>With its country, unless it is home to all.</summary>
    static string NameOf(GameWorld world)
    {
        string name = WorldSelectLocaHelper.GetShortWorldName(world.d, out string? country);
        return WorldSelectLocaHelper.WorldCountryTextID(country) == WorldSelectLocaHelper.UnknownCountry ? name : $"{country} {name}";
    }

    void ShowCountdown()
    {
        long left = SelectedGameWorld.SecondsToStart;
        // Button and countdown exclude each other: with 1 second left the countdown still stands,
        // with 0 the button does.
        playNowButton.Object.Active = left < 1;
        countdownText.Object.Active = left >= 1;
        if (left >= 1) countdownText.Text = TimeLocaHelper.LocalizeDuration(left, showMinuteZeros: true);
    }

    protected override void OnUpdate()
    {
        // The count is checked first because SelectedGameWorld cannot be read from an empty list.
        // Once the countdown is hidden there is nothing left to refresh.
        if (availableWorlds.Count == 0 || !countdownText.Object.Active || SelectedGameWorld.SecondsToStart == lastLeft) return;
        lastLeft = SelectedGameWorld.SecondsToStart;
        if (lastLeft >= 1) Countdown.Tick();
        ShowCountdown();
    }

    /// <summary>Logs the player's character on that world in, or begins one.</summary>
    public void OnPlayNowButton()
    {
        // It must find its world unchanged.
        if (GameEntry.IsUnderWay()) return;
        var world = SelectedGameWorld;
        var account = SsoManager.CurrentVQAccount;
        GameModel.Server.ClearOldGameWorldInfos();
        GameModel.Server.SetCurrentServerDomain(world.d);
        // A character of the signed-in account goes before one stored on this device. If neither
        // exists on this world, a new one is registered there.
        if (account.IsLoggedIn && account.Characters.GetCharacterOnWorld(world.i) is { } character)
            new VQAccountCharacterLoginAction(account.UserID, character.id).Execute();
        else if (PlayerPrefHandling.Local.GetPlayerOnGameWorld(world.d) is { } player)
            new LoginCommand(player.Name, player.Password, sso: player.SSO).Execute();
        else new RegisterNewPlayerCommand("playerSelect:onRegisterNewPlayerClicked").Execute();
    }
}
