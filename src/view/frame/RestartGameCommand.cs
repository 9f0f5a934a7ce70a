namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Takes everything down and begins again at the splash.</summary>
public sealed class RestartGameCommand : AUIAction
{
    public RestartGameCommand(bool unloadAssets) => UnloadAssets = unloadAssets;

    /// <summary>Whether the running restart also drops pictures and sounds.</summary>
    public static bool UnloadAssets { get; private set; }

    protected override void DoExecute()
    {
        new LogoutCommand("restartGame").Execute();
        PanelManager.Instance?.UnregisterPanelManager();
        ScreenManager.Instance?.UnregisterScreenManager();
        SoundPlayer.Reset();
        ToolTip.CloseAll();
        ToolTipPool.ResetPool();
        Tween.KillEverything();
        StartGameCommand.AllowAnotherStart();
        VQAnalytics.OnRestart();
        Scenes.Load(Scenes.Restart);
    }

    public static void Forget() => UnloadAssets = false;
}
