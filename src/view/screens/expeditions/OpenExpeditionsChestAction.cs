/*
 * Opens the chest dialog without properties, as an automatic popup.
 */
namespace KestroGames.Varnquist.View.UIActions;

public sealed class OpenExpeditionsChestAction()
    : OpenDialogAction<NullScreenProperties>(ScreenType.ExpeditionsChestDialog, NullScreenProperties.Properties, PopupType.Automatic);
