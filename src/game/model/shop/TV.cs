namespace KestroGames.Varnquist.Models;

/// <summary>Videos that the player may watch for a reward.</summary>
public sealed class TV(GameModel root) : AModel<GameModel>(root)
{
    public const string TVPermissionPrefKey = "tvPermission";

    bool hasUserPermission = Preferences.GetInt(TVPermissionPrefKey) > 0;

    /// <summary>When the last video was shown, and when the next may be offered, in seconds since 1970.</summary>
    public long LastView { get; set; }

    public long NextRequest { get; set; }

    /// <summary>What the last video paid for; whoever takes the reward sets it back.</summary>
    public PlacementType RewardedPlacement { get; set; }

    /// <summary>The player allowed videos. Holds for the device, whoever plays.</summary>
    public bool HasUserPermission
    {
        get => hasUserPermission;
        set
        {
            hasUserPermission = value;
            Preferences.SetInt(TVPermissionPrefKey, value ? 1 : 0);
            Preferences.Save();
        }
    }

    public bool HasUserConsent => !ConsentManager.ShouldGetConsent();
    public bool CanShowVideo() => HasUserPermission && HasUserConsent;

    /// <summary>A video is ready.</summary>
    public bool HasVideo() => RewardedVideoManager.IsInitialized && RewardedVideoManager.IsVideoAvailableForWatching();

    public override void ResetModel()
    {
        LastView = NextRequest = 0;
        RewardedPlacement = PlacementType.Undefined;
    }
}
