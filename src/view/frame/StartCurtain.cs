namespace KestroGames.Varnquist.View.Panels;

/// <summary>
/// Hangs before the empty game scene, and keeps clicks from its menu, until something opens. If that takes long, the loading overlay says so.
/// </summary>
public sealed class StartCurtain : Component
{
    const float Patience = 2;

    float waited;
    string? told;

    static bool IsSomethingOpen =>
        ScreenManager.Instance is { } screens
            && (screens.CurrentScreen is { Visible: true } || screens.CurrentDialog is { Visible: true } || screens.ServerStartOverlay?.Object.Active == true);

    protected override void OnUpdate()
    {
        waited += Time.Delta;
        string text = PanelManager.Instance?.FramePanel?.ConnectionErrorShown == true ? LoadingScreen.ConnectionLost : "";
        if (IsSomethingOpen) Object.Destroy();
        else if (text != told && (text != "" || waited > Patience))
        {
            RequestLanguageCommand.LoadAnyLanguage();
            EventBus.Instance.OnIsLoading(true, told = text);
        }
    }

    protected override void OnDestroyed()
    {
        if (told != null) EventBus.Instance.OnIsLoading(false, "");
    }
}
