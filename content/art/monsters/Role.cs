namespace KestroGames.Content;

/// <summary>What an upright monster wears and does.</summary>
enum Role { Bandit, Knight, Mage, Farmer, Warrior, Brute, Zombie }
