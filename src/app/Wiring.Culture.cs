namespace KestroGames.Varnquist.App;

partial class Wiring
{
    /// <summary>
    /// What servers and files are told is written alike on every machine: a Swedish system, say, has a minus sign of its own that nobody reads back.
    /// What the player reads is written in the culture of his chosen language. The program does this first of all: over a culture that the machine misnames,
    /// as in "LANG=UTF-8", the runtime aborts when it is asked for the current one.
    /// </summary>
    internal static void FillCulture()
    {
        // There the display may speak another language than the number formats, and no culture is misnamed.
        if (OperatingSystem.IsWindows()) Device.Languages = [CultureInfo.CurrentUICulture.TwoLetterISOLanguageName];
        CultureInfo.DefaultThreadCurrentCulture = CultureInfo.InvariantCulture;
        CultureInfo.DefaultThreadCurrentUICulture = CultureInfo.InvariantCulture;
    }
}
