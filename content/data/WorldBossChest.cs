namespace KestroGames.Content;

/// <summary>What a chest of the world boss holds.</summary>
/// <param name="Sure">It lies in every such chest.</param>
/// <param name="Possible">Some of these lie beside it.</param>
public sealed record WorldBossChest(string Type, string Sure, params string[] Possible);
