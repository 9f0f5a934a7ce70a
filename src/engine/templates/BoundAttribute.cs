namespace KestroGames.Engine;

/// <summary>A template fills this field or property. Required unless nullable.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class BoundAttribute : Attribute;
