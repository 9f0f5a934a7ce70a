namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Begins a tutorial at a step, unless one is being shown.</summary>
public sealed class OpenFtaPanelCommand(FtaType ftaType, int stepIndex) : ACommand
{
    public override bool CanExecute => ftaType != FtaType.None && FtaPanel.Instance is { IsShown: false };

    /// <summary>A screen that was left while the speaker's pictures loaded needs him no more.</summary>
    protected override void DoExecute()
    {
        var screen = ScreenManager.Instance?.CurrentScreen;
        new PreloadAssetBundlesCommand(FtaPanel.PreloadList) { OnLoaded = Open }.Execute();

        void Open()
        {
            if (FtaPanel.Instance is not { } panel || ScreenManager.Instance?.CurrentScreen != screen) return;
            panel.Properties = new(ftaType, stepIndex);
            panel.OpenPanel();
        }
    }
}
