/*
 * Simulates particles in a list and draws them in batches, one for each sprite. Play resets the
 * clocks and emits the burst; OnUpdate then ages and moves the living, gives birth to new ones
 * while playing and marks the graphic dirty. Stop ends the births but lets the living fly on
 * unless told to clear, which disabling does. Places are world units from the emitter's middle
 * with y up, and drawing converts them to canvas units.
 */
namespace KestroGames.Engine;

/// <summary>Many small pictures that are born, fly and vanish. Lengths and speeds are world units; they fly along when the emitter moves.</summary>
public class Particles : Graphic
{
    struct Particle
    {
        public Vector2 Place, Speed;
        public float Size, Turn, Spin, Age, Lifetime;
        public int Sprite;
    }

    static readonly SKPaint paint = new();

    readonly List<Particle> living = [];
    /// <summary>
    /// due keeps the fraction of a birth left over between frames; running counts the seconds since
    /// Play.
    /// </summary>
    float due, running;

    public List<Sprite> Sprites { get; set; } = [];
    /// <summary>Births a second.</summary>
    public float Rate { get; set; } = 10;
    public float RateMultiplier { get; set; } = 1;
    /// <summary>Births at once when it starts.</summary>
    public int Burst { get; set; }
    public bool EmitsBursts => Burst > 0;
    /// <summary>Seconds it gives birth; 0 for ever.</summary>
    public float Seconds { get; set; }
    /// <summary>Seconds; like the other pairs the least and the most.</summary>
    public Vector2 Lifetime { get; set; } = Vector2.One;
    public Vector2 Speed { get; set; } = Vector2.One;
    public Vector2 ParticleSize { get; set; } = new(0.2f);
    /// <summary>Degrees, counted from the right, and how far they may lie apart.</summary>
    public Vector2 Direction { get; set; } = new(90, 360);
    /// <summary>Where they are born, around the middle.</summary>
    public Vector2 Spread { get; set; }
    /// <summary>Pulls down.</summary>
    public float Gravity { get; set; }
    /// <summary>Degrees a second, in either direction.</summary>
    public float Spin { get; set; }
    public Gradient ColorOverLife { get; set; } = new();
    public Curve SizeOverLife { get; set; } = new((0, 1));
    public bool Additive { get; set; }
    public bool PlayOnEnable { get; set; } = true;
    public bool IsPlaying { get; private set; }
    public int Count => living.Count;

    public void Play()
    {
        IsPlaying = true;
        running = due = 0;
        Emit(Burst);
        MarkDirty();
    }

    /// <param name="clear">Also those that still fly.</param>
    public void Stop(bool clear = false)
    {
        IsPlaying = false;
        if (clear) living.Clear();
        MarkDirty();
    }

    internal override bool DrawsBeyond => true;

    protected internal override void OnEnabled()
    {
        if (PlayOnEnable) Play();
    }

    protected internal override void OnDisabled() => Stop(clear: true);

    protected internal override void OnUpdate()
    {
        if (!IsPlaying && living.Count == 0) return;
        float delta = Time.Delta;
        // Going backwards lets a dead particle be overwritten by the last one, which has already
        // been moved in this frame. The order of the list, and with it the drawing order, is not
        // kept.
        for (int i = living.Count - 1; i >= 0; i--)
        {
            var particle = living[i];
            particle.Age += delta;
            if (particle.Age >= particle.Lifetime)
            {
                living[i] = living[^1];
                living.RemoveAt(living.Count - 1);
                continue;
            }
            particle.Speed.Y -= Gravity * delta;
            particle.Place += particle.Speed * delta;
            particle.Turn += particle.Spin * delta;
            // Particle is a struct, so the changed copy must be written back.
            living[i] = particle;
        }
        if (IsPlaying) GiveBirth(delta);
        MarkDirty();
    }

