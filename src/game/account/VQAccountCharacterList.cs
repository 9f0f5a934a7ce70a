namespace KestroGames.Varnquist.Sso;

public sealed class VQAccountCharacterList
{
    public void AddCharacter(VQAccountCharacter character, int gameWorldID, int index) { } // shell
}
