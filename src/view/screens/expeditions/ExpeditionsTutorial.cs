using static KestroGames.Varnquist.View.Panels.FtaContinueActions;
using static KestroGames.Varnquist.View.Panels.FtaMood;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>What Brannock says and shows on the first expedition. Each screen opens its own run of steps, which ends by closing the panel.</summary>
public static class ExpeditionsTutorial
{
    const string Left = "leftEncounter", Middle = "middleEncounter", Right = "rightEncounter";

    /// <summary>The arrow's turn for what lies at the lower edge, for what lies at the right one, and for a low button.</summary>
    const float FromAbove = 160, FromLeft = -50, FromRight = 70;

    /// <summary>Upright the words stand at the foot; here they clear the belt and the buttons.</summary>
    static readonly Vector2 high = new(0, 1560);

    /// <summary>Upright, between the monster and the button.</summary>
    static readonly Vector2 aboveButton = new(0, 400);

    /// <summary>Away from the victor's face.</summary>
    static readonly Vector2 farCorner = new(1930, 0);

    /// <summary>Between the milestones and the encounters. In landscape the menu pushes the middle aside.</summary>
    static readonly Vector2 hint = new(145, 290), uprightHint = new(0, 290);

    /// <summary>Between the victor's crest and his prizes.</summary>
    static readonly Vector2 hintBelowCrest = new(145, -245);

    /// <summary>Between the story and the gifts.</summary>
    static readonly Vector2 hintAboveGifts = new(185, -75), uprightHintAboveGifts = new(0, -228);

    /// <summary>Between the help's motto and its list.</summary>
    static readonly Vector2 hintInHelp = new(310, 190);

    public static FtaConfig Config { get; } = new(FtaType.Expeditions,
    [
        Say("hello", BrannockHappy),
        Say("way") with { HighlightedTag = "trail" },
        Raised(Press("mission", "mission", Continue, FromAbove, new(20, 110))),
        Raised(Say("mission_panel", Brannock2) with { HighlightedTag = "logInfo" }),
        Raised(Press("close_panel", "closeLogInfo", Continue, -FromAbove, new(-10, 40)) with { HighlightedTag = "logInfo" }),
        Choose("first_paper", Middle),

        Say("heroism", BrannockHappy) with { HighlightedTag = "score" },
        Raised(Press("log", "newestEntry", Continue, FromAbove, new(20, 90))),
        Raised(Press("log_panel", "closeLogInfo", Continue, -FromAbove, new(-10, 40)) with { HighlightedTag = "logInfo" }),
        Choose("key", Left),

        Say("stories", Brannock2),
        Raised(Press("magnifier", "magnifier", HideContinueOnCloseDialog, -FromAbove, new(-20, 70))),
        Say("planning", BrannockHappy),
        Choose("second_paper", Right, FromLeft),

        Choose("chest", Middle),
        Confirm("chest_open", ScreenType.ExpeditionsChestDialog),

        Raised(Say("one_more", Brannock2) with { HighlightedTag = "mission" }),
        Choose("third_paper", Left),
        Confirm("mission_done", ScreenType.ExpeditionsQuestResultDialog),
        Press("monster", "monster", Close, FtaPositions.UsualRotation, new(170, -120)) with
        {
            Mood = Brannock2, HighlightedTag = "fight", MayPressHighlight = true, PortraitOverrideOffsets = new() { BrannockOffset = aboveButton },
        },
        Raised(Say("fight_won", BrannockHappy) with
        {
            ContinueAction = Close, HideSpeakerInPortrait = true, Positions = new() { BrannockOffset = farCorner, ContinueHintOffset = hintBelowCrest },
        }),

        Raised(AboveGifts(Say("halftime"))),
        Raised(AboveGifts(Say("halftime_choice", Brannock2)) with { ContinueAction = Close }),

        Raised(Say("rest")),
        Raised(Say("rest_skip", Brannock2)),
        Raised(Say("rest_meanwhile", BrannockHappy) with { ContinueAction = Close }),

        Press("info", "info", HideContinueOnCloseDialog, FromLeft, new(-40, -36)),
        Say("farewell", BrannockHappy) with { Dialog = ScreenType.Info, ContinueAction = Close, Positions = new() { ContinueHintOffset = hintInHelp } },
    ]);

    /// <summary>Where the run of a screen begins; null where Brannock has nothing to say.</summary>
    public static int? FirstStep(ScreenType screen, int crossroad) => (screen, crossroad) switch
    {
        (ScreenType.ExpeditionsCrossroad, 1) => 0,
        (ScreenType.ExpeditionsCrossroad, 2) => 6,
        (ScreenType.ExpeditionsCrossroad, 3) => 10,
        (ScreenType.ExpeditionsCrossroad, 4) => 14,
        (ScreenType.ExpeditionsChestDialog, 4) => 15,
        (ScreenType.ExpeditionsCrossroad, 5) => 16,
        (ScreenType.ExpeditionsQuestResultDialog, _) => 18,
        (ScreenType.ExpeditionsMonster, 5) => 19,
        (ScreenType.Fight, 5) => 20,
        (ScreenType.ExpeditionsRewardSelect, _) => 21,
        (ScreenType.ExpeditionsWait, 5) => 23,
        (ScreenType.ExpeditionsCrossroad, 6) => 26,
        _ => null,
    };

    static FtaStep Say(string words, FtaMood mood = Brannock1) => new()
    {
        TextID = $"fta_expeditions_{words}",
        Mood = mood,
        Positions = new() { ContinueHintOffset = hint },
        PortraitOverrideOffsets = new() { ContinueHintOffset = uprightHint },
    };

    static FtaStep Press(string words, string tag, FtaContinueActions then, float arrowRotation, Vector2 arrowOffset) => Say(words) with
    {
        Clickable = tag,
        ContinueAction = then,
        Positions = new() { ArrowRotation = arrowRotation, ArrowOffset = arrowOffset },
        PortraitOverrideOffsets = new() { ArrowRotation = arrowRotation },
    };

    static FtaStep Choose(string words, string encounter, float arrowRotation = FtaPositions.UsualRotation) =>
        Press(words, encounter, Close, arrowRotation, new(Math.Sign(arrowRotation) * 130, 0));

    static FtaStep Confirm(string words, ScreenType dialog) =>
        Press(words, "dialogOk", Close, FromRight, new(220, -10)) with { Dialog = dialog, Mood = BrannockHappy };

    static FtaStep AboveGifts(FtaStep step) => step with
    {
        HighlightedTag = "gifts",
        Positions = new() { ContinueHintOffset = hintAboveGifts },
        PortraitOverrideOffsets = new() { ContinueHintOffset = uprightHintAboveGifts },
    };

    static FtaStep Raised(FtaStep step) =>
        step with { PortraitOverrideOffsets = step.PortraitOverrideOffsets with { BrannockOffset = high } };
}
