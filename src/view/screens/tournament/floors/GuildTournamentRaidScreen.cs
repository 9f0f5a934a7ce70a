/*
 * Lets the player page through the raid areas, sign up for one and watch yesterday's fight there.
 * currentArea is the state that all drawing starts from: arrows and swipes change it through
 * TurnTo, and UpdateData then draws the area anew. A drag only moves the pictures and fades the
 * rest, and OnDragEnd puts everything back in place. Signing up and viewing go to the server;
 * openAtArea remembers the watched area for the next opening.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The guild's raids, one area at a time: who goes tonight, what it brings, and how it went yesterday.</summary>
public sealed class GuildTournamentRaidScreen : ALiftFloorScreen
{
    static readonly Color lockedTint = new(0.5f, 0.5f, 0.5f), shadowTint = new(0.1f, 0.05f, 0.14f);

    /// <summary>The player has dragged once since the program started.</summary>
    static bool swipeHintShown;

    [Bound] SwipeComponent swiper = null!;
    [Bound] RectTransform backgroundContainer = null!;
    [Bound] Image background = null!;
    [Bound] Image backgroundGhost = null!;
    [Bound] List<Image> monsters = [];
    [Bound] SceneObject overlay = null!;
    [Bound] CanvasGroup group = null!;
    [Bound] KestroText areaHeader = null!;
    [Bound] ToolTip headerToolTip = null!;
    [Bound] KestroText areaYesterdayHeader = null!;
    [Bound] ToolTip yesterdayHeaderToolTip = null!;
    [Bound] KestroButton showFightButton = null!;
    /// <summary>All that is about tonight's raid, and goes with the tournament's end.</summary>
    [Bound] SceneObject tonight = null!;
    [Bound] Image currentAreaImage = null!;
    [Bound] SceneObject areaLock = null!;
    [Bound] LocaText areaLockedText = null!;
    [Bound] KestroText tokenReward = null!;
    [Bound] KestroText goldReward = null!;
    [Bound] KestroButton signUpButton = null!;
    [Bound] SceneObject signedUpLabel = null!;

    /// <summary>From 1.</summary>
    int currentArea;

    /// <summary>Whose raid is being watched; 0 for none.</summary>
    int openAtArea;

    /// <summary>
    /// Set by ShowSignUp and sent by OnFightButtonClicked, so it always matches the price on the
    /// button.
    /// </summary>
    GuildTournamentCurrency usedCurrency;

    public override ScreenType Type => ScreenType.GuildTournamentGuildFight;

    static List<Sprite> LocationIcons => ContentManager.GetContent<SpriteArray>(ContentIdentifierHelper.GetGTLocationIconsSprites())!.Sprites;
    /// <summary>
    /// Counted from 1 like currentArea; 0 means that the player has not signed up.
    /// </summary>
    int SignedUpArea => (int)Tournament.CurrentSignedUpArea;

    /// <summary>Null until the server has told of the raids.</summary>
    GuildTournamentGuildFight? Raid => currentArea <= Tournament.GuildRaids.Count ? Tournament.GuildRaids[currentArea - 1] : null;

    public override void OnOpenScreen()
    {
        // A watched raid comes first, then the area signed up for, then area 1: with both at 0,
        // Math.Max(1, 0) gives 1. The next line uses openAtArea up, so it counts for one opening
        // only.
        currentArea = openAtArea > 0 ? openAtArea : Math.Max(1, SignedUpArea);
        openAtArea = 0;
        // The swipe hint is for upright players who have neither dragged yet, nor signed up, nor
        // any result from yesterday.
        overlay.Active = ScreenManager.IsPortrait && !swipeHintShown && SignedUpArea == 0 && Tournament.DailyRewardYesterday is { StartLevel: 0, EndLevel: 0 };
        swiper.DragStartAction = OnDragStart;
        swiper.ValueChangedAction = UpdateToTarget;
        swiper.SmoothResetFinishedAction = OnDragEnd;
        swiper.LeftAction = OnLeftButtonClicked;
        swiper.RightAction = OnRightButtonClicked;
        swiper.IsActive = true;
        // Also does the first drawing, since OnDragEnd calls UpdateData.
        OnDragEnd();
    }

    /// <summary>
    /// Otherwise the next player to log in could land on the area that the last one watched.
    /// </summary>
    public override void OnPlayerLogout() => openAtArea = 0;

    static void Forget() => swipeHintShown = false;

    // ---- the area

    protected override void UpdateData()
    {
        // GetAreaIndex counts from 0 and currentArea from 1, so an area opens once the guild has
        // passed through it: area 3 is locked at index 2 and free at index 3. The area signed up
        // for is never locked, nor is any after the tournament's end.
        bool isLocked = Tournament.IsActive && currentArea != SignedUpArea && GuildTournamentTools.GetAreaIndex(Tournament.Level) < currentArea;
        background.Sprite = LiftHelper.Locations[currentArea - 1];
        background.Color = isLocked ? lockedTint : Color.White;
        areaHeader.Text = GetAreaName(currentArea) + (Tournament.IsActive ? $" ({Members(Tournament.ParticipantsPerAreaToday)})" : "");
        LiftHelper.SetMemberToolTip(headerToolTip, Tournament.IsActive ? Tournament.GuildRaidsParticipantsToday : [], currentArea);
        ShowMonsters(isLocked);
        ShowYesterday();
        tonight.Active = Tournament.IsActive;
        // The hint and the lock are never shown together; the lock waits for the first update
        // after the hint has gone.
        areaLock.Active = isLocked && !overlay.Active;
        areaLockedText.SetValues((GuildTournamentTools.LevelsPerArea * currentArea).ToNumberString().MakeYellow());
        tokenReward.Text = RewardInfo(Raid?.Helltokens, "guild");
        goldReward.Text = RewardInfo(Raid?.Gold, "group");
        ShowSignUp(isLocked);
        activeSnack.Show(Tournament.ActiveSnack);
    }

    /// <summary>Of a locked area only their shadows are seen.</summary>
    void ShowMonsters(bool isLocked)
    {
        foreach (var (image, monster) in monsters.Zip(HotelCast.RaidedIn(currentArea)))
        {
            MonsterSprites.Load(image, monster);
            image.Color = isLocked ? shadowTint : Color.White;
        }
    }

    void ShowYesterday()
    {
        // As long as there is no raid data, the area counts as one without a result, which hides
        // the replay button.
        var result = Raid?.Result ?? GuildTournamentRaidResult.NotProcessedNotSignedUps;
        yesterdayHeaderToolTip.Object.Active = showFightButton.Object.Active = result != GuildTournamentRaidResult.NotProcessedNotSignedUps;
        areaYesterdayHeader.Text = $"{LocaProvider.Localize("yesterday").WithColon()} {Members(Tournament.ParticipantsPerAreaYesterday)} "
            + LocaProvider.Localize(result == GuildTournamentRaidResult.Won ? "result_won" : "result_lost");
        LiftHelper.SetMemberToolTip(yesterdayHeaderToolTip, Tournament.GuildRaidsParticipantsYesterday, currentArea);
    }

    void ShowSignUp(bool isLocked)
    {
        signedUpLabel.Active = currentArea == SignedUpArea;
        signUpButton.Object.Active = currentArea != SignedUpArea;
        currentAreaImage.Object.Active = SignedUpArea > 0;
        // Only the first sign-up has a price; a change of area is sent as Free.
        if (SignedUpArea == 0) usedCurrency = LiftHelper.ShowFightPrice(signUpButton, GuildTournament.TicketsNeededForGuildFight);
        else
        {
            usedCurrency = GuildTournamentCurrency.Free;
            // The last line of this method can only take interactability away. Without this reset,
            // a button disabled on a locked area would stay disabled on the next one.
            signUpButton.Interactable = true;
            signUpButton.Text!.TextID = "change";
            signUpButton.ShowCost(costsMushrooms: false);
            currentAreaImage.Sprite = LocationIcons.ElementAtOrDefault(SignedUpArea - 1);
            // Read when the tooltip asks for it, so it names the area signed up for at that
            // moment.
            currentAreaImage.Get<ToolTip>()!.GetValues = () => [GetAreaName(SignedUpArea)];
        }
        signUpButton.Interactable &= !isLocked;
    }

    static string GetAreaName(int area) => $"{area}. {LocaProvider.Localize(GuildTournamentTools.GetAreaNameKey(area))}";

    static string RewardInfo(Reward? reward, string textID) =>
        reward is { Amount: > 0 } prize ? $"{LocaProvider.Localize(textID).WithColon()} {RewardHelper.GetLocalizedAmountText(prize)}" : "";

    /// <summary>
    /// An area missing from the dictionary counts as 0 members.
    /// </summary>
    string Members(Dictionary<long, long> perArea) => ResourceLocaHelper.LocalizeGuildMembers(perArea.GetValueOrDefault(currentArea));

    public void OnFightButtonClicked() => Send(signUpButton, new GuildTournamentRaidSignUpCommand(currentArea, usedCurrency, UpdateData));

    /// <summary>An answer that comes after the player has left opens nothing.</summary>
    public void OnViewFightButtonClicked()
    {
        // Kept apart from currentArea, because the player may page on before the answer arrives.
        int area = currentArea;
        Send(showFightButton, new GuildTournamentViewRaidCommand(area, followCommand: null), response =>
        {
            if (response is not { Success: true }) return;
            // Makes the next opening of this screen return to the watched area instead of the one
            // signed up for.
            openAtArea = area;
            new OpenFightScreenCommand(FightType.GuildTournamentRaid, isReplay: true, level: 0, DungeonType.None, isShadow: false) { UserTriggered = true }
                .Execute();
        });
    }

    // ---- paging

    public void OnLeftButtonClicked() => TurnTo(Neighbour(-1));

    public void OnRightButtonClicked() => TurnTo(Neighbour(1));

    int Neighbour(int side)
    {
        int count = LiftHelper.Locations.Count;
        // Works from 0 and wraps at both ends. With 5 areas, a step right from 5 gives (4 + 1 + 5)
        // % 5 + 1 = 1, and a step left from 1 gives (0 - 1 + 5) % 5 + 1 = 5. Adding count keeps
        // the remainder from turning negative.
        return (currentArea - 1 + side + count) % count + 1;
    }

    void TurnTo(int area)
    {
        // The area and the overlay must both be set before OnDragEnd, whose UpdateData reads them.
        currentArea = area;
        overlay.Active = false;
        OnDragEnd();
    }

    void OnDragStart(float value)
    {
        swipeHintShown = true;
        overlay.Active = false;
        // Blocks the controls during a drag; OnDragEnd gives them back.
        group.Interactable = false;
    }

    /// <summary>The neighbour's picture slides in. Behind the last area comes its own, which is also the first one's.</summary>
    void UpdateToTarget(float value)
    {
        // A positive value pulls in the right neighbour. At a width of 800 and a value of 0.25 the
        // ghost is set to 800 and the container to -200.
        int side = value > 0 ? 1 : -1;
        float width = backgroundContainer.Size.X;
        backgroundGhost.Sprite = LiftHelper.Locations[Neighbour(side) - 1];
        backgroundGhost.Rect.AnchoredPosition = new(side * width, 0);
        backgroundContainer.AnchoredPosition = new(-value * width, 0);
        // Fades quickly: 0.4 at a value of 0.1, and nothing from 0.5 on. At 0 the alpha is left
        // alone, and OnDragEnd restores it to 1.
        if (value != 0) group.Alpha = MathF.Max(0, 0.5f - MathF.Abs(value));
    }

    void OnDragEnd()
    {
        // The container jumps back in the same call in which UpdateData sets the background, so
        // after a turn the new area stands where the ghost had slid to.
        backgroundContainer.AnchoredPosition = Vector2.Zero;
        group.Alpha = 1;
        group.Interactable = true;
        UpdateData();
    }
}
