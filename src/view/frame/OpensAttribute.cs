namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Marks a static method without parameters that makes the command which opens a section of the navigation menu.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class OpensAttribute(NavigationSection section) : Attribute
{
    public NavigationSection Section { get; } = section;

    /// <summary>Only for the section's shortcut, where that does something else, such as turning to the next page.</summary>
    public bool ByKey { get; set; }
}
