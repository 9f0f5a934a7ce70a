namespace KestroGames.Varnquist.Stage;

/// <summary>The page of small moving things, some of which wait for a screen to start them.</summary>
static class HintStates
{
    [State("gallery/hints", "started")]
    static void Start(SceneObject page)
    {
        page.GetBelow<ContinueHint>()!.StartAnimation();
        var store = page.GetBelow<ResourceBar>()!;
        store.Max = 200;
        store.Amount = 90;
        store.SecondaryAmount = 150;
    }
}
