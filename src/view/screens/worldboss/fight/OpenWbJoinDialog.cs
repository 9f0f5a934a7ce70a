/*
 * Opens the join dialog, which is given no properties.
 */
namespace KestroGames.Varnquist.View.UIActions;

public sealed class OpenWbJoinDialog() : OpenDialogAction<NullScreenProperties>(ScreenType.WorldBossJoinDialog, NullScreenProperties.Properties);
