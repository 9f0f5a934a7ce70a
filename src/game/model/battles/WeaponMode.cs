namespace KestroGames.Varnquist.Models;

/// <summary>What a weapon does while it sounds.</summary>
public enum WeaponMode
{
    None = 0,
    Attack = 1,
    Hit = 2,
    Block = 3,
    Critical = 4,
}
