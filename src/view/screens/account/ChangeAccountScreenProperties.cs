namespace KestroGames.Varnquist.View.Screens;

/// <summary>Which change of mail, password or sign-on method the player wants to make.</summary>
public sealed class ChangeAccountScreenProperties : IScreenProperties;
