namespace KestroGames.Varnquist.Network.Messages;

/// <summary>The own pet collection.</summary>
public sealed class petssaveDataType : AComplexDataType
{
    public override int LongSize => 265;

    [MessageOrder(0, 3, 1)] public long? playerid;
    [MessageOrder(4, 7, 1)] public long? fileoffset;
    [MessageOrder(8, 407, 100)] public long?[]? petlevel;
    [MessageOrder(408, 411, 1)] public long? petselected;
    [MessageOrder(412, 415, 1)] public long? petcount;
    [MessageOrder(416, 439, 6)] public long?[]? petbonus;
    [MessageOrder(440, 839, 100)] public long?[]? petstatus;
    [MessageOrder(840, 887, 12)] public long?[]? dungeon;
    [MessageOrder(888, 891, 1)] public long? free2;
    [MessageOrder(892, 923, 8)] public long?[]? petpvpattackstatus;
    [MessageOrder(924, 927, 1)] public long? pvpenemyid;
    [MessageOrder(928, 931, 1)] public long? nextpvpfreefight;
    [MessageOrder(932, 935, 1)] public long? rank;
    [MessageOrder(936, 939, 1)] public long? honor;
    [MessageOrder(940, 943, 1)] public long? pvpenemypetcount;
    [MessageOrder(944, 947, 1)] public long? pvpenemyleveltotal;
    [MessageOrder(948, 951, 1)] public long? pvpenemypetrerolldate;
    [MessageOrder(952, 999, 12)] public long?[]? dungeonenemylevel;
    [MessageOrder(1000, 1019, 5)] public long?[]? attributboost;
    [MessageOrder(1020, 1023, 1)] public long? smithmetal;
    [MessageOrder(1024, 1027, 1)] public long? smitharcane;
    [MessageOrder(1028, 1031, 1)] public long? smithspendcounttoday;
    [MessageOrder(1032, 1035, 1)] public long? smithdatelastspend;
    [MessageOrder(1036, 1055, 5)] public long?[]? fruit;
    [MessageOrder(1056, 1059, 1)] public long? petleveltotal;
}
