namespace KestroGames.Varnquist.View.Screens;

/// <param name="PetID">The pet that is to fight.</param>
public sealed record PetDungeonScreenProperties(PetType PetType, int PetID) : IScreenProperties;
