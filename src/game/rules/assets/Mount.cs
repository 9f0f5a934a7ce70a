namespace KestroGames.Varnquist.Models;

/// <summary>A mount of the stables.</summary>
public sealed class Mount
{
    public MountType Type { get; set; }
    public Attitude Attitude { get; set; }

    /// <summary>Percent; negative makes journeys shorter.</summary>
    public int TravelDurationModfier { get; set; }

    public int PriceCoins { get; set; }
    public int PriceMushrooms { get; set; }

    /// <summary>Coins come with it.</summary>
    public bool HasEnvironmentReward { get; set; }
}
