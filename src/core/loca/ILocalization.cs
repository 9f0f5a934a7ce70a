namespace KestroGames.Core.Loca;

/// <summary>One language's texts.</summary>
public interface ILocalization
{
    string Language { get; }

    /// <summary>Empty for an unknown ID.</summary>
    string GetTranslation(string textID);

    bool HasTranslation(string textID);

    /// <summary>Merges corrections and additions.</summary>
    void UpdateLoca(byte[] bytes);
}
