namespace KestroGames.Varnquist.App;

partial class Wiring
{
    /// <summary>
    /// What servers and files are told is written alike on every machine: a Swedish system, say, has a minus sign of its own that nobody reads back.
    /// What the player reads is written in the culture of his chosen language.
    /// </summary>
    static void FillCulture() => CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
}
