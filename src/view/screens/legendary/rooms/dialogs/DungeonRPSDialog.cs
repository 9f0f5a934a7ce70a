/*
 * Lets the player pick a hand and passes it on as an interaction type. StartRockPaperScissors
 * stores the callback and clears the choice; each selection updates highlights and button, and
 * OnRPSContinue hides the dialog before it calls back.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The three hands to choose from, laid over the shell gamer's room.</summary>
public sealed class DungeonRPSDialog : Component
{
    const int NoHand = 0, Rock = 1;

    [Bound] DungeonRoomScreen roomScreen = null!;
    [Bound] List<SceneObject> selectionHighlights = [];
    [Bound] KestroButton continueButton = null!;

    Action<DungeonInteractionType>? play;
    int hand;

    public void StartRockPaperScissors(Action<DungeonInteractionType> onChosen)
    {
        play = onChosen;
        new PlayVoiceAction("shellgamer/greeting", "generic02", "shellgamer_rps", variantCount: 0).Execute();
        Object.Active = true;
        OnRockPaperScissorSelected(NoHand);
    }

    public void Hide() => Object.Active = false;

    /// <param name="number">Rock, paper, scissors, from 1.</param>
    public void OnRockPaperScissorSelected(int number)
    {
        hand = number;
        // The first highlight belongs to hand 1, so hand 0 matches none and switches them all off.
        for (int i = 0; i < selectionHighlights.Count; i++) selectionHighlights[i].Active = Rock + i == hand;
        continueButton.Interactable = hand != NoHand;
    }

    public void OnRPSContinue()
    {
        if (hand == NoHand) return;
        Hide();
        // The three RPSShow values must follow one another in the order of the hands: hand 3
        // becomes RPSShowRock + 2.
        play?.Invoke(DungeonInteractionType.RPSShowRock + (hand - Rock));
    }

    public void OnCancelRockPaperScissors()
    {
        Hide();
        roomScreen.ReturnToChoices();
    }
}
