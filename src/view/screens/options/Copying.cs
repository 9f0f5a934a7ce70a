namespace KestroGames.Varnquist.View.Components;

/// <summary>What the buttons for copying do.</summary>
static class Copying
{
    public static void ToClipboard(string text)
    {
        Device.Clipboard = text;
        FloatingTextManager.Create(FloatingTextManager.Center, LocaProvider.Localize("option_copied"));
    }
}
