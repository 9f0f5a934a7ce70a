// Stands in until the game model lands. Delete this file then.
namespace KestroGames.Varnquist.Models;

/// <summary>
/// Server and Players exist from the start and cannot be replaced; Config is null until somebody
/// sets it, so check it before use.
/// </summary>
public class GameModel { public Server Server { get; } = new(); public Players Players { get; } = new(); public Config? Config { get; set; } }
/// <summary>
/// One instance serves the whole process, so a change made through it is seen by all callers.
/// </summary>
public static class GameModelManager { public static GameModel CurrentGameModel { get; } = new(); }
public class Server
{
    public string CurrentServerDomain { get; set; } = "";
    public string SessionID { get; set; } = "";
    public string CryptoIDString { get; set; } = "";
    public byte[] CryptoKey { get; set; } = [];
    public int RequestCount { get; set; }
    public string CurrentGSNode { get; set; } = "";
}
public class Players { public OwnPlayer Own { get; } = new(); }
public class OwnPlayer { public long ID { get; set; } }
public class Config { public bool no_enc; }
