namespace KestroGames.Engine;

/// <summary>Lines its children up along one axis. Children that <see cref="RectTransform.Grow"/> share what the others leave.</summary>
public abstract class ALineLayout : Component, IMeasured, IArranges
{
    /// <summary>0 for x, 1 for y.</summary>
    protected abstract int Axis { get; }

    public float Gap { get; set; } = 12;
    public float Pad { get; set; }
    /// <summary>Grows with its content across the window's height.</summary>
    public bool Fit { get; set; }
    /// <summary>Where the children stand when there is room left: 0 at the start, 1 at the end.</summary>
    public float Align { get; set; } = 0.5f;
    /// <summary>The same across, for children that are narrower than the layout: 0 at the left or top.</summary>
    public float Across { get; set; } = 0.5f;
    /// <summary>Children without a given size fill the other axis; plain pictures keep their own.</summary>
    public bool Fill { get; set; } = true;

    int Cross => 1 - Axis;

    public Vector2 Measure(Vector2 limit)
    {
        float along = 0, across = 0;
        int count = 0;
        var room = limit - new Vector2(2 * Pad);
        foreach (var child in Layout.Placed(Rect))
        {
            var wanted = Layout.Wanted(child, room);
            along += wanted[Axis];
            across = MathF.Max(across, wanted[Cross]);
            count++;
        }
        return Make(along + Gap * Math.Max(0, count - 1) + 2 * Pad, across + 2 * Pad);
    }

    public void Arrange()
    {
        if (Fit) Rect.SetSize(1, Measure(new(Rect.Size.X, 1e6f)).Y);
        var room = Rect.Size - new Vector2(2 * Pad);
        var children = Layout.Placed(Rect).ToArray();
        var wanted = new Vector2[children.Length];
        float used = Gap * Math.Max(0, children.Length - 1);
        float shares = 0;
        for (int i = 0; i < children.Length; i++)
        {
            wanted[i] = Layout.Wanted(children[i], room);
            if (children[i].Grow > 0) wanted[i] = Make(0, wanted[i][Cross]);
            used += wanted[i][Axis];
            shares += children[i].Grow;
        }
        float spare = room[Axis] - used;
        float at = Pad + (shares > 0 ? 0 : MathF.Max(0, spare) * Align);
        for (int i = 0; i < children.Length; i++)
        {
            var child = children[i];
            float along = wanted[i][Axis] + (shares > 0 ? MathF.Max(0, spare) * child.Grow / shares : 0);
            float across = Fill && child.WantedSize[Cross] <= 0 && !Layout.KeepsShape(child) ? room[Cross] : wanted[i][Cross];
            Layout.Place(child, Make(at, Pad + (room[Cross] - across) * Across), Make(along, across));
            at += along + Gap;
        }
    }

    Vector2 Make(float along, float across) => Axis == 0 ? new(along, across) : new(across, along);
}
