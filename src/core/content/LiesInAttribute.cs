namespace KestroGames.Core.Content;

/// <summary>Where the single content object of a class lies. Its asset is called like the last part of its bundle, unless it says otherwise.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class LiesInAttribute(string bundle, string? asset = null) : Attribute
{
    public string Bundle { get; } = bundle;
    public string Asset { get; } = asset ?? Path.GetFileName(bundle);

    /// <summary>There is a low-resolution twin, whose bundle and asset have the suffix.</summary>
    public bool HasTwin { get; init; } = true;

    /// <summary>What is loaded, if not the class itself.</summary>
    public Type? Kind { get; init; }
}
