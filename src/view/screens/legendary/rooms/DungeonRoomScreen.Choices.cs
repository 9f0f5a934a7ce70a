/*
 * Takes the player's choice by pointer, swipe or arrow key and hands it to the current room.
 * AllowInteraction opens the choice by activating the swiper, and OffersChoices reads that same
 * flag, so it is the one gate for every input. Choose shuts the gate before it passes a choice on,
 * so a second input does nothing until AllowInteraction runs again.
 */
namespace KestroGames.Varnquist.View.Screens;

// The choices, by pointer, swipe and arrow keys.
partial class DungeonRoomScreen
{
    [Bound] SwipeComponent swiper = null!;
    [Bound] SceneObject clickAreaUp = null!, clickAreaLeft = null!, clickAreaRight = null!;

    /// <summary>The room waits for the player.</summary>
    public bool OffersChoices => swiper.IsActive;

    /// <summary>The last choice was made by a swipe, so the camera leans towards it already.</summary>
    public bool WasSwiped { get; private set; }

    public void AllowInteraction()
    {
        if (CurrentRoom is not { } room) return;
        var step = Dungeons.CurrentStepType();
        // A run whose IsStep is false gets the single upper area too, whatever the room says of
        // itself.
        bool hasOneChoice = room.HasUpArrowInteraction || !Dungeons.IsStep;
        Panel.SetMapButtonInteractable(true);
        if (step == DungeonStep.Special_Wishing_Well) Panel.SetOptions(DotIconType.Coin, DotIconType.ArrowForward);
        else Panel.SetOptions(
            DotIconHelper.ToIconType(DotInteractions.GetLeftInteraction(GameModel)),
            DotIconHelper.ToIconType(DotInteractions.GetRightInteraction(GameModel)));
        clickAreaUp.Active = hasOneChoice;
        clickAreaLeft.Active = clickAreaRight.Active = !hasOneChoice;
        Zoom.ResetToSwipeMode();
        // A fight step of the run takes precedence over the type the room was made with, so the
        // camera aims at the fight even where the two differ.
        DungeonRoomZoomPointsHelper.SetZoom(step.IsFightStep() ? step : room.Type, Zoom, Fight);
        swiper.ValueChangedAction = Zoom.DoUpdate;
        swiper.IsActive = true;
    }

    public void DisallowInteraction()
    {
        // Has to be read before the swiper is reset. Rooms use it to skip the lean that a swipe
        // has already made.
        WasSwiped = swiper.Value != 0;
        // Detached before the reset, so that no change of value during it can move the camera.
        swiper.ValueChangedAction = null;
        swiper.Reset(false);
        swiper.IsActive = false;
        clickAreaUp.Active = clickAreaLeft.Active = clickAreaRight.Active = false;
        Panel.SetMapButtonInteractable(false);
        Panel.SetOptions(DotIconType.None, DotIconType.None);
        OnExit();
    }

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this)) return;
        if (Input.WentUp(Key.Left)) OnInteractionClicked();
        else if (Input.WentUp(Key.Right)) OnNoInteractionClicked();
        else if (Input.WentUp(Key.Up) && clickAreaUp.Active) OnInteractionClicked();
    }

    public void OnInteractionClicked() => Choose(isLeft: true);

    public void OnNoInteractionClicked() => Choose(isLeft: false);

    public void OnEnterLeft() => Panel.Cursor.SetIcon(Dungeons.CurrentStepType() switch
    {
        DungeonStep.Special_Wishing_Well => DotIconType.Coin,
        var step => DotTools.HasMonster(step) ? DotIconType.Fight : DotIconType.Interact,
    });

    public void OnEnterRight() => Panel.Cursor.SetIcon(DotTools.HasMonster(Dungeons.CurrentStepType()) ? DotIconType.Flee : DotIconType.ArrowForward);

    public void OnEnterUp() => Panel.Cursor.SetIcon(
        DotTools.HasBoss(Dungeons.CurrentStepType()) ? DotIconType.Fight
        : CurrentRoom is ResourceRoom && Dungeons.IsStep ? DotIconType.Interact
        : DotIconType.ArrowForward);

    public void OnExit() => Panel.Cursor.SetIcon(DotIconType.None);

    /// <summary>A room that was left half done offers only what remains of it.</summary>
    void Choose(bool isLeft)
    {
        if (!OffersChoices || CurrentRoom is not { } room) return;
        // Also settles WasSwiped, which the room reads when it starts its scene, so it must come
        // before the calls below.
        DisallowInteraction();
        if (Dungeons.Status == DungeonStatus.RoomCompleted) SendProceed();
        else if (!isLeft && !room.HasUpArrowInteraction) room.OnIgnore();
        else if (room.IsLootWaiting) room.CollectWaitingLoot();
        else room.OnInteract();
    }
}
