namespace KestroGames.Varnquist.View.Components;

public enum ItemAnimationType
{
    /// <summary>The item reddens, swells and is gone.</summary>
    Destructive = 0,

    /// <summary>The item shines and comes back with its new look.</summary>
    Improving = 1,
}
