/*
 * Paints one building from a name made of world, building and level. PlanOf finds the plan,
 * Look.Of turns the level into stage, colours and growth, and Paint moves the origin to the middle
 * of the building's foot before anything is drawn. Level 0 goes to Plot; other levels run the
 * plan's own Draw method and then Yard, so the yard's things lie in front.
 */
using static KestroGames.Content.Forms;

namespace KestroGames.Content;

/// <summary>
/// What stands in fortresses, "building/smithy/7", and in the underworld, "lair/goldpit/7". Each grows with its level: taller and wider, from timber to
/// stone to gold, with more flags and more lying about. Level 0 is a plot with a sign.
/// </summary>
[Draws("building", "lair")]
sealed partial class Buildings : Painter
{
    public const int FortressLevels = 20, LairLevels = 15;

    public override IEnumerable<string> Examples =>
        Fortress.Select(plan => plan.Name).SelectMany(name => new[] { 0, 2, 8, 14, 20 }.Select(level => $"building/{name}/{level}"))
            .Concat(Lairs.Select(plan => plan.Name).SelectMany(name => new[] { 1, 8, 15 }.Select(level => $"lair/{name}/{level}")));

    public override SKSizeI Size(ArtName name) => new(PlanOf(name).Width, PlanOf(name).Height);

    /// <summary>Smoke and flags rise above the plot.</summary>
    public override SKRect Overflow(ArtName name) => new(0, Size(name).Height * (name[1] is "smithy" or "timemachine" ? .4f : .03f), 0, 0);

    static Plan PlanOf(ArtName name)
    {
        var plans = name.Word == "lair" ? Lairs : Fortress;
        // An unknown building name gives the first plan of its world instead of failing.
        return plans.FirstOrDefault(plan => plan.Name == name[1]) ?? plans[0];
    }

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        var plan = PlanOf(name);
        int level = name.Number(2);
        var look = Look.Of(level, name.Word == "lair");
        // The seed changes every five levels, so levels 5 to 9 roll the same dice and keep their
        // irregularities while the building grows.
        var pen = new Pen(canvas, new Dice($"{name[1]}{level / 5}"));
        // The tighter direction wins, so that the whole span fits. A cottage of 477 by 394 with
        // the default span gets min(1.14, .985) = .985.
        float scale = Math.Min(plan.Width / plan.Span.Width, plan.Height / plan.Span.Height);
        canvas.Translate(plan.Width / 2f, plan.Height - 34 * scale);
        canvas.Scale(scale);
        pen.GroundShadow(14, 0, 190 * look.Growth, 22, .5);
        if (level == 0) Plot(pen, plan, look);
        else
        {
            pen.At(0, 0, 0, look.Growth, look.Growth, () => plan.Draw(pen, look, plan));
            Yard(pen, plan, look);
        }
    }

    /// <summary>Somebody has great plans.</summary>
    static void Plot(Pen pen, Plan plan, Look look)
    {
        pen.Cel(Blob(0, -6, 170, 30, 5, .06, 14), look.IsLair ? Hex(0x5A3E52) : Hex(0xA8845A), 5, 7);
        foreach (int side in Sides) pen.Rock(side * 120, 0, 46, side + 4, look.Stone);
        pen.Cel(Polygon(3, 1, (-8, 0), (-8, -130), (8, -130), (8, 0)), Wood, 5, 4);
        pen.Cel(Polygon(4, 1.4, (-84, -190), (84, -184), (80, -96), (-82, -100)), Wood.Light(.6), 6, 7);
        pen.Thing(plan.Emblem, 0, -142, 74);
    }

    static void Yard(Pen pen, Plan plan, Look look)
    {
        // Growth moves the yard's things outwards with the walls, but they are drawn outside the
        // scaled block and keep their own size. With a span of 420, reach is 176 at full growth.
        double reach = (plan.Span.Width / 2 - 34) * look.Growth;
        if (look.Level >= 3) pen.Thing(plan.Emblem, -reach + 12, -18, 44 + look.Growth * 14);
        if (look.Level >= 7) pen.Barrel(reach - 10, 4, .62, look.Level);
        if (look.Level >= 12) pen.Crate(reach - 52, 12, .5, look.Level);
        if (!look.IsLair && look.Level >= 5) pen.Bush(-reach + 60, 8, 46, look.Level / 5);
        if (look.Level >= 16) pen.Torch(reach - 86, -12, .8);
    }
}
