namespace KestroGames.Varnquist.Models;

/// <summary>A coat of arms.</summary>
public sealed class COA(string coaStr) // shell
{
    public override string ToString() => coaStr;
}
