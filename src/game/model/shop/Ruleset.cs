namespace KestroGames.Varnquist.Common.Models;

/// <summary>A restriction in the shop's catalogue, as its JSON has it. The rule sets of features are something else.</summary>
public sealed class Ruleset
{
    public string type = "";
    public List<string> values = [];
}
