namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Tells how the mission has ended.</summary>
public sealed class OpenExpeditionsQuestResultAction(bool success, int points)
    : OpenDialogAction<ExpeditionsQuestResultProperties>(ScreenType.ExpeditionsQuestResultDialog, new(success, points), PopupType.Automatic, hideChat: false);
