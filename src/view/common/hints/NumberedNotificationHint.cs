namespace KestroGames.Varnquist.View.Components;

/// <summary>A number on a small sign that wiggles now and then. All signs take turns: those of one order wiggle together, the next order after them.</summary>
public sealed class NumberedNotificationHint : Component
{
    const float RotationAmount = 20, RotationSpeed = 10, WiggleSeconds = MathF.PI, Rest = 1.5f;

    static readonly List<NumberedNotificationHint> activeInstances = [];
    static double timelineStart;

    [Bound] Image notificationIcon = null!;
    [Bound] KestroText numberText = null!;

    /// <summary>The group that it wiggles with.</summary>
    public int WiggleOrder { get; set; }

    /// <summary>Seconds from one wiggle of a group to its next.</summary>
    static double CycleLength => WiggleSeconds * (1 + Math.Max(Orders.Count() - 1, 1)) + Rest;

    static IEnumerable<int> Orders => activeInstances.Select(hint => hint.WiggleOrder).Distinct().Order();

    public void UpdateAmount(int amount)
    {
        Object.Active = amount != 0;
        if (amount != 0) numberText.Text = amount.ToString(CultureInfo.InvariantCulture);
    }

    protected override void OnEnabled()
    {
        if (activeInstances.Count == 0) timelineStart = Time.Now;
        activeInstances.Add(this);
    }

    protected override void OnDisabled()
    {
        activeInstances.Remove(this);
        notificationIcon.Rect.LocalAngles = default;
    }

    protected override void OnUpdate()
    {
        double mine = WiggleSeconds * Orders.TakeWhile(order => order < WiggleOrder).Count();
        float p = (float)((Time.Now - timelineStart) % CycleLength - mine);
        float angle = p is < 0 or >= WiggleSeconds ? 0 : MathF.Cos(p + MathF.PI / 2) * MathF.Sin(RotationSpeed * p + MathF.PI / 2) * RotationAmount;
        notificationIcon.Rect.LocalAngles = new(0, 0, angle);
    }

    static void Forget() => activeInstances.Clear();
}
