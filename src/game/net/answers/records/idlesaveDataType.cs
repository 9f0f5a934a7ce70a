namespace KestroGames.Varnquist.Network.Messages;

/// <summary>The state of the idle game.</summary>
public sealed class idlesaveDataType : AComplexDataType
{
    public override int LongSize => 118;

    [MessageOrder(0, 3, 1)] public long? fileoffset;
    [MessageOrder(4, 7, 1)] public long? playerid;
    [MessageOrder(8, 11, 1)] public long? prestigecount;
    [MessageOrder(12, 51, 10)] public long?[]? level;
    [MessageOrder(52, 91, 10)] public double?[]? moneypercycle;
    [MessageOrder(92, 131, 10)] public double?[]? timerstart;
    [MessageOrder(132, 171, 10)] public double?[]? timerend;
    [MessageOrder(172, 211, 10)] public long?[]? upgradefactorspeed;
    [MessageOrder(212, 251, 10)] public long?[]? upgradefactormoney;
    [MessageOrder(252, 255, 1)] public long? travelingmercantnextappear;
    [MessageOrder(256, 259, 1)] public long? travelingmercantoffervaliduntil;
    [MessageOrder(260, 271, 3)] public long?[]? travelingmercantitem;
    [MessageOrder(272, 283, 3)] public long?[]? travelingmercantitemprice;
    [MessageOrder(284, 287, 1)] public double? timerlastcollected;
    [MessageOrder(288, 291, 1)] public double? money;
    [MessageOrder(292, 295, 1)] public double? moneytotalgained;
    [MessageOrder(296, 299, 1)] public double? moneygainedthissession;
    [MessageOrder(300, 303, 1)] public double? runesgainedwhenupgradingnow;
    [MessageOrder(304, 307, 1)] public double? runestotal;
    [MessageOrder(308, 311, 1)] public double? buildingtenboost;
    [MessageOrder(312, 351, 10)] public double?[]? pricenext1;
    [MessageOrder(352, 391, 10)] public double?[]? pricenext10;
    [MessageOrder(392, 431, 10)] public double?[]? pricenext25;
    [MessageOrder(432, 471, 10)] public double?[]? pricenext100;
}
