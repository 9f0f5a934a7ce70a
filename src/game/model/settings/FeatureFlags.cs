namespace KestroGames.Varnquist.Models;

/// <summary>The server's switches, by feature and a number within the feature.</summary>
public sealed class FeatureFlags(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>In the order in which the server sent them.</summary>
    public Dictionary<UnlockType, OrderedDictionary<int, FeatureStatus>> Status { get; } = [];

    public void SetStatus(UnlockType featureType, int subFeatureID, FeatureStatus status)
    {
        if (!Status.TryGetValue(featureType, out var feature)) Status.Add(featureType, feature = []);
        feature[subFeatureID] = status;
    }

    public bool IsAvailable(UnlockType featureType, int subFeatureID) =>
        Status.TryGetValue(featureType, out var feature) && feature.GetValueOrDefault(subFeatureID) != FeatureStatus.Unavailable;

    public bool IsAnyActive(UnlockType featureType, out int subFeatureId)
    {
        foreach (var (id, status) in Status.GetValueOrDefault(featureType) ?? [])
        {
            if (status != FeatureStatus.Active) continue;
            subFeatureId = id;
            return true;
        }
        subFeatureId = -1;
        return false;
    }

    /// <summary>Free beers a day beyond the usual; the switch's number is the amount.</summary>
    public int GetExtraFreeBeerAmount() => IsAnyActive(UnlockType.FirstBeerFree, out int amount) ? amount : 0;

    public override void ResetModel() => Status.Clear();
}
