/*
 * Plays the floor map from its Properties, which give a mode and a start and end room.
 * OnOpenScreen sets the cards to how they stood before the animation. OnAfterOpenedScreen then
 * writes the final numbers at once in Default mode, or runs a card sequence and the count of the
 * statistics side by side. The sequences call SetCards with EndRoom once their bar has moved,
 * which brings the cards up to date. The base class moves the row, and the overrides here add
 * sound, chains and the state of the enter button.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The floor map: a card for each floor. After a boss it opens the next floor, after a death it shows how far the attempt came.</summary>
public sealed class DotOverview : ACardsOverviewScreen<DotOverviewProperties, DotOverviewCard>
{
    const string ChainSound = "map/map_chain_fade_out";
    const float Volume = 0.8f, TurningVolume = 0.5f;
    const float StartDelay = 1, BossBarSeconds = 0.333f, SkullSeconds = 0.1f, GemSeconds = 0.275f, DoorSeconds = 0.75f, RestAfterDeath = 0.5f;
    const float SecondsPerRoom = 0.1f, ShortestCount = 0.5f, LongestCount = 1.5f;
    /// <summary>
    /// Matches no card index, so SetCards hides no gem.
    /// </summary>
    const int NoGem = -1;

    /// <summary>The birthday's last floor comes in two kinds. With this boss it has a name of its own, as if it were the fifth.</summary>
    const int OtherBirthdayBoss = -5147, OtherBirthdayFloor = 5;

    [Bound] DungeonMapStats stats = null!;
    [Bound] GemOfFateBar gemOfFateBar = null!;
    [Bound] DotOverviewUI ui = null!;

    /// <summary>
    /// Keeps the introduction from opening again on later visits to the map; a logout clears it.
    /// </summary>
    bool tutorialDialogOpened;

    public override ScreenType Type => ScreenType.DotOverview;
    public override NavigationSection NavigationSection => NavigationSection.LegendaryDungeonMap;

    /// <summary>
    /// Floors with boss ID 0 have no picture to load. IDs can be negative, so the sign is dropped:
    /// -5147 loads the sprite of 5147.
    /// </summary>
    public override ContentIdentifier[] PreloadList =>
    [
        DotGemOfFateSprites.GemOfFateIdentifier, ContentIdentifierHelper.GetIdentifier(typeof(DotOverviewAssets)), DotData.GetIdentifier(Dungeons.DungeonType),
        .. DungeonMapStats.Content,
        .. Dungeons.Floors.Where(floor => floor.BossFaceID != 0).Select(floor => MonsterSprites.GetIdentifier(Math.Abs(floor.BossFaceID), dot: true)),
    ];

    protected override float SnappingDuration => 0.1f;
    /// <summary>
    /// Limited by the card array as well, since the number of floors comes from the run.
    /// </summary>
    protected override int AmountOfActiveCards => Math.Min(Dungeons.Floors.Count, OverviewCards.Length);
    protected override KestroButton LeftArrow => ui.LeftArrow;
    protected override KestroButton RightArrow => ui.RightArrow;

    static DotOverviewAssets Assets => ContentManager.GetContent<DotOverviewAssets>() ?? new();

    Dungeons Dungeons => GameModel.Dungeons;
    /// <summary>
    /// Three rooms would take 0.3 seconds and are raised to 0.5, ten take 1, and forty would take 4
    /// but are cut to 1.5.
    /// </summary>
    float FxDuration => Math.Clamp((Properties.EndRoom - Properties.StartRoom) * SecondsPerRoom, ShortestCount, LongestCount);

    // ---- opening and closing

    public override void RegisterEvents() => Follow(Dungeons, DotTools.LeaveIfOver);

    public override void OnOpenScreen()
    {
        // Sequences of an earlier visit must end first, or they would go on changing the cards
        // that are set up below.
        StopRoutines();
        IsAnimatingCards = false;
        bool isVictory = Properties.Mode == DotOverviewMode.BossVictory;
        // The new gem stays hidden in the bar and on its card until PlayBossVictory presents it.
        int hiddenGem = isVictory ? Properties.GemOfFateIndex : NoGem;
        stats.Init(Properties.EndRoom);
        gemOfFateBar.SetAssets(Assets);
        gemOfFateBar.SetStones(Dungeons, hiddenGem);
        ui.Show(Dungeons);
        SetUpCards();
        // An animated mode starts from the old room, so that the sequence has a way to go.
        SetCards(Properties.Mode == DotOverviewMode.Default ? Properties.EndRoom : Properties.StartRoom, hiddenGem);
        // After a victory the run already counts the next floor as current, so one is taken off:
        // with CurrentFloor 2, card 1 is shown first and the sequence moves on to card 2.
        ShowCard(Math.Max(0, Dungeons.CurrentFloor - (isVictory ? 1 : 0)), immediate: true, MoveSeconds);
        // The introduction is for a player without a complete run who still stands in room 0.
        if (Dungeons.CompleteRuns > 0 || Dungeons.Room != 0 || tutorialDialogOpened) return;
        tutorialDialogOpened = true;
        new OpenInfoCommand(InfoType.Dot, PopupType.Automatic, AccordionState.FirstOpen, GameModel.Players.Own).Execute();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (Properties.Mode == DotOverviewMode.Default)
        {
            stats.SetStatsInstant(Dungeons, Properties.EndRoom);
            return;
        }
        // The card sequence and the two routines below run at the same time. The card sequence and
        // the count both wait StartDelay first, so the bar and the numbers set off together.
        Run(Properties.Mode == DotOverviewMode.BossVictory ? PlayBossVictory(Properties.GemOfFateIndex) : PlayDeath());
        Run(stats.SetStatsAnimated(Dungeons, FxDuration, StartDelay, Properties.StartRoom, Properties.EndRoom, startFromZero: false));
        // Waits as long as the delay and the count take together, so the numbers jump when the
        // counting is over.
        Run(stats.CountEndFx(FxDuration + StartDelay));
    }

    /// <summary>The next count begins with what this one has shown.</summary>
    public override void OnCloseScreen()
    {
        StopRoutines();
        // Default mode has counted nothing, so the previous numbers are left as they are.
        if (Properties is null or { Mode: DotOverviewMode.Default }) return;
        Dungeons.ResetDungeonPrevStats();
        Dungeons.CachePrevStats();
    }

    public override void OnPlayerLogout() => tutorialDialogOpened = false;

    // ---- the cards

    void SetUpCards()
    {
        CreateCards(Dungeons.Floors.Count);
        ArrangeCards();
        // Zip pairs floors and cards by position and stops at the shorter of the two.
        foreach (var (floor, card) in Dungeons.Floors.Zip(OverviewCards))
        {
            // Compares the ID with its sign, which is dropped when the boss is set below.
            bool isOtherFloor = Dungeons.DungeonType == IADungeonType.Birthday && floor.BossFaceID == OtherBirthdayBoss;
            card.CardClickedAction = OnCardClicked;
            card.ResetScales();
            card.SetAssets(Assets, Dungeons.IsUltimate);
            // The text key ends in the floor's number counted from 1, so card 3 gets 4, but 5 if
            // it holds the other birthday boss.
            card.SetAreaNameID(DotLocaHelper.GetFloorBaseName(Dungeons.DungeonType) + (isOtherFloor ? OtherBirthdayFloor : card.CardIndex + 1));
            card.SetRoomRange(floor);
            card.SetBoss(Math.Abs(floor.BossFaceID));
            card.SetInfoIcons(floor.Extra, Assets);
        }
    }

    /// <summary>Shows the floors as they are for a hero in that room.</summary>
    void SetCards(int room, int hiddenGem = NoGem)
    {
        foreach (var (floor, card) in Dungeons.Floors.Zip(OverviewCards))
        {
            // ElementAtOrDefault avoids an index error where the gem list is shorter than the row
            // of cards.
            card.SetGemOfFate(card.CardIndex == hiddenGem ? DungeonGemOfFate.None : Dungeons.GemsOfFate.ElementAtOrDefault(card.CardIndex).Type);
            card.SetCurrentRoom(floor, room);
        }
    }

    /// <summary>
    /// Steps inside Wait.For hold up the sequence until they are done; those with a bare Run play
    /// beside the next step.
    /// </summary>
    IEnumerable<Wait> PlayBossVictory(int floor)
    {
        if (!IsActiveCard(floor)) yield break;
        var won = OverviewCards[floor];
        // After the last floor the index would run past the row, so it stays on the last card.
        var next = OverviewCards[Math.Min(floor + 1, LastIndex)];
        yield return Wait.Seconds(StartDelay);
        // The rooms have filled the bar only up to K; the beaten boss adds the rest up to 1.
        yield return Wait.For(Run(won.AnimateBar(BossBarSeconds, DotOverviewCard.K, 1)));
        yield return Wait.For(Run(won.AnimateSkull(SkullSeconds)));
        DotSounds.Play("misc/gemoffate_receive", Volume);
        // The stone in the bar, the mark and the stone on the card share one duration, so waiting
        // for the last of them covers the three.
        Run(gemOfFateBar.PresentStone(floor, Dungeons, GemSeconds));
        Run(won.AnimateMark(GemSeconds));
        yield return Wait.For(Run(won.PresentStone(Dungeons, GemSeconds)));
        yield return Wait.Seconds(MoveSeconds);
        DotSounds.Play(ChainSound, Volume);
        yield return Wait.For(StartMove(next.CardIndex, MoveSeconds));
        // Has to come before the door: it sets the next card to its state in EndRoom, and
        // AnimateDoor then shuts the door again in order to open it.
        SetCards(Properties.EndRoom);
        yield return Wait.For(Run(next.AnimateDoor(DoorSeconds)));
        Run(next.AnimateIcons());
    }

    IEnumerable<Wait> PlayDeath()
    {
        // Without a current floor there is no bar to move.
        if (Dungeons.CurrentFloorData is not { } floor) yield break;
        float start = DotOverviewCard.CalculateFill(floor, Properties.StartRoom);
        float end = DotOverviewCard.CalculateFill(floor, Properties.EndRoom);
        var card = OverviewCards[Dungeons.CurrentFloor];
        yield return Wait.Seconds(StartDelay);
        // Uses the same duration as the count of the statistics, so bar and numbers arrive
        // together.
        yield return Wait.For(Run(card.AnimateBar(FxDuration, start, end)));
        yield return Wait.Seconds(RestAfterDeath);
        SetCards(Properties.EndRoom);
    }

    // ---- the row

    public override void ShowCard(int index, bool immediate, float duration)
    {
        base.ShowCard(index, immediate, duration);
        // The first placing on opening is immediate and therefore silent. PlayBossVictory calls
        // StartMove directly and plays the sound itself, louder.
        if (!immediate) DotSounds.Play(ChainSound, TurningVolume);
    }

    protected override void UpdateCardAlpha(int cardIndex, int selectedCardIndex)
    {
        base.UpdateCardAlpha(cardIndex, selectedCardIndex);
        // A chain shows on the side that faces the selected card: with card 1 selected, card 2 has
        // its left chain and card 0 its right one.
        OverviewCards[cardIndex].HasLeftChain = selectedCardIndex < cardIndex;
        OverviewCards[cardIndex].HasRightChain = selectedCardIndex > cardIndex;
    }

    protected override void UpdateButtons()
    {
        base.UpdateButtons();
        // Setting Enter also switches the phantom button, and EnterPressed reads it to choose
        // between entering and moving back.
        ui.Enter = CurrentCardIndex == Dungeons.CurrentFloor;
    }

    void OnCardClicked(int index)
    {
        if (!CardsClickable) return;
        // Turned off before the move starts, so further clicks are dropped until it is turned on
        // again.
        CardsClickable = false;
        ShowCard(index, immediate: false, MoveSeconds);
    }

    // ---- the buttons

    public override void EnterPressed()
    {
        if (ui.Enter) OnEnterButtonClicked();
        else OnPhantomButtonClicked();
    }

    public void OnEnterButtonClicked()
    {
        // A dead hero is first sent to the screen for continuing; otherwise the dungeon is entered
        // directly.
        if (Dungeons.Status == DungeonStatus.Dead) DotTools.OpenScreen(ScreenType.DungeonContinue);
        else new EnterDungeonAction(isRespawn: false, openedFromInteraction: false).Execute();
    }

    public void OnPhantomButtonClicked()
    {
        // A press during a running move is ignored, so that two moves don't compete for the row.
        if (!IsAnimatingCards) ShowCard(Dungeons.CurrentFloor, immediate: false, MoveSeconds);
    }
}
