namespace KestroGames.Engine;

/// <summary>Draws the tree, first child first.</summary>
public static class Renderer
{
    /// <summary>Pixels by which shadows and outlines may reach out of their rectangle.</summary>
    const float Bleed = 48;
    /// <summary>Pictures in memory: a fixed part, and the size of so many windows.</summary>
    const long LeastBudget = 36 << 20;
    const int Windows = 8;

    /// <summary>Counts drawings.</summary>
    internal static int Turn { get; private set; }

    /// <summary>Lets Skia use the processor's wide instructions: turned and recoloured pictures are drawn two to three times faster.</summary>
    static Renderer() => SKGraphics.Init();

    /// <summary>Draws all of <see cref="Main.Root"/> on a surface as large as the window.</summary>
    /// <param name="patience">How long to wait for pictures that are lacking, and how long to spend on keeping new ones.</param>
    /// <returns>False when they take longer: the surface is untouched, game time stands still, and the next frame tries again.</returns>
    public static bool Draw(SKSurface surface, TimeSpan patience)
    {
        Turn++;
        if (!Draw(surface, (int)Device.WindowSize.X, (int)Device.WindowSize.Y, Record, patience))
        {
            // Else a fight could pass unseen, wanting ever new pictures.
            Time.HoldNextFrame();
            GoOn();
            return false;
        }
        long budget = LeastBudget + (long)(Device.WindowSize.X * Device.WindowSize.Y) * 4 * Windows / 2;
        Pixels.Trim(budget);
        KeptPictures.Trim(budget);
        return true;
    }

