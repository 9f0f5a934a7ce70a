namespace KestroGames.Varnquist.View.Components;

/// <summary>A button that shows the frame around the own portrait, and lets the player choose another.</summary>
public sealed class FrameSelector : Component
{
    [Bound] KestroButton frameButton = null!;
    [Bound] Image frameIcon = null!;

    FrameSelectOverlay? frameSelectOverlay;
    FrameType shownFrame;

    static OwnPlayer Player => GameModelManager.CurrentGameModel.Players.Own;

    /// <summary>The choice lies over the whole screen that the button stands on.</summary>
    public void OpenFrameSelection()
    {
        var screen = Object.GetAbove<AScreen>()?.Rect ?? ScreenManager.ScreenContainer;
        frameSelectOverlay ??= Templates.Open("parts/FrameSelectOverlay", screen, active: false)!.Get<FrameSelectOverlay>()!;
        frameSelectOverlay.Rect.SetAsLast();
        frameSelectOverlay.Open(SetFrame);
    }

    protected override void OnEnabled()
    {
        Player.Register(ShowActiveFrame);
        ShowActiveFrame();
    }

    protected override void OnDisabled()
    {
        Player.Unregister(ShowActiveFrame);
        frameSelectOverlay.Alive()?.Close();
    }

    /// <summary>The button shows the new frame at once, and the old one again if the server does not agree.</summary>
    void SetFrame(FrameType frame)
    {
        Show(frame);
        frameButton.Send(new ChangeFrameCommand(frame), _ => ShowActiveFrame());
    }

    void ShowActiveFrame() => Show(Player.ActiveFrame);

    void Show(FrameType frame)
    {
        shownFrame = frame;
        FrameSpriteHelper.GetFrameSprite((int)frame, sprite =>
        {
            if (!Destroyed && shownFrame == frame) frameIcon.Sprite = sprite;
        });
    }
}
