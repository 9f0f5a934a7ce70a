/*
 * Opens the daily reward dialog and lets a playing voice go on.
 */
namespace KestroGames.Varnquist.View.UIActions;

public sealed class OpenWbDailyRewardDialog()
    : OpenDialogAction<NullScreenProperties>(ScreenType.WorldBossDailyReward, NullScreenProperties.Properties, stopVoice: false);
