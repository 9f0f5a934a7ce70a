namespace KestroGames.Varnquist.Models;

/// <summary>The campaign through which the player of the current character came.</summary>
public sealed class Tracking(GameModel root) : AModel<GameModel>(root)
{
    const string LaunchParameter = "cid";

    string cid = "";

    /// <summary>The id kept with the current character; the device's store of characters knows it.</summary>
    public static Func<GameModel, string> ReadCID { get; set; } = _ => "";

    public static Action<GameModel, string> WriteCID { get; set; } = (_, _) => { };

    /// <summary>The character's own id, else the one that the program was started with, which from then on is the character's.</summary>
    public string CID
    {
        get
        {
            if (cid == "") cid = ReadCID(Root);
            if (cid == "" && AppParameters.GetString(LaunchParameter, "") is { Length: > 0 } given) WriteCID(Root, cid = given);
            return cid;
        }
        set => cid = value;
    }

    public override void ResetModel() => cid = "";

    static void Forget() => (ReadCID, WriteCID) = (_ => "", (_, _) => { });
}
