/*
 * Plays a companion's voice by turning its type into the name of a sound, and stays silent for a
 * type not listed.
 */
namespace KestroGames.Varnquist.View.Components;

public static class PlayerSoundHelper
{
    public static void PlayCompanionSound(CompanionType type)
    {
        string name = type switch
        {
            CompanionType.Bert => "bertram",
            CompanionType.Mark => "markward",
            CompanionType.Kunigunde => "kunigunde",
            _ => "",
        };
        if (name != "") SoundPlayer.LoadAndPlayVoice($"sounds/companions/companion_{name}");
    }
}
