namespace KestroGames.Varnquist.Stage;

/// <summary>Marks a static method that brings a screen into an example state, for previews and played scenes. It gets the screen's object,
/// or nothing; or a <see cref="PlayedClient"/>, which it logs in and leads to the screen. Found by reflection.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class StateAttribute(string screen, string name) : Attribute
{
    public string Screen { get; } = screen;
    public string Name { get; } = name;
}
