namespace KestroGames.Content;

/// <summary>
/// The forge and the witch's tree, and their mistresses: "smith/ingrith/rests/2" is a blink frame, "smith/fireunderlay/3" and "witch/stirs/5" are
/// frames of loops.
/// </summary>
[Draws("smith", "witch")]
sealed class Workshops : ListedPainter
{
    public const int BubbleFrames = 12, FireFrames = 6, StirFrames = 8;

    const double FeetX = 420, FeetY = 850;

    static readonly SKSizeI Mistress = new(680, 870);
    static readonly SKRect MistressFrame = new(-415, -845, 255, 15);

    public Workshops()
    {
        Add("smith/background", HalfRoom.Size, ForgeRoom.DrawBackground);
        Add("smith/anvil", HalfRoom.Size, ForgeRoom.DrawAnvil);
        AddFrames("smith/fireunderlay", FireFrames, HalfRoom.Size, (pen, frame) => ForgeRoom.DrawFire(pen, PhaseOf(frame, FireFrames)));
        Add("smith/ingrith/rests", Mistress, pen => DrawIngrith(pen, swing: 0, lid: 0));
        AddFrames("smith/ingrith/rests", ShopRooms.BlinkFrames, Mistress, (pen, frame) => DrawIngrith(pen, swing: 0, ShopRooms.LidOf(frame)));
        Add("smith/ingrith/raises", Mistress, pen => DrawIngrith(pen, swing: 1, lid: 0));
        Add("smith/ingrith/strikes", Mistress, pen => DrawIngrith(pen, swing: 2, lid: 0));

        Add("witch/kettlebackground", HalfRoom.Size, WitchRoom.DrawKettleRoom);
        Add("witch/enchantmentbackground", HalfRoom.Size, WitchRoom.DrawCircleRoom);
        Add("witch/juicerbackground", HalfRoom.Size, WitchRoom.DrawPressRoom);
        Add("witch/glowoverlay", HalfRoom.Size, WitchRoom.DrawKettleGlow);
        AddFrames("witch/bubbles", BubbleFrames, new(460, 360), (pen, frame) => WitchRoom.DrawBubbles(pen, PhaseOf(frame, BubbleFrames)));
        AddFrames("witch/stirs", StirFrames, Mistress, (pen, frame) => DrawNettle(pen, PhaseOf(frame, StirFrames), lid: 0));
        Add("witch/conjures", Mistress, pen => DrawNettle(pen, stir: null, lid: 0));
        AddFrames("witch/conjures", ShopRooms.BlinkFrames, Mistress, (pen, frame) => DrawNettle(pen, stir: null, ShopRooms.LidOf(frame)));
    }

    public override SKRect Further(ArtName name) => name[1].EndsWith("background", StringComparison.Ordinal) ? HalfRoom.Further : SKRect.Empty;

    static double PhaseOf(int frame, int frames) => (frame - 1) / (double)frames;

    static void DrawIngrith(Pen pen, int swing, double lid)
    {
        pen.Living(FeetX, FeetY, 1, figure => new IngrithAtWork(figure, swing) { Lid = lid }.Draw(), MistressFrame);
        pen.Tinge(FeetX - 220, FeetY - 380, 300, HalfRoom.Firelight.Fade(.26));
    }

    static void DrawNettle(Pen pen, double? stir, double lid)
    {
        pen.Living(FeetX, FeetY, 1, figure => new NettleAtWork(figure, stir) { Lid = lid }.Draw(), MistressFrame);
        if (stir != null) pen.Tinge(FeetX - 240, FeetY - 290, 300, WitchRoom.Brew.Fade(.2));
    }
}
