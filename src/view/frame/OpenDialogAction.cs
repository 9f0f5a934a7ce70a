namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens a dialog now or, if it is queueable, when its turn comes.</summary>
public class OpenDialogAction<T>(ScreenType screenType, T properties, PopupType popupType = PopupType.UserTriggered,
    bool hideChat = true, bool stopVoice = true)
    : AUIAction where T : class, IScreenProperties
{
    protected override void DoExecute() => screenManager.OpenOrQueueDialog(screenType, properties, popupType, hideChat, stopVoice);
}

/// <summary>Opens the plain dialog.</summary>
public sealed class OpenDialogAction(DialogScreenProperties properties, PopupType popupType = PopupType.UserTriggered,
    bool hideChat = true, bool stopVoice = true)
    : OpenDialogAction<DialogScreenProperties>(ScreenType.Dialog, properties, popupType, hideChat, stopVoice);
