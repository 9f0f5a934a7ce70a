namespace KestroGames.Varnquist.View.Components;

/// <summary>Keeps the smoke on the chimney of a building that grows with its level.</summary>
public sealed class Chimney : Component
{
    const int LastLevel = 20;

    [Bound] Image smoke = null!;

    ABuildingComponent building = null!;

    public int FromLevel { get; set; } = 1;

    /// <summary>The chimney's mouth at level 1 and at the last level.</summary>
    public Vector2 FirstPlace { get; set; }

    public Vector2 LastPlace { get; set; }

    protected override void OnWake() => building = Object.GetAbove<ABuildingComponent>()!;

    protected override void OnUpdate()
    {
        smoke.Object.Active = building.Level >= FromLevel;
        Rect.AnchoredPosition = Vector2.Lerp(FirstPlace, LastPlace, Math.Min(1, (building.Level - 1f) / (LastLevel - 1)));
    }
}
