/*
 * Tests what the renderer puts on the screen by drawing into bitmaps and reading single pixels.
 * SamplePictures paints simple pictures in known colors, notes each request and can hold the
 * painters at its gate. Show places such a picture and Draw waits until a frame is complete; tests
 * about unfinished pictures call Renderer.Draw with a short patience instead. Pixels count from
 * the top, while positions and the pointer count upwards.
 */
using System.Collections.Concurrent;
using System.Numerics;
using KestroGames.Tests;
using SkiaSharp;

namespace KestroGames.Engine.Tests;

public class DrawingTests : Fresh
{
    readonly SamplePictures pictures = new();

    /// <summary>
    /// Runs after the constructor of Fresh, which forgets the program's state, so the source set
    /// here stays.
    /// </summary>
    public DrawingTests() => ContentSource.Current = pictures;

    /// <summary>A frame with a red left edge, a blue upper edge and a green middle, and a shadow around it.</summary>
    sealed class SamplePictures : IContentSource
    {
        /// <summary>
        /// Noted before the wait at the gate, so a picture that is held up counts already. Painters
        /// may run on several threads, hence the concurrent bag.
        /// </summary>
        public readonly ConcurrentBag<(string Name, int Thread)> Painted = [];
        /// <summary>Nothing is painted while it is shut.</summary>
        public readonly ManualResetEventSlim Gate = new(true);

        /// <summary>
        /// All pictures measure 40 by 40 with their pivot in the middle. Only frame has borders of
        /// 10 for slicing, and all but disc have 4 of shadow around them.
        /// </summary>
        public PictureInfo? PictureInfo(string name) =>
            new(new(40), new(0.5f), name == "frame" ? new(10, 10, 10, 10) : default, name == "disc" ? default : new(4, 4, 4, 4));

        public SKImage? Pictures(string name, float scale)
        {
            Painted.Add((name, Environment.CurrentManagedThreadId));
            // Ends after ten seconds even if the gate stays shut, so that a failed test does not
            // hold a painter forever.
            Gate.Wait(TimeSpan.FromSeconds(10));
            float around = name == "disc" ? 0 : 4;
            // The shadow lies outside the 40 by 40: at scale 1 a picture is 48 pixels wide, but
            // disc only 40.
            int size = (int)((40 + 2 * around) * scale);
            using var surface = SKSurface.Create(new SKImageInfo(size, size, SKColorType.Bgra8888, SKAlphaType.Premul));
            var canvas = surface.Canvas;
            canvas.Scale(scale);
            // Puts the origin at the corner of the picture proper; the shadow begins at -4.
            canvas.Translate(around, around);
            using var paint = new SKPaint { Color = new(0, 0, 0, 80) };
            if (name == "disc") canvas.DrawCircle(20, 20, 20, new SKPaint());
            else canvas.DrawRect(-4, -4, 48, 48, paint);
            // Later colors cover earlier ones, so the upper left corner, where the red and the
            // blue edge meet, is blue.
            foreach (var (color, place) in new[]
            {
                (SKColors.Lime, new SKRect(0, 0, 40, 40)), (SKColors.Red, new SKRect(0, 0, 10, 40)), (SKColors.Blue, new SKRect(0, 0, 40, 10))
            })
            {
                if (name == "disc") break;
                paint.Color = color;
                canvas.DrawRect(place, paint);
            }
            return surface.Snapshot();
        }

        public SoundData? Sounds(string name) => null;
        public byte[]? Fonts(string name) => null;
        public byte[]? Package(string path) => null;
    }

    /// <summary>
    /// The position counts from the middle of the window.
    /// </summary>
    static Image Show(string picture, Vector2 size, Vector2 at = default)
    {
        var o = new SceneObject(picture, Main.Root.Rect);
        o.Rect.SizeDelta = size;
        o.Rect.AnchoredPosition = at;
        var image = o.Add<Image>();
        image.Picture = picture;
        return image;
    }

    /// <summary>
    /// Draws straight into the pixels of the bitmap, which the caller has to dispose of. The
    /// endless patience makes sure that no picture is missing.
    /// </summary>
    static SKBitmap Draw()
    {
        int width = (int)Device.WindowSize.X;
        int height = (int)Device.WindowSize.Y;
        var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        using var surface = SKSurface.Create(bitmap.Info, bitmap.GetPixels());
        Renderer.Draw(surface, Timeout.InfiniteTimeSpan);
        return bitmap;
    }

