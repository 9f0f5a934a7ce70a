namespace KestroGames.Content;

/// <summary>The three base classes for which equipment is made.</summary>
enum ItemLine { Warrior = 1, Mage, Scout }
