namespace KestroGames.Core.Tools;

/// <summary>Tells an editor to offer the values of a field as a set of flags.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class EnumFlagsAttribute : Attribute;
