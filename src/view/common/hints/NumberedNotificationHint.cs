namespace KestroGames.Varnquist.View.Components;

/// <summary>A number on a small sign that wiggles now and then. All signs take turns: those of one order wiggle together, the next order after them.</summary>
public sealed class NumberedNotificationHint : Component
{
    const float RotationAmount = 20, RotationSpeed = 10, WiggleSeconds = MathF.PI, Rest = 1.5f;

    static readonly List<NumberedNotificationHint> activeInstances = [];

    /// <summary>In the game's time: where all cycles start, and when a sign last came or went.</summary>
    static double timelineStart, changed;

    [Bound] Image notificationIcon = null!;
    [Bound] KestroText numberText = null!;

    double wiggleStart = double.NegativeInfinity;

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
        changed = Time.Now;
        activeInstances.Add(this);
    }

    protected override void OnDisabled()
    {
        activeInstances.Remove(this);
        changed = Time.Now;
        wiggleStart = double.NegativeInfinity;
        notificationIcon.Rect.LocalAngles = default;
    }

    /// <summary>Once signs have come or gone, those that wiggle finish, and the next cycle is the first in the new order.</summary>
    protected override void OnUpdate()
    {
        if (Time.Now - wiggleStart >= WiggleSeconds)
        {
            double length = CycleLength;
            double cycleStart = timelineStart + Math.Floor((Time.Now - timelineStart) / length) * length;
            double turn = cycleStart + WiggleSeconds * Orders.TakeWhile(order => order < WiggleOrder).Count();
            if (cycleStart >= changed && Time.Now >= turn && Time.Now < turn + WiggleSeconds) wiggleStart = turn;
        }
        float p = (float)(Time.Now - wiggleStart);
        float angle = p >= WiggleSeconds ? 0 : MathF.Cos(p + MathF.PI / 2) * MathF.Sin(RotationSpeed * p + MathF.PI / 2) * RotationAmount;
        notificationIcon.Rect.LocalAngles = new(0, 0, angle);
    }

    static void Forget() => activeInstances.Clear();
}
