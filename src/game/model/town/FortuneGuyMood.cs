namespace KestroGames.Varnquist.Models;

/// <summary>What the keeper of the wheel thinks of a turn.</summary>
public enum FortuneGuyMood
{
    Normal = 0,
    Waiting = 1,
    Angry = 2,
    Happy = 3,
    SuperAngry = 4,
}
