/*
 * Opens the merchant as a dialog; MerchantScreen also runs it when a purchase is cancelled.
 */
namespace KestroGames.Varnquist.View.UIActions;

public sealed class OpenMerchantCommand() : OpenDialogAction<NullScreenProperties>(ScreenType.Merchant, NullScreenProperties.Properties);
