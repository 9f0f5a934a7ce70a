namespace KestroGames.Varnquist.Network.Messages;

/// <summary>The own tower with its companions, and most of the underworld.</summary>
public sealed class towersaveDataType : AComplexDataType
{
    public override int LongSize => 476;

    [MessageOrder(0, 3, 1)] public long? playerid;
    [MessageOrder(4, 7, 1)] public long? fileoffset;
    [MessageOrder(8, 11, 1)] public long? towerlevel;
    [MessageOrder(12, 1787, 3)] public companionDataType[]? companion;
    [MessageOrder(1788, 1791, 1)] public long? lasttrydate;
    [MessageOrder(1792, 1831, 10)] public long?[]? underworldbuildinglevel;
    [MessageOrder(1832, 1835, 1)] public long? underworldsouls;
    [MessageOrder(1836, 1839, 1)] public long? underworldsoulsinstore;
    [MessageOrder(1840, 1843, 1)] public long? underworldsoulsinstoremax;
    [MessageOrder(1844, 1847, 1)] public long? underworldsoulsmax;
    [MessageOrder(1848, 1851, 1)] public long? underworldsoulsmaxnext;
    [MessageOrder(1852, 1855, 1)] public long? underworldsoulsperhour;
    [MessageOrder(1856, 1859, 1)] public long? underworldgoldinstore;
    [MessageOrder(1860, 1863, 1)] public long? underworldgoldinstoremax;
    [MessageOrder(1864, 1867, 1)] public long? underworldgoldperhour;
    [MessageOrder(1868, 1871, 1)] public long? underworldresourcetimestamp;
    [MessageOrder(1872, 1875, 1)] public long? underworldbuildindex;
    [MessageOrder(1876, 1879, 1)] public long? underworldbuildfinishtime;
    [MessageOrder(1880, 1883, 1)] public long? underworldbuildstarttime;
    [MessageOrder(1884, 1887, 1)] public long? underworldenemylevel;
    [MessageOrder(1888, 1891, 1)] public long? underworldbattlestoday;
    [MessageOrder(1892, 1895, 1)] public long? underworldadventuretimeinstore;
    [MessageOrder(1896, 1899, 1)] public long? underworldadventuretimeinstoremax;
    [MessageOrder(1900, 1903, 1)] public long? underworldadventuretimeperdaymax;
}
