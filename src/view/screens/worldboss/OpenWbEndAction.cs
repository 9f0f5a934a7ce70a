namespace KestroGames.Varnquist.View.UIActions;

public sealed class OpenWbEndAction() : AOpenWbRightScreenAction(ScreenType.WorldBossEnd);
