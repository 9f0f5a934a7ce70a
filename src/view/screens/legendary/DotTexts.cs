/*
 * Takes a text, a voice mapping and the dungeon's state and leaves them all untouched: the Set
 * methods answer false or null, and Blocked and Locked do nothing.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The narrator's lines.</summary>
public static class DotTexts // shell
{
    public static bool SetRoomText(LocaText text, DotVoiceMapping mapping, Dungeons dungeons) => false;
    public static bool SetDoorRoomText(LocaText text, DotVoiceMapping mapping, Dungeons dungeons, bool isRespawn) => false;
    public static DotVoiceInfo? SetEmptyContainerText(LocaText text, DotVoiceMapping mapping, Dungeons dungeons) => null;
    public static void Blocked(LocaText text, DotVoiceMapping mapping, Dungeons dungeons) { }
    public static void Locked(LocaText text, DotVoiceMapping mapping, Dungeons dungeons) { }
}
