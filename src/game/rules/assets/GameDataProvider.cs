namespace KestroGames.Varnquist.Models;

/// <summary>Hands out the data that belong to the game scene. Without a scene each is as its class makes it.</summary>
public sealed class GameDataProvider : SingletonBehaviour<GameDataProvider>
{
    static readonly COAData usualCoaData = new();
    static readonly MountData noMounts = new();
    static readonly ComicConfigs noComics = new();
    static readonly InfoScreenConfigList noInfoScreens = new();

    public COAData? coaData;
    public MountData? mountData;
    public ComicConfigs? comicConfigs;
    public InfoScreenConfigList? infoConfigs;

    public static COAData COAData => Instance?.coaData ?? usualCoaData;
    public static MountData MountData => Instance?.mountData ?? noMounts;
    public static ComicConfigs ComicConfigs => Instance?.comicConfigs ?? noComics;
    public static InfoScreenConfigList InfoConfigs => Instance?.infoConfigs ?? noInfoScreens;
}
