namespace KestroGames.Varnquist.View.Components;

/// <summary>Something of its own at a building of the town.</summary>
public interface ITownFeature
{
    /// <summary>After the building has drawn its state.</summary>
    void OnStateUpdate(ANavigationButtonData data);
}
