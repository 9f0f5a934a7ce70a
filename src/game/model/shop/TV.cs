namespace KestroGames.Varnquist.Models;

/// <summary>Videos that the player may watch for a reward.</summary>
public sealed class TV(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>When the last video was shown, and when the next may be offered, in seconds since 1970.</summary>
    public long LastView { get; set; }

    public long NextRequest { get; set; }

    /// <summary>What the video being shown pays for.</summary>
    public PlacementType RewardedPlacement { get; set; }

    /// <summary>The player allowed videos.</summary>
    public bool CanShowVideo() => false; // shell

    /// <summary>A video is ready.</summary>
    public bool HasVideo() => false; // shell

    public override void ResetModel() { } // shell
}
