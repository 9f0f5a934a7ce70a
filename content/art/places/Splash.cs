/*
 * Composes the start picture in a wide and an upright format from a scaled "splash" place, a
 * dragon and a group of heroes. Draw has the figures rendered to separate images in the background
 * while it paints the scenery on the calling thread, then waits and lays the images over it in
 * list order. Guest holds a figure's place and renders it.
 */
namespace KestroGames.Content;

/// <summary>The picture of the start: a group of heroes, with somebody large behind them. "splash/heroes" lies, "splash/heroesportrait" stands.</summary>
[Draws("splash")]
sealed class Splash : ListedPainter
{
    static readonly SKSizeI Lying = new(2560, 1440), Standing = new(1242, 2200);

    /// <summary>Class, place of the feet, and the box into which the figure fits.</summary>
    static readonly (int Class, double X, double Y, double Width, double Height, bool Mirrored)[]
        Rows = [(6, 470, 1120, 620, 560, false), (1, 890, 1096, 560, 560, false), (7, 1690, 1096, 560, 600, true), (8, 2010, 1110, 560, 660, true),
            (9, 290, 1290, 520, 560, false), (2, 720, 1300, 520, 640, false), (4, 1240, 1310, 620, 430, false), (11, 1790, 1306, 540, 480, false), (10, 2270, 1300, 600, 620, true)],
        Columns = [(6, 250, 1450, 500, 460, false), (8, 1000, 1450, 480, 540, true), (1, 240, 1720, 480, 500, false), (7, 1010, 1720, 480, 520, true), (2, 620, 1740, 440, 520, false),
            (9, 210, 1980, 430, 460, false), (10, 1030, 1990, 480, 500, true), (4, 640, 2010, 520, 370, false)];

    public Splash()
    {
        Add("heroes", Lying, pen => Draw(pen.Canvas, stands: false));
        Add("heroesportrait", Standing, pen => Draw(pen.Canvas, stands: true));
    }

    static void Draw(SKCanvas canvas, bool stands)
    {
        var size = stands ? Standing : Lying;
        // The canvas scale tells how many pixels one picture unit takes, so the figures are
        // rendered at final resolution and not enlarged afterwards.
        float density = canvas.TotalMatrix.ScaleX;
        float scale = size.Height / (float)Lying.Height;
        // The dragon is prepended to the heroes below, so it is drawn first and stands behind
        // them.
        var dragon = stands ? new Guest(() => Bestiary.Create("dragon", 8), 640, 1420, 1180, 760, true) : new Guest(() => Bestiary.Create("dragon", 8), 1300, 1024, 1500, 800, false);
        var guests = (stands ? Columns : Rows).Select(row => new Guest(() => Hero(row.Class), row.X, row.Y, row.Width, row.Height, row.Mirrored)).Prepend(dragon);
        // AsOrdered is required: the array's order is the painting order, and later guests cover
        // earlier ones. Each guest paints on a surface of its own, so the workers don't share a
        // canvas.
        var pictures = Task.Run(() => guests.AsParallel().AsOrdered().Select(guest => (Guest: guest, Picture: guest.Paint(density))).ToArray()); // this is the first thing that anybody sees

        canvas.Save();
        // The wide scenery is fitted by height and centred. Upright, the scale is 2200 / 1440,
        // about 1.53, which makes it 3911 wide, so about 1335 is cut off on each side.
        canvas.Translate(size.Width / 2f - Lying.Width * scale / 2, 0);
        canvas.Scale(scale);
        Place.Find("splash")!.Draw(new Pen(canvas), "splash");
        // The guests' boxes are in unscaled picture units, so the scenery's transform must be
        // undone first.
        canvas.Restore();
        foreach (var (guest, picture) in pictures.GetAwaiter().GetResult())
        {
            using (picture) canvas.DrawImage(picture, guest.Box, new SKSamplingOptions(SKFilterMode.Linear));
        }
        if (!stands) MeetingMeadow.DrawNearGrass(new Pen(canvas));
    }

    static Figure Hero(int number)
    {
        // The seed depends only on the class number, so a hero looks the same in both formats.
        var figure = new Figure(new Dice($"hero/{number}"));
        ClassFigures.Create(figure, number).Draw();
        return figure;
    }

    sealed record Guest(Func<Figure> Create, double X, double Y, double Width, double Height, bool Mirrored)
    {
        /// <summary>Room for the shadow below the feet.</summary>
        const int Below = 60;

        /// <summary>
        /// X is the middle and Y the line of the feet. For (470, 1120, 620, 560) the box runs from
        /// 160 to 780 across and from 560 to 1180 down, including the 60 for the shadow.
        /// </summary>
        public SKRect Box => SKRect.Create((float)(X - Width / 2), (float)(Y - Height), (float)Width, (float)Height + Below);

        public SKImage Paint(float density)
        {
            using var surface = SKSurface.Create(new SKImageInfo((int)(Width * density), (int)((Height + Below) * density)));
            var canvas = surface.Canvas;
            canvas.Scale(density);
            if (Mirrored)
            {
                // Moving by the width before flipping maps x to Width - x. The flip alone would
                // put the figure left of the surface.
                canvas.Translate((float)Width, 0);
                canvas.Scale(-1, 1);
            }
            // The figure is fitted into Height alone, so the strip of 60 below stays free for its
            // shadow. The size must match Box, or the image would be stretched.
            Create().DrawIn(canvas, new SKRect(0, 0, (float)Width, (float)Height));
            return surface.Snapshot();
        }
    }
}
