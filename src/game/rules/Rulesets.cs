namespace KestroGames.Varnquist.Models;

/// <summary>The named rule sets.</summary>
public static class Rulesets; // shell
