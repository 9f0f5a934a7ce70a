/*
 * Moves itself into the current screen when opened and back to the shared ScreenContainer when
 * closed. While it is open, OnUpdate keeps deciding whether the set can be seen. A click shows a
 * video or asks for permission, and a right click swaps the picture, a choice that outlasts
 * closing.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>A television that pays lucky coins for a video. Screens that want it open it inside themselves.</summary>
public sealed class TVPanel : APanel
{
    const PlacementType Placement = PlacementType.LuckyCoins;
    const string HiddenMonster = "monster/216";
    const float SkyAnchor = 0.97f, FloorAnchor = 0.2f;

    static readonly Vector2 portraitPosition = new(200, -120);
    static readonly Vector2 portraitSize = new(514.5f, 577.5f);

    [Bound] SceneObject tv = null!;
    [Bound] Animator? animator;
    [Bound] Image image = null!;

    Sprite? television;
    bool showEasteregg;

    public bool IsVisible => tv.ActiveInHierarchy;

    public override void OpenPanel() => Open(SkyAnchor);

    /// <summary>For a screen that, upright, has room on its floor and none in its upper corner.</summary>
    public void OpenOnFloor() => Open(FloorAnchor);

    void Open(float portraitAnchor)
    {
        // Nothing changes, not even the parent, when the TV is switched off, on a public beta
        // server or without a current screen.
        if (GameModel is not { Settings.TVOn: true, Server.IsPublicBeta: false } model || ScreenManager.Instance?.CurrentScreen is not { } screen) return;
        if (model.TV.CanShowVideo()) new RequestVideosCommand().Execute();
        tv.Active = model.TV.HasVideo();
        Rect.SetParent(screen.Rect);
        if (ScreenManager.IsPortrait)
        {
            // Equal anchors pin the panel to one point on the left edge, so position is an offset
            // from there. Only portrait sets this.
            Rect.AnchorMin = Rect.AnchorMax = new(0, portraitAnchor);
            Rect.AnchoredPosition = portraitPosition;
            Rect.SetSize(portraitSize);
        }
        ShowPicture();
        Object.Active = true;
    }

    public override void ClosePanel()
    {
        Rect.SetParent(ScreenManager.ScreenContainer);
        Object.Active = false;
    }

    protected override void OnUpdate()
    {
        var model = GameModel;
        bool canAsk = RewardedVideoManager.IsInitialized && !model.TV.CanShowVideo() && !DeviceInfo.IsStandalone;
        // The set also stays visible without a video, as long as the player can still be asked for
        // permission.
        tv.Active = model.Settings.TVOn && (canAsk || model.TV.HasVideo());
    }

    public void OnTVClicked()
    {
        if (GameModel.TV.CanShowVideo() == true)
        {
            tv.Active = false;
            new ShowVideoCommand(Placement).Execute();
        }
        else new AskForVideoPermissionCommand().Execute();
    }

    public void OnTVRightClicked()
    {
        showEasteregg = !showEasteregg;
        ShowPicture();
    }

    void ShowPicture()
    {
        // The original sprite is kept on the first call, before the lines below can replace it;
        // otherwise there would be no way back from the monster.
        television ??= image.Sprite;
        image.FlipX = showEasteregg;
        image.Sprite = showEasteregg ? Sprite.Named(HiddenMonster) : television;
        if (animator != null) animator.Enabled = !showEasteregg;
    }
}
