/*
 * Opens the character editor for a dwarf with a golden frame and for a female demon, each entered
 * with the race wanted.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>A hero who wants another face.</summary>
static class CharacterEditStates
{
    [State("CharacterEdit", "framed")]
    static void Framed(PlayedClient client)
    {
        client.Enter(race: Race.Dwarf);
        PlayedClient.Model.Players.Own.ActiveFrame = FrameType.Gold;
        // The frame was written straight into the model, so the change is announced by hand before
        // the screen opens.
        PlayedClient.Model.Players.Own.Changed();
        client.Open(ScreenType.CharacterEdit);
    }

    [State("CharacterEdit", "a demon")]
    static void Edit(PlayedClient client)
    {
        client.Enter(race: Race.Demon, gender: Gender.Female);
        client.Open(ScreenType.CharacterEdit);
    }
}
