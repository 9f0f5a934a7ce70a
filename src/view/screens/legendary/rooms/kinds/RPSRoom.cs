/*
 * Plays one round whose result is read from Dungeons once the request has been answered.
 * OnInteract opens the dialog and sends the chosen hand as the interaction itself. ShowResult then
 * works out the opponent's hand, fades from the waiting picture to the showing one, and shows buff
 * and life. A win goes on to the loot, and other results usually send Proceed.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>One round of rock, paper, scissors against the shell gamer. His hand follows from what the round has brought or cost.</summary>
public sealed class RPSRoom(DungeonRoomScreen screen) : ASideRoom(screen)
{
    /// <summary>By how many places the opponent's hand follows the player's; each hand beats the one before it.</summary>
    enum RPSResult { Draw, Loss, Win }

    const int Hands = 3;
    const float RevealSeconds = 0.2f;

    static readonly Vector4 waiting = new(0.3054999f, 0.2863333f, 0.5f, 0.693f), showing = new(0.2908332f, 0.2863333f, 0.534f, 0.716f);
    static readonly Vector4 hand = new(0.4566667f, 0.505f, 0.5533334f, 0.657f);

    protected override Vector4? Anchors => waiting;

    /// <summary>
    /// The loot step is checked first, so a win stays a win whatever the health difference says.
    /// Without it, a loss of life means a loss, and anything else a draw.
    /// </summary>
    RPSResult Result => Dungeons.CurrentStepType() == DungeonStep.LootItem ? RPSResult.Win : Dungeons.HealthDiff < 0 ? RPSResult.Loss : RPSResult.Draw;

    public override void SetBackground(DotRoomSprites roomSprites)
    {
        base.SetBackground(roomSprites);
        // Both are put in place now, so that the reveal only has to fade them in.
        RoomScenery.Place(Scenery.Overlay2, showing);
        RoomScenery.Place(Scenery.Overlay3, hand);
        Scenery.Overlay2.Sprite = SpecialSprites.Overlay2;
    }

    public override void OnInteract()
    {
        MakeWayForDialog();
        Screen.RpsDialog.StartRockPaperScissors(selection =>
        {
            BeginSuspense();
            Send(selection, () => Screen.Run(ShowResult(selection)));
        });
    }

    public override void OnLeft() => Screen.RpsDialog.Hide();

    protected override void LeaveRoom() => LeaveFromDialog();

    IEnumerable<Wait> ShowResult(DungeonInteractionType selection)
    {
        var result = Result;
        // The result shifts the player's hand, wrapping round after three. Hand 0 with a loss (1)
        // gives 1; hand 2 with a win (2) gives 4 % 3 = 1; a draw gives the same hand. This needs
        // the three interactions to be consecutive and the overlays to be in the same order.
        Scenery.Overlay3.Sprite = SpecialSprites.AdditionalOverlays[(selection - DungeonInteractionType.RPSShowRock + (int)result) % Hands];
        // A draw borrows the mood of a loss but has a line of its own.
        var (mood, line) = result switch
        {
            RPSResult.Win => ("win", "win04"),
            RPSResult.Loss => ("loss", "loss03"),
            _ => ("loss", "loss04"),
        };
        new PlayVoiceAction($"shellgamer/{mood}", line, variantCount: 0).Execute();
        yield return Await(DotAnimations.FadeTo(Scenery.Overlay, RevealSeconds, Scenery.Overlay2, Scenery.Overlay3));
        yield return Dungeons.LatestBuffType == DungeonBuffType.None ? Wait.Seconds(Beat) : Await(ShowLatestBuff());
        if (result != RPSResult.Win)
        {
            ShowLife();
            yield return Wait.Seconds(Beat);
        }
        EndScene();
        if (EndRoom(Dungeons.Status)) yield break;
        // A draw or loss with a step at hand sends Proceed unasked; every other case goes to Loot.
        if (result != RPSResult.Win && Dungeons.IsStep) Send(DungeonInteractionType.Proceed, LeaveRoom);
        else Loot();
    }
}
