using System.Reflection;

namespace KestroGames.Core.Debugging;

/// <summary>Marks an object for whoever looks at its components while the game runs.</summary>
public sealed class DebugBehaviour : Component
{
    /// <summary>Which members are of interest.</summary>
    public BindingFlags Flags { get; set; } = BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly;
}