    /// <summary>Kept pictures are made when a look is seen for the second time; nobody may notice.</summary>
    [Theory]
    [InlineData("frame", ImageType.Sliced, 80, 60, false, 1, 1, 1)]
    [InlineData("frame", ImageType.Sliced, 80, 60, true, 1, 1, 1)]
    [InlineData("frame", ImageType.Sliced, 80, 60, false, -1, 0.5f, 0.5f)]
    [InlineData("plain", ImageType.Simple, 80, 20, true, 1, 1, 0.25f)]
    [InlineData("plain", ImageType.Filled, 40, 40, false, 1, 0.5f, 1)]
    [InlineData("plain", ImageType.Tiled, 80, 80, false, 1, 1, 1)]
    public void A_picture_looks_the_same_drawn_at_once_and_kept(string picture, ImageType type, float width, float height,
        bool flip, float scale, float green, float fill)
    {
        using var host = new OffscreenHost(120, 100);
        var image = Show(picture, new(width, height));
        image.Type = type;
        image.FlipX = flip;
        image.FillAmount = fill;
        image.Color = new(1, green, 1);
        image.Rect.LocalScale = new(scale, 1, 1);
        using var first = Draw();
        // The second sight of the look, at which the kept picture is made; the third drawing then
        // shows it.
        Draw().Dispose();
        using var kept = Draw();

        int different = 0, seen = 0;
        for (int y = 0; y < first.Height; y++)
            for (int x = 0; x < first.Width; x++)
            {
                var a = first.GetPixel(x, y);
                var b = kept.GetPixel(x, y);
                if (a != SKColors.Black) seen++;
                // Small differences from smoothing are let pass: up to 60 over the three colors
                // together, and more than that in at most one of 50 drawn pixels.
                if (Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue) > 60) different++;
            }
        // Guards against comparing two empty drawings. A frame of 80 by 60 must show more than
        // 4320 pixels that are not black.
        Assert.True(seen > width * height * fill * 0.9f, $"only {seen} pixels are drawn");
        Assert.True(different <= seen / 50, $"{different} of {seen} pixels differ");
        // Read as flip != (scale < 0): a flip and a negative scale would cancel each other.
        bool mirrored = flip != scale < 0;
        // Three pixels inside the left side and below the blue edge; for a width of 80 and a
        // height of 60 that is (23, 65). There the frame is red, or green without any red if it is
        // mirrored.
        var left = kept.GetPixel(60 - (int)width / 2 + 3, 50 + (int)height / 4);
        if (type == ImageType.Sliced) Assert.Equal(mirrored ? 0 : 255, left.Red);
    }

    [Fact]
    public void All_pictures_of_a_frame_are_there_when_it_is_first_shown()
    {
        using var host = new OffscreenHost(200, 100);
        for (int i = 0; i < 6; i++) Show($"plain/{i}", new(20), new(i * 30 - 75, 0));
        using var shown = Draw();
        // Picture i has its middle at x = 25 + 30i. Five pixels right of it and below it lies the
        // green part, clear of both edges.
        for (int i = 0; i < 6; i++) Assert.Equal(SKColors.Lime, shown.GetPixel(25 + i * 30 + 5, 55));
        Assert.Equal(6, pictures.Painted.Count);
        Draw().Dispose();
        // The second frame finds all six pictures ready and asks for none again.
        Assert.Equal(6, pictures.Painted.Count);
    }

    [Fact]
    public void While_pictures_are_painted_the_last_frame_stays_and_the_loop_runs_on_without_game_time()
    {
        using var host = new OffscreenHost(100, 100);
        using var window = new SKBitmap(100, 100);
        using var surface = SKSurface.Create(window.Info, window.GetPixels());
        // One turn of the main loop with a patience of a millisecond for pictures; tells whether
        // the frame was shown.
        bool Frame()
        {
            bool isShown = false;
            Main.Frame(0.04, () => isShown = Renderer.Draw(surface, TimeSpan.FromMilliseconds(1)));
            return isShown;
        }
        // Yellow stands for the last frame shown; it must stay until a complete one replaces it.
        window.Erase(SKColors.Yellow);
        pictures.Gate.Reset();
        Show("plain/first", new(20));
        Assert.False(Frame());
        double now = Time.Now;

        Show("plain/later", new(20), new(30, 0));
        // Two more turns show nothing, leave the window untouched and do not advance the game's
        // clock.
        Assert.Equal((false, false, now, SKColors.Yellow), (Frame(), Frame(), Time.Now, window.GetPixel(55, 55)));
        // Both pictures have been asked for though the first is still held at the gate, so they
        // are painted side by side.
        Assert.True(SpinWait.SpinUntil(() => pictures.Painted.Count == 2, 5000), "the later one waits for the first");

        pictures.Gate.Set();
        Assert.True(SpinWait.SpinUntil(Frame, 5000));
        // Both pictures appear in the same frame, and the clock still stands where it was; only
        // the next turn moves it.
        Assert.Equal((SKColors.Lime, SKColors.Lime, now), (window.GetPixel(55, 55), window.GetPixel(85, 55), Time.Now));
        Frame();
        Assert.True(Time.Now > now);
    }

    [Fact]
    public void A_picture_painted_ahead_is_not_painted_again()
    {
        using var host = new OffscreenHost(100, 100);
        using var surface = SKSurface.Create(new SKImageInfo(100, 100));
        pictures.Gate.Reset();
        var page = Show("plain", new(20)).Rect;
        Renderer.Foresee(page);
        // The gate is shut, so the picture asked for by Foresee is not ready and a frame without
        // patience cannot be shown.
        Assert.False(Renderer.Draw(surface, TimeSpan.Zero));
        pictures.Gate.Set();
        Assert.True(SpinWait.SpinUntil(() => Renderer.Draw(surface, TimeSpan.Zero), 5000));
        // The drawings took over the painting that was already under way instead of starting a
        // second one.
        Assert.Single(pictures.Painted);
    }

    [Fact]
    public void A_large_window_is_drawn_in_bands_without_a_seam()
    {
        using var host = new OffscreenHost(1300, 1001);
        // Half transparent, so that faults show: a row drawn twice where bands meet would be about
        // 192 red instead of 128, and a row left out would be black.
        void Paint(SKCanvas canvas, Vector2 size) => canvas.DrawPaint(new SKPaint { Color = new(255, 0, 0, 128) });
        Scene.Box<Painted>("veil", null, 0, 0, 1300, 1001).Paint = Paint;
        using var shown = Draw();
        Assert.Equal([new SKColor(128, 0, 0)], shown.Pixels.Distinct());
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_mask_cuts_pictures_and_pointer_alike(bool inverted)
    {
        using var host = new OffscreenHost(100, 100);
        var mask = new SceneObject("mask", Main.Root.Rect).Add<Mask>();
        // Not at whole pixels: half a pixel at its edge is cut like the rest.
        mask.Rect.SizeDelta = new(40.4f);
        mask.Rect.AnchoredPosition = new(0.3f);
        mask.Shape = Sprite.Named("disc");
        mask.Inverted = inverted;
        Show("plain", new(90)).Rect.SetParent(mask.Rect);
        using var shown = Draw();
        // The disc has a radius of about 20 around the middle. (32, 32) lies within its square but
        // about 25 away from the middle, so it tells a round mask from a square one.
        foreach (var (x, y, inside) in new[] { (50, 50, true), (32, 32, false), (70, 32, false), (20, 50, false) })
        {
            bool seen = shown.GetPixel(x, y) != SKColors.Black;
            Assert.Equal(inside != inverted, seen);
            if (inside) continue;
            // The pointer counts from the lower edge, hence 100 - y. Outside the disc it may pass
            // only if the mask is inverted, just as the picture shows only then.
            Assert.Equal(inverted, mask.Lets(new(x, 100 - y)));
        }
    }

    [Fact]
    public void A_nested_canvas_is_lifted_within_the_next_one_and_can_be_switched_off()
    {
        using var host = new OffscreenHost(100, 100);
        var screen = Scene.Box<NestedCanvas>("screen", null, 0, 0, 100, 100);
        var house = Scene.Box<Mask>("house", screen.Rect, 0, 0, 60, 100);
        var box = Colored("box", house.Rect, SKColors.Red);
        var tree = Colored("tree", screen.Rect, SKColors.Lime);
        // Narrowed to the left 20 pixels, so that it covers only the first of the three places
        // tested.
        Colored("dialog", null, SKColors.Blue).Rect.SizeDelta = new(20, 100);
        // Nothing is lifted yet: the tree comes after the house among the screen's children and
        // covers the box.
        Expect("dialog tree tree");

        // Lifted to 3, the box rises above the tree but not above the dialog, which is outside the
        // screen. The house still cuts it at 60, so the tree shows at 90.
        box.OverrideSorting = true;
        box.SortingOrder = 3;
        Expect("dialog box tree");
        tree.OverrideSorting = true;
        tree.SortingOrder = 2;
        Expect("dialog box tree");
        // Now 4 against 3, so the tree covers the box again; with 2 it had stayed below.
        tree.SortingOrder = 4;
        Expect("dialog tree tree");
        tree.Enabled = false;
        Expect("dialog box screen");
        // Switching the canvas off hides what it draws and lets the pointer through, but its parts
        // keep running.
        Assert.True(tree.Get<Painted>()!.Running);

        static NestedCanvas Colored(string name, RectTransform? parent, SKColor color)
        {
            var canvas = Scene.Box<NestedCanvas>(name, parent, 0, 0, 100, 100);
            canvas.Get<Painted>()!.Paint = (on, size) => on.DrawRect(0, 0, size.X, size.Y, new SKPaint { Color = color });
            return canvas;
        }

        // Under the dialog, inside the mask, and outside it.
        static void Expect(string onTop)
        {
            var names = new Dictionary<SKColor, string> { [SKColors.Red] = "box", [SKColors.Lime] = "tree", [SKColors.Blue] = "dialog" };
            int[] places = [10, 50, 90];
            using var shown = Draw();
            Assert.Equal(onTop, string.Join(' ', places.Select(x => names.GetValueOrDefault(shown.GetPixel(x, 50), "screen"))));
            // The pointer must meet first what is seen on top. Any color not in the list counts as
            // the screen.
            Assert.Equal(onTop, string.Join(' ', places.Select(x => Pointer.HitsAt(new(x, 50))[0].Name)));
        }
    }

    [Fact]
    public void A_snapshot_shows_a_subtree_upright_wherever_it_stands()
    {
        using var host = new OffscreenHost(100, 100);
        var canvas = new SceneObject("canvas", Main.Root.Rect).Add<Canvas>();
        // A reference size of 200 in a window of 100 halves everything: the page of 160 by 80
        // becomes 80 by 40 pixels.
        canvas.ReferenceSize = new(200);
        var hidden = Scene.Box<NestedCanvas>("hidden", canvas.Rect, 900, 0, 10, 10);
        // Switched off, far outside the window and turned by 70 degrees: none of it may show in
        // the snapshot.
        hidden.Enabled = false;
        hidden.Rect.LocalAngles = new(0, 0, 70);
        var page = Scene.Box<Painted>("page", hidden.Rect, 0, 0, 160, 80).Rect;
        Show("plain", new(80), new(-40, 0)).Rect.SetParent(page, keepWorldPosition: false);

        var sprite = Renderer.Snapshot(page);
        using var seen = SKBitmap.FromImage(sprite.Pixels);
        Assert.Equal((new Vector2(160, 80), 80, 40), (sprite.Size, seen.Width, seen.Height));
        // The picture fills the left 40 by 40 pixels with its edges 10 wide; the right half of the
        // page stays empty.
        Assert.Equal([SKColors.Blue, SKColors.Red, SKColors.Lime, SKColors.Empty],
            [seen.GetPixel(25, 4), seen.GetPixel(4, 25), seen.GetPixel(25, 25), seen.GetPixel(70, 25)]);
    }

    /// <summary>
    /// The point (0, 0) must hit the blue corner and not the shadow, so the hot spot is moved by
    /// the shadow's width. The point (99, 99) lies outside the 40 by 40 and is held within the
    /// picture, on green.
    /// </summary>
    [Theory, InlineData(0, 0, 0xFF0000FF), InlineData(7, 16, 0xFFFF0000), InlineData(99, 99, 0xFF00FF00)]
    public void A_cursor_points_with_its_hot_spot_whatever_shadow_lies_around_it(float x, float y, uint color)
    {
        Cursor.Set(Sprite.Named("plain"), new(x, y));
        using var picture = SKBitmap.FromImage(Cursor.Paint());
        Assert.Equal(new SKColor(color), picture.GetPixel(Cursor.HotSpot.X, Cursor.HotSpot.Y));
        Cursor.Set(null, default);
        Assert.Null(Cursor.Paint());
    }

    [Fact]
    public void Particles_are_born_fly_and_end()
    {
        var particles = new SceneObject("sparks", Main.Root.Rect).Add<Particles>();
        particles.Burst = 5;
        particles.Rate = 50;
        particles.Seconds = 0.2f;
        particles.Lifetime = new(0.4f);
        particles.Sprites.Add(Sprite.Named("plain"));
        particles.Play();
        // The burst is born in Play itself, before any frame.
        Assert.Equal(5, particles.Count);
        for (int i = 0; i < 5; i++) Main.Frame(0.04);
        // Five frames of 0.04 seconds at a rate of 50 add 10 to the burst of 5; none has reached
        // its 0.4 seconds yet.
        Assert.Equal(15, particles.Count);
        // Births ended after 0.2 seconds, and these 0.6 seconds outlast the last particle.
        for (int i = 0; i < 15; i++) Main.Frame(0.04);
        Assert.False(particles.IsPlaying);
        Assert.Equal(0, particles.Count);
    }

    [Fact]
    public void Writing_a_key_that_a_material_lacks_changes_nothing()
    {
        var glint = Material.Named("Glint");
        var copy = glint.Copy();
        copy.Set("_ShineLocation", 0.5f);
        copy.Set("_Value", 1f);
        // The copy has values of its own: setting its shine to 0.5 leaves the named material at
        // -0.25.
        Assert.Equal(("Glint", 0.5f, -0.25f), (copy.Name, copy.GetFloat("_ShineLocation"), glint.GetFloat("_ShineLocation")));
        Assert.False(copy.Has("_Value"));
    }
}
