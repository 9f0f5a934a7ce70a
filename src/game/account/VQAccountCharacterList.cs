namespace KestroGames.Varnquist.Sso;

public sealed class VQAccountCharacterList
{
    /// <summary>The first character on that world, or none.</summary>
    public VQAccountCharacter? GetCharacterOnWorld(int worldID) => null; // shell

    public void AddCharacter(VQAccountCharacter character, int gameWorldID, int index) { } // shell
}
