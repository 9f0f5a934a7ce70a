namespace KestroGames.Varnquist.Sso;

public sealed class VQAccountCharacterList
{
    public List<VQAccountCharacter> characters = [];

    /// <summary>The character that a start goes straight to.</summary>
    public VQAccountCharacter? AutoLoginCharacter { get; set; }

    /// <summary>The first character on that world, or none.</summary>
    public VQAccountCharacter? GetCharacterOnWorld(int worldID) => null; // shell

    public void AddCharacter(VQAccountCharacter character, int gameWorldID, int index) { } // shell
}
