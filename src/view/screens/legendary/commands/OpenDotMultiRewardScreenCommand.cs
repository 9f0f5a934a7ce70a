namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Lays out the items that wait to be taken.</summary>
public sealed class OpenDotMultiRewardScreenCommand(Action? onAllItemsHandled, bool animate, bool legendary)
    : OpenDialogAction<DotMultiRewardProperties>(ScreenType.DotMultiReward, new(onAllItemsHandled, animate, legendary), PopupType.Automatic);
