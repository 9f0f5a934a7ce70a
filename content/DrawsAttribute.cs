namespace KestroGames.Content;

/// <summary>The first words of the picture names that a <see cref="Painter"/> draws.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class DrawsAttribute(params string[] words) : Attribute
{
    public IReadOnlyList<string> Words => words;
}
