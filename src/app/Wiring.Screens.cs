/*
 * Connects the screen manager, the settings and the language code to the actions and helpers that
 * serve them. Instances are looked up at each call and skipped while they are null, so this can
 * run before any screen exists.
 */
namespace KestroGames.Varnquist.App;

public static partial class Wiring
{
    /// <summary>Screens, their controls and their texts.</summary>
    static void FillScreens()
    {
        ScreenManager.CloseAction = () => new CloseCurrentScreenAction().Execute();
        ScreenManager.GetModelFunc = GameModelManager.GetCurrentGameModel;
        ScreenManager.CleanupAction = () =>
        {
            PortraitContextMenu.Close();
            KestroContextMenu.Close();
            ItemCompareMenu.Close();
            if (ScreenManager.IsPortrait) PanelManager.Instance?.FramePanel?.CloseMenu();
            else AnchoringSwitcher.Instance?.Folder?.Fold();
            if (DeviceInfo.IsMobile) ToolTip.CloseAll();
        };

        Settings.ShowBrightness = brightness => ScreenManager.Instance?.Brightness = brightness;
        AttributeLocaHelper.IsPortrait = () => ScreenManager.IsPortrait;

        // Both parameters are read once, here, so the command line must be known before the
        // wiring.
        RequestLanguageCommand.HasBetaArgument = AppParameters.HasParam("betalang");
        RequestLanguageCommand.CDNVersionToLoad = AppParameters.GetString("cdnlang", "");
        LocaProvider.RequestLanguageAction = language => new RequestLanguageCommand(language, setAsCurrentLanguage: true, AppInfo.LanguageFolder).Execute();
        // Handlers run in the order they are added: the helpers and the world names take up the
        // new language before the last one localizes the screen.
        LocaProvider.LanguageChanged += AttributeLocaHelper.OnLocaChanged;
        LocaProvider.LanguageChanged += ItemViewHelper.OnLocaChanged;
        LocaProvider.LanguageChanged += () => WorldSelectLocaHelper.SetCurrentWorldNameValues(GameModelManager.CurrentGameModel);
        LocaProvider.LanguageChanged += () => ScreenManager.Instance?.Localize();
    }
}
