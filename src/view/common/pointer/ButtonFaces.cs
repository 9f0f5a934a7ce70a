namespace KestroGames.Varnquist.View.Components;

public static class ButtonFaces
{
    /// <summary>A main button is green, or amber while it costs mushrooms.</summary>
    public static void ShowCost(this KestroButton button, bool costsMushrooms) =>
        button.SetFace(costsMushrooms ? "panel/button/mushrooms" : "panel/button/accept");
}
