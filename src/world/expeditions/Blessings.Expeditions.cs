namespace KestroGames.PracticeWorld;

partial class Blessings
{
    /// <summary>Whether the comics are shown where they are due.</summary>
    [Word] void Comics(Hero me, long isOn) => me.Settings.SeesComics = isOn != 0;
}
