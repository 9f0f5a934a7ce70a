namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens a screen of the siege beside the ranking; upright it stands alone.</summary>
public abstract class AOpenWbRightScreenAction(ScreenType type, bool hideChat = true) : AUIAction
{
    protected override void DoExecute()
    {
        if (ScreenManager.IsPortrait) new OpenScreenAction<NullScreenProperties>(type, NullScreenProperties.Properties, hideChat).Execute();
        else new OpenSubscreenAction<NullScreenProperties>(type, NullScreenProperties.Properties, ScreenPosition.Right).Execute();
    }
}
