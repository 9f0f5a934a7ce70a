/*
 * Moves the lift between its floors: a button, a key or the upright menu picks a state, the doors
 * close, the content changes behind them, and they open again. OnStateButton begins a ride and
 * EndRide finishes it, with isSwitchBlocked raised in between to hold off further choices. With
 * the door animation turned off, the content changes at once. The flag also drives the lamp and
 * the chains in ShowRide.
 */
using static KestroGames.Varnquist.View.Components.GuildTournamentElevatorDoors;

namespace KestroGames.Varnquist.View.Screens;

// The doors, and the console that sends the lift from floor to floor.
partial class GuildTournamentInteractionFrameScreen
{
    /// <summary>
    /// From rest to full swing the lamp has 8 degrees to go, which takes 0.8 seconds at 10 degrees
    /// a second.
    /// </summary>
    const float LampAtRest = 4, LampOnRide = 12, LampDegreesPerSecond = 10, ChainSpeed = 520;

    /// <summary>A ring, in the order of the console's buttons.</summary>
    static readonly GuildTournamentScreenState[] floors =
        [GuildTournamentScreenState.Shop, GuildTournamentScreenState.Monster, GuildTournamentScreenState.Guild];

    [Bound] GuildTournamentElevatorDoors elevatorDoors = null!;
    [Bound] Image screenSwitch = null!;
    [Bound] List<KestroButton> floorButtons = [];
    [Bound] Sway lamp = null!;
    [Bound] List<LiftChain> chains = [];

    /// <summary>While the doors close for a ride.</summary>
    bool isSwitchBlocked;

    static GTMonsterScreenBackground ElevatorSprites => ContentManager.GetContent<GTMonsterScreenBackground>(GTMonsterScreenBackground.GetContentIdentifier())!;
    bool CanShowDoorAnimation => GameModel.Settings.EventAnimations;
    /// <summary>
    /// The doors stand open only for a floor, or after the end while a final reward is still
    /// unclaimed. All other sights are shown on closed doors.
    /// </summary>
    bool KeepsDoorsClosed => sight != Sight.Floor && !(sight == Sight.End && Tournament is { HasFinalReward: true, IsFinalRewardClaimed: false });

    public void OnShopClicked() => OnStateButton(GuildTournamentScreenState.Shop);
    public void OnMonsterClicked() => OnStateButton(GuildTournamentScreenState.Monster);
    public void OnGuildFightClicked() => OnStateButton(GuildTournamentScreenState.Guild);

    /// <summary>From the upright menu.</summary>
    public void OnButtomButton(GuildTournamentScreenState state)
    {
        if (state == GuildTournamentScreenState.Ranking) LiftHelper.Open(ScreenType.GuildTournamentRanking, Properties);
        else OnStateButton(state);
    }

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this)) return;
        // Null if there is no raid floor, and then left and right do nothing.
        var raids = GetSubScreen<GuildTournamentRaidScreen>(ScreenType.GuildTournamentGuildFight);
        if (Input.WentDown(Key.Up)) Step(-1);
        else if (Input.WentDown(Key.Down)) Step(1);
        else if (Input.WentDown(Key.Left)) raids?.OnLeftButtonClicked();
        else if (Input.WentDown(Key.Right)) raids?.OnRightButtonClicked();
    }

    void Step(int by)
    {
        // A state outside the ring gives -1 and is ignored. From Shop, a step up gives (0 - 1 + 3)
        // % 3 = 2, which is Guild.
        if (Array.IndexOf(floors, currentState) is >= 0 and var present) OnStateButton(floors[(present + by + floors.Length) % floors.Length]);
    }

    void OnStateButton(GuildTournamentScreenState state)
    {
        if (isSwitchBlocked || IsFighting || state == currentState || elevatorDoors.HasJustBegunToOpen) return;
        // Changes as the ride begins, so the buttons and the navigation already show the target
        // while the old floor is still behind the closing doors.
        currentState = state;
        MarkFloorButton();
        UpdateNavigation();
        if (!CanShowDoorAnimation)
        {
            UpdateState();
            return;
        }
        isSwitchBlocked = true;
        bottomInfoBox.Show(GuildTournamentScreenState.None);
        // Halts the doors where they are, so the closing starts from there and not with a jump.
        elevatorDoors.StopElevatorAnimation(setToTargetState: false);
        elevatorDoors.StartElevatorDoors(0, TargetState.Closed, setToStartPos: false, playSound: false, isCircus: false, EndRide);
    }

    void EndRide()
    {
        // Must run while isSwitchBlocked is still true. Otherwise UpdateState would place the
        // doors open at once, and OpenDoors would have nothing left to play.
        UpdateState();
        isSwitchBlocked = false;
        if (!KeepsDoorsClosed) OpenDoors(fromShut: false);
    }

    /// <param name="fromShut">They first jump shut, and the bell is silent.</param>
    void OpenDoors(bool fromShut)
    {
        elevatorDoors.StopElevatorAnimation(setToTargetState: false);
        if (fromShut) elevatorDoors.SetElevatorDoors(TargetState.Closed);
        elevatorDoors.StartElevatorDoors(0, TargetState.Open, setToStartPos: false, playSound: !fromShut, isCircus: false);
    }

    void PlaceDoors()
    {
        // A running animation would go on moving the doors after they are placed, so it is stopped
        // first.
        elevatorDoors.StopElevatorAnimation(setToTargetState: false);
        elevatorDoors.SetElevatorDoors(KeepsDoorsClosed ? TargetState.Closed : TargetState.Open);
    }

    void SetupElevator()
    {
        var sprites = ElevatorSprites;
        elevatorDoors.DoorLeft.Sprite = sprites.ElevatorDoorLeft;
        elevatorDoors.DoorRight.Sprite = sprites.ElevatorDoorRight;
        screenSwitch.Sprite = sprites.ElevatorConsole;
        MarkFloorButton();
    }

    void MarkFloorButton()
    {
        // Paired by position, so floorButtons must be bound in the order of floors.
        foreach (var (floor, button) in floors.Zip(floorButtons))
            button.Image!.Sprite = floor == currentState ? ElevatorSprites.ElevatorButtonSelected : ElevatorSprites.ElevatorButton;
    }

    /// <summary>On a ride the lamp swings wider and wider, and the chains gather speed with it.</summary>
    void ShowRide()
    {
        lamp.Degrees = Math.Clamp(lamp.Degrees + (isSwitchBlocked ? 1 : -1) * LampDegreesPerSecond * Time.Delta, LampAtRest, LampOnRide);
        // 0 at rest and 1 at full swing: at 8 degrees it is 0.5, and the chains run at 260 a
        // second. They slow down with the lamp after the ride.
        float pace = (lamp.Degrees - LampAtRest) / (LampOnRide - LampAtRest);
        if (pace > 0) chains.ForEach(chain => chain.Pull(pace * ChainSpeed * Time.Delta));
    }
}
