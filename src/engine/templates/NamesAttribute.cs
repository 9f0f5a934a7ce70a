namespace KestroGames.Engine;

/// <summary>Says what a text member names, so that templates with an unknown name are found out.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NamesAttribute(NameKind kind) : Attribute
{
    public NameKind Kind { get; } = kind;
}
