namespace KestroGames.Content;

/// <summary>The five elements of pets. Each is a shape as well as a colour.</summary>
enum Element { Shadow, Light, Earth, Fire, Water }
