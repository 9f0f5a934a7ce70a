namespace KestroGames.Varnquist.View.Screens;

public enum VacationModeScreenMode
{
    /// <summary>Offers to begin a holiday.</summary>
    Default = 0,
    /// <summary>The chosen character is away.</summary>
    Login = 1,
    /// <summary>The holiday has just begun.</summary>
    Active = 2,
}
