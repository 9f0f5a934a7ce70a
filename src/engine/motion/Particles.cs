namespace KestroGames.Engine;

/// <summary>Many small pictures that are born, fly and vanish. Sizes and speeds are world units.</summary>
public class Particles : Graphic
{
    public List<Sprite> Sprites { get; set; } = [];
    /// <summary>Births a second.</summary>
    public float Rate { get; set; } = 10;
    public float RateMultiplier { get; set; } = 1;
    /// <summary>Births at once when it starts.</summary>
    public int Burst { get; set; }
    public bool EmitsBursts => Burst > 0;
    /// <summary>Seconds it gives birth; 0 for ever.</summary>
    public float Seconds { get; set; }
    public Vector2 Lifetime { get; set; } = Vector2.One;
    public Vector2 Speed { get; set; } = Vector2.One;
    public Vector2 ParticleSize { get; set; } = new(0.2f);
    /// <summary>Degrees, counted from the right, and how far they may lie apart.</summary>
    public Vector2 Direction { get; set; } = new(90, 360);
    /// <summary>Where they are born, around the middle.</summary>
    public Vector2 Spread { get; set; }
    public float Gravity { get; set; }
    public float Spin { get; set; }
    public Gradient ColorOverLife { get; set; } = new();
    public Curve SizeOverLife { get; set; } = new((0, 1));
    public bool Additive { get; set; }
    public bool PlayOnEnable { get; set; } = true;
    public bool IsPlaying { get; private set; }

    public void Play() => IsPlaying = true;
    /// <param name="clear">Also those that still fly.</param>
    public void Stop(bool clear = false) => IsPlaying = false;

    protected internal override void Draw(in Drawing drawing) { }
}
