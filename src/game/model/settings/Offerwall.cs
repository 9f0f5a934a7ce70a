namespace KestroGames.Varnquist.Models;

/// <summary>How a browser's page opens the offer wall.</summary>
public sealed class Offerwall
{
    public string function = "";
    public List<string> parameters = [];
}
