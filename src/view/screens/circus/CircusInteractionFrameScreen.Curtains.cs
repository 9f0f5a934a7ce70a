/*
 * Changes the ring between artists and boss under cover of the curtains. SwitchState sets
 * currentState at once, but with animations the new content is drawn by EndSwitch only when the
 * curtains have closed. Until OpenCurtains runs, isSwitchBlocked holds back further switches,
 * fights and redraws by UpdateData. Without animations EndSwitch follows directly.
 */
using static KestroGames.Varnquist.View.Components.GuildTournamentElevatorDoors;

namespace KestroGames.Varnquist.View.Screens;

// The curtains, and the rope that changes between the artists and their director.
partial class CircusInteractionFrameScreen
{
    const float RopePull = 60;
    const double RopeSeconds = 0.4;

    [Bound] GuildTournamentElevatorDoors circusCurtains = null!;
    [Bound] KestroButton ropeButton = null!;
    [Bound] Image ropeIcon = null!;

    bool isSwitchBlocked;

    public override void HandleKeyInput()
    {
        if (InputHandler.ListenToKeys(this) && Input.WentDown(Key.Down)) OnRopeClicked();
    }

    public void OnRopeClicked() => SwitchState(IsBoss ? CircusScreenState.Trash : CircusScreenState.Boss);

    public void SwitchState(CircusScreenState newState)
    {
        if (!Circus.IsActive || isSwitchBlocked || IsFighting || newState == currentState || circusCurtains.HasJustBegunToOpen) return;
        currentState = newState;
        UpdateNavigation();
        if (!IsAnimated)
        {
            EndSwitch();
            return;
        }
        isSwitchBlocked = true;
        ropeButton.Interactable = false;
        var rope = ropeButton.Rect;
        // The second loop brings the rope back to where it hung.
        rope.MoveAnchoredTo(rope.AnchoredPosition - new Vector2(0, RopePull), RopeSeconds).SetEase(Ease.InOutQuad).SetLoops(2, Loop.Yoyo).SetTarget(this);
        // Stops the curtains where they are; the closing then starts from that position, as
        // setToStartPos is false, and a half-open curtain doesn't jump.
        circusCurtains.StopElevatorAnimation(setToTargetState: false);
        circusCurtains.StartElevatorDoors(0, TargetState.Closed, setToStartPos: false, playSound: false, isCircus: true, EndSwitch);
    }

    void EndSwitch()
    {
        SetupUI();
        ShowMonster();
        OpenCurtains();
    }

    /// <summary>Without animations they still wait behind a dialog.</summary>
    void OpenCurtains()
    {
        isSwitchBlocked = false;
        ropeButton.Interactable = true;
        circusCurtains.StopElevatorAnimation(setToTargetState: false);
        if (!IsAnimated && screenManager.CurrentDialog == null) circusCurtains.SetElevatorDoors(TargetState.Open);
        else circusCurtains.StartElevatorDoors(0, TargetState.Open, setToStartPos: true, playSound: true, isCircus: true);
    }

    /// <summary>
    /// Stops a running movement first, so that it can't carry the curtains on after they are set to
    /// closed.
    /// </summary>
    void CloseForGood()
    {
        circusCurtains.StopElevatorAnimation(setToTargetState: true);
        circusCurtains.SetElevatorDoors(TargetState.Closed);
    }

    /// <summary>
    /// Completing instead of killing puts a half-pulled rope back in its place. The next pull
    /// starts from the current position, so a rope left low would hang lower each time.
    /// </summary>
    protected override void OnDisabled() => Tween.CompleteAll(this);
}
