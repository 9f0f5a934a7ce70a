namespace KestroGames.Varnquist.Models;

/// <summary>Holds the one current game model, made on first use.</summary>
public static class GameModelManager
{
    static GameModel? currentGameModel;

    public static GameModel CurrentGameModel => currentGameModel ?? new GameModel();

    /// <summary>Asking does not make one.</summary>
    public static bool Exists => currentGameModel != null;

    public static GameModel GetCurrentGameModel() => CurrentGameModel;

    /// <summary>The first root becomes the current one before it has parts, so that whatever its parts call finds it.</summary>
    internal static void Adopt(GameModel root) => currentGameModel ??= root;

    public static void Forget() => currentGameModel = null;
}
