namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Also opens by itself.</summary>
public sealed class OpenWbEndAction() : AOpenWbRightScreenAction(ScreenType.WorldBossEnd, hideChat: false);
