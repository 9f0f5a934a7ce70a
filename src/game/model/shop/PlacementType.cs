namespace KestroGames.Varnquist.Models;

/// <summary>What a video pays for.</summary>
public enum PlacementType { Undefined, LuckyCoins, SkipAdventure, SkipArena, RerollWeaponShop, RerollMagicShop }