    void GiveBirth(float delta)
    {
        running += delta;
        if (Seconds > 0 && running > Seconds)
        {
            IsPlaying = false;
            return;
        }
        // At 10 births a second and frames of 0.016 s, due grows by 0.16; the seventh frame
        // reaches 1.12, emits one and keeps 0.12.
        due += Rate * RateMultiplier * delta;
        Emit((int)due);
        due -= (int)due;
    }

    void Emit(int count)
    {
        var dice = Rand.Shared;
        for (; count > 0; count--)
        {
            // The default (90, 360) gives angles from -90 to 270 degrees, a full circle around
            // straight up.
            var (sin, cos) = MathF.SinCos((Direction.X + Direction.Y * dice.Range(-0.5f, 0.5f)) * MathF.PI / 180);
            // The least lifetime of 0.01 keeps the division by Lifetime in DrawAll finite. Without
            // sprites the index is 0, and Draw then shows nothing.
            living.Add(new()
            {
                Place = new Vector2(dice.Range(-0.5f, 0.5f), dice.Range(-0.5f, 0.5f)) * Spread,
                Speed = new Vector2(cos, sin) * dice.Range(Speed.X, Speed.Y),
                Size = dice.Range(ParticleSize.X, ParticleSize.Y),
                Spin = dice.Range(-Spin, Spin) * MathF.PI / 180,
                Turn = Spin == 0 ? 0 : dice.Range(0, MathF.Tau),
                Lifetime = MathF.Max(0.01f, dice.Range(Lifetime.X, Lifetime.Y)),
                Sprite = dice.Range(0, Sprites.Count),
            });
        }
    }

    protected internal override void Draw(in Drawing drawing)
    {
        if (living.Count == 0) return;
        // Canvas units in one world unit; multiplied by CanvasScale it is window pixels again, as
        // the sprite scale below needs.
        float world = Device.WindowSize.Y / Canvas.CameraHeight / drawing.CanvasScale;
        paint.BlendMode = Additive ? SKBlendMode.Plus : SKBlendMode.SrcOver;
        for (int i = 0; i < Sprites.Count; i++)
            if (Pixels.Of(Sprites[i], MathF.Min(1, ParticleSize.Y * world * drawing.CanvasScale / Sprites[i].Size.X)) is { } pixels)
                DrawAll(drawing, i, pixels, world);
    }

    /// <summary>All that show the same sprite, at once.</summary>
    void DrawAll(in Drawing drawing, int sprite, SKImage pixels, float world)
    {
        // The count sizes the arrays exactly, since DrawAtlas draws whole arrays.
        int count = living.Count(p => p.Sprite == sprite);
        int at = 0;
        var places = new SKRotationScaleMatrix[count];
        var parts = new SKRect[count];
        var colors = new SKColor[count];
        var tint = Color * StateTint;
        foreach (var particle in living)
        {
            if (particle.Sprite != sprite) continue;
            float age = particle.Age / particle.Lifetime;
            // Scale from image pixels to canvas units: a particle 0.2 wide, at 50 canvas units a
            // world unit and with a 100 pixel image, gets 0.1.
            float size = particle.Size * SizeOverLife.At(age) * world / pixels.Width;
            // The canvas has y pointing down, so the height is flipped here and the turn negated
            // below.
            var place = drawing.Size / 2 + new Vector2(particle.Place.X, -particle.Place.Y) * world;
            places[at] = SKRotationScaleMatrix.Create(size, -particle.Turn, place.X, place.Y, pixels.Width / 2f, pixels.Height / 2f);
            parts[at] = new(0, 0, pixels.Width, pixels.Height);
            colors[at++] = (ColorOverLife.At(age) * tint).ToSkia(Math.Clamp(RenderAlpha * drawing.Alpha, 0, 1));
        }
        // Modulate multiplies the image by the particle's colour; the paint's blend mode then puts
        // the result on the canvas.
        drawing.Canvas.DrawAtlas(pixels, parts, places, colors, SKBlendMode.Modulate, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }
}
