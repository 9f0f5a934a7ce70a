namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Warns after the login that this is no ordinary world.</summary>
public sealed class CheckTestServerStatusCommand : AUIAction
{
    const float SlowFade = 1 / 3f;

    protected override void DoExecute()
    {
        if (GameModel.Server.IsLive) return;
        var text = FloatingTextManager.Create(FloatingTextManager.Center, "!!! WARNING !!!".MakeRed() + "\nTest Server");
        if (text != null) text.FadeSpeedFactor = SlowFade;
    }
}
