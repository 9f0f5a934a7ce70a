namespace KestroGames.Varnquist.Models;

/// <summary>A pet's element, with the fruit it eats as its second name.</summary>
public enum PetType
{
    None = -1,
    Shadow = 0,
    Blackberry = 0,
    Light = 1,
    Lemon = 1,
    Earth = 2,
    Apple = 2,
    Fire = 3,
    Strawberry = 3,
    Water = 4,
    Plum = 4,
}
