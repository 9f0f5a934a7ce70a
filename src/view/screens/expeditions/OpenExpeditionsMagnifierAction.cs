namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Looks up where the three ways lead.</summary>
public sealed class OpenExpeditionsMagnifierAction()
    : OpenDialogAction<NullScreenProperties>(ScreenType.ExpeditionsMagnifier, NullScreenProperties.Properties, hideChat: false);
