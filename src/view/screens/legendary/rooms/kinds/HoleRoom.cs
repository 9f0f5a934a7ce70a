using static KestroGames.Varnquist.View.Components.DungeonRoomZoomPointsHelper;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>A room without a floor, which pulls the hero in unasked. He is asked only if the server did not hear of it.</summary>
public sealed class HoleRoom(DungeonRoomScreen screen) : ADungeonRoom(screen)
{
    const float FallSeconds = 9.16431f, PauseSeconds = 0.8f;

    public override bool HasUpArrowInteraction => true;

    public override void SetBackground(DotRoomSprites roomSprites) => Scenery.Background.Sprite = SpecialSprites.Room;

    public override void Start()
    {
        if (Dungeons.CurrentStep == 0) OnInteract();
        else base.Start();
    }

    public override void OnInteract()
    {
        BeginSuspense();
        Send(DungeonInteractionType.SpecialUse, () => PlayAndLeave(Fall()));
    }

    protected override void LeaveRoom() => Screen.SendProceed();

    IEnumerable<Wait> Fall()
    {
        yield return IsAnimated ? Await(Camera.ZoomTo(HoleZoomPoint, FallSeconds, null, false, ExitScale, 1)) : Wait.Seconds(PauseSeconds);
        Play("dot/special/special_hole_drop");
        ShowLife();
        yield return Wait.Seconds(PauseSeconds);
    }
}