    /// <summary>What the window shows, as a PNG file.</summary>
    public static byte[] Screenshot()
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)Device.WindowSize.X, (int)Device.WindowSize.Y));
        Draw(surface, Timeout.InfiniteTimeSpan);
        Main.MarkDirty();
        using var image = surface.Snapshot();
        using var file = image.Encode(SKEncodedImageFormat.Png, 100);
        return file.ToArray();
    }

    /// <summary>
    /// Draws an object and all below it into a picture of its rectangle, as sharp as its canvas is seen. What moves, fades or hides it from above does not
    /// count, so it may stand ready under a <see cref="NestedCanvas"/> that is off; but it must be active.
    /// </summary>
    public static Sprite Snapshot(RectTransform rect)
    {
        var (width, height, record) = Alone(rect);
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        Draw(surface, width, height, record, Timeout.InfiniteTimeSpan);
        return new Sprite(rect.Object.Name, rect.Rect.Size, new(0.5f), pixels: surface.Snapshot());
    }

    /// <summary>Has the pictures of an active object painted in the background, so that they are there when it is drawn later.</summary>
    public static void Foresee(RectTransform rect)
    {
        var (width, height, record) = Alone(rect);
        Pixels.Foresee(() => Bands.Record(width, height, record).Dispose());
    }

    /// <summary>The pixels that an object's rectangle takes, and how to draw it into them.</summary>
    static (int Width, int Height, Action<SKCanvas> Record) Alone(RectTransform rect)
    {
        Layout.Settle();
        var area = rect.Rect;
        float scale = Canvas.Of(rect)?.PixelsPerUnit ?? 1;
        int width = Math.Max(1, (int)MathF.Round(area.Width * scale));
        int height = Math.Max(1, (int)MathF.Round(area.Height * scale));
        return (width, height, RecordAlone);

        void RecordAlone(SKCanvas canvas)
        {
            if (!Matrix3x2.Invert(rect.ToPixels, out var toOwn)) return;
            var flip = toOwn * Matrix3x2.CreateTranslation(-area.X, -area.Top) * Matrix3x2.CreateScale(scale, -scale);
            new Pass(canvas, flip).Visit(rect, 1, scale, new SKRect(0, 0, width, height));
        }
    }

    /// <summary>Recording finds out which pictures are lacking; only a recording that had them all is played.</summary>
    static bool Draw(SKSurface surface, int width, int height, Action<SKCanvas> record, TimeSpan patience)
    {
        Pixels.Fetch(TimeSpan.Zero);
        KeptPictures.Allow(patience);
        do
        {
            using var recorded = Bands.Record(width, height, record);
            if (Pixels.AreLacking) continue;
            Bands.Play(recorded, surface);
            return true;
        }
        while (Pixels.Fetch(patience));
        return false;
    }

    static void Record(SKCanvas canvas)
    {
        canvas.Clear(SKColors.Black);
        float width = Device.WindowSize.X;
        float height = Device.WindowSize.Y;
        new Pass(canvas, new Matrix3x2(1, 0, 0, -1, 0, height)).Visit(Main.Root.Rect, 1, 1, new SKRect(0, 0, width, height));
    }

    /// <summary>What is just drawn moves by itself: another frame follows.</summary>
    internal static void GoOn() => Main.MarkDirty();

    readonly struct Pass(SKCanvas canvas, Matrix3x2 flip)
    {
        /// <param name="lifted">Only on the way to this one: groups and masks count, but nothing else is drawn.</param>
        public void Visit(RectTransform rect, float alpha, float canvasScale, SKRect clip, RectTransform? lifted = null)
        {
            if (lifted == rect) lifted = null;
            var o = rect.Object;
            if (!o.Active || o.Get<NestedCanvas>() is { Enabled: false }) return;
            if (o.Get<CanvasGroup>() is { Enabled: true } group)
            {
                alpha = (group.IgnoreParent ? 1 : alpha) * Math.Clamp(group.Alpha, 0, 1);
                if (alpha <= 0) return;
            }
            var components = o.Components;
            Vector2 size = default;
            SKMatrix matrix = default;
            SKRect box = default;
            float scale = 0;
            Mask? layered = null;
            int restore = 0;
            for (int i = 0; i < components.Count; i++)
            {
                var component = components[i];
                if (!component.Enabled) continue;
                switch (component)
                {
                    case Canvas own:
                        canvasScale = own.PixelsPerUnit;
                        continue;
                    case Graphic when lifted != null:
                    case not (Graphic or Mask):
                        continue;
                }
                if (scale == 0 && !Place(rect, out size, out matrix, out box, out scale)) continue;
                if (component is Mask mask)
                {
                    canvas.SetMatrix(matrix);
                    int depth = canvas.SaveCount;
                    mask.Begin(canvas, size);
                    if (restore == 0) restore = depth;
                    if (mask.IsLayered) layered = mask;
                    if (!mask.Inverted) clip.Intersect(box);
                }
                else if (component is Graphic { DrawsBeyond: true } || Sees(clip, box))
                {
                    canvas.SetMatrix(matrix);
                    Draw((Graphic)component, new Drawing(canvas, size, alpha, scale, matrix, canvasScale));
                }
            }
            if (lifted == null) VisitChildren(rect, alpha, canvasScale, clip);
            else Visit(NestedCanvas.Towards(lifted, rect), alpha, canvasScale, clip, lifted);
            if (restore == 0) return;
            if (layered != null)
            {
                canvas.SetMatrix(matrix);
                layered.End(canvas, size, scale);
            }
            canvas.RestoreToCount(restore);
        }

        /// <summary>A graphic that fails is told in the log, and the others are still drawn.</summary>
        static void Draw(Graphic graphic, in Drawing drawing)
        {
            int depth = drawing.Canvas.SaveCount;
            try
            {
                graphic.Draw(drawing);
            }
            catch (Exception e)
            {
                Main.Report(graphic, e);
                drawing.Canvas.RestoreToCount(depth);
            }
        }

        void VisitChildren(RectTransform rect, float alpha, float canvasScale, SKRect clip)
        {
            var children = Canvas.Sorted(rect);
            for (int i = 0; i < children.Count; i++)
                if (!NestedCanvas.IsLifted(children[i])) Visit(children[i], alpha, canvasScale, clip);
            foreach (var lifted in NestedCanvas.LiftedOn(rect)) Visit(NestedCanvas.Towards(lifted, rect), alpha, canvasScale, clip, lifted);
        }

        /// <summary>False when the rectangle is squeezed to nothing.</summary>
        bool Place(RectTransform rect, out Vector2 size, out SKMatrix matrix, out SKRect box, out float scale)
        {
            var area = rect.Rect;
            size = area.Size;
            var m = new Matrix3x2(1, 0, 0, -1, area.X, area.Top) * rect.ToPixels * flip;
            // What is not turned starts at a whole pixel, so that pictures and texts move together.
            if (m is { M12: 0, M21: 0 })
            {
                m.M31 = MathF.Round(m.M31);
                m.M32 = MathF.Round(m.M32);
            }
            matrix = new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);
            box = Box(m, size);
            scale = MathF.Sqrt(MathF.Abs(m.GetDeterminant()));
            return scale > 0;
        }

        static SKRect Box(in Matrix3x2 m, Vector2 size)
        {
            var x = new Vector2(m.M11, m.M12) * size.X;
            var y = new Vector2(m.M21, m.M22) * size.Y;
            var corner = new Vector2(m.M31, m.M32);
            var low = corner + Vector2.Min(x, Vector2.Zero) + Vector2.Min(y, Vector2.Zero);
            var high = corner + Vector2.Max(x, Vector2.Zero) + Vector2.Max(y, Vector2.Zero);
            return new(low.X, low.Y, high.X, high.Y);
        }

        static bool Sees(in SKRect clip, in SKRect box) =>
            box.Left - Bleed < clip.Right && box.Right + Bleed > clip.Left && box.Top - Bleed < clip.Bottom && box.Bottom + Bleed > clip.Top;
    }
}
