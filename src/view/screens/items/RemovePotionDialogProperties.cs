namespace KestroGames.Varnquist.View.Screens;

/// <param name="Index">Among the character's active potions, from 0.</param>
public sealed record RemovePotionDialogProperties(int Index, Potion Potion) : IScreenProperties;
