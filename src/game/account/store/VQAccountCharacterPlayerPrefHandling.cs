namespace KestroGames.Varnquist.Sso;

/// <summary>The characters of the account that is signed in.</summary>
public sealed class VQAccountCharacterPlayerPrefHandling
{
    /// <summary>Builds the list anew.</summary>
    public void Init(IReadOnlyList<VQAccountCharacter> characters) { } // shell

    public bool TryGetData(string vqAccountCharacterId, [NotNullWhen(true)] out PlayerData? characterData) // shell
    {
        characterData = null;
        return false;
    }
}
