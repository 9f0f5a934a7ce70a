namespace KestroGames.Varnquist.Models;

/// <summary>Buildings that fill a store by the hour, and what takes time to build. The single precision is the server's,
/// so that large stores lose their last digits here as well.</summary>
public static class ProductionFormulas
{
    const int SecondsPerHour = 3600;

    /// <summary>Production of this many seconds must lie in a store before it is worth a trip.</summary>
    const int SecondsWorthGathering = 3;

    public static long Produced(long perHour, long since, double serverTime) => (long)((float)perHour / SecondsPerHour * ((long)serverTime - since));

    public static long InStore(long stored, long storeMax, long perHour, long since, double serverTime) =>
        (long)MathF.Min(storeMax, stored + Produced(perHour, since, serverTime));

    /// <summary>When the store will be full; the smallest number for one that never fills.</summary>
    public static long FullAt(long stored, long storeMax, long perHour, long since) =>
        perHour == 0 ? long.MinValue : (long)(since + (double)(storeMax - stored) / perHour * SecondsPerHour);

    public static bool IsWorthGathering(long inStore, long perHour) => inStore > perHour * SecondsWorthGathering / SecondsPerHour;

    public static float TimePassed(long start, long finish, double serverTime) => MathF.Max(0, (float)(finish - start) - (float)(finish - serverTime));
}
