/*
 * Opens the fight reward dialog and lets a playing voice go on.
 */
namespace KestroGames.Varnquist.View.UIActions;

public sealed class OpenWbFightRewardDialog()
    : OpenDialogAction<NullScreenProperties>(ScreenType.WorldBossFightReward, NullScreenProperties.Properties, stopVoice: false);
