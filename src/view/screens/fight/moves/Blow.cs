namespace KestroGames.Varnquist.View.Components;

/// <summary>
/// One blow at 25 frames a second: weight goes back, the breath is held, the leap takes four frames. At the contact everything
/// stands still for a moment, which is what gives it weight; then the bodies follow.
/// </summary>
public static class Blow
{
    public const int FramesPerSecond = 25;
    public const int Coiled = 9, Leap = 13, Contact = 17, Release = 10, EvadeLength = 16;

    const int Through = 22, Home = 32, Stop = 3, CriticalStop = 8;

    /// <summary>Frames until the attacker stands at his place again.</summary>
    public static int Length(bool critical) => Home + (critical ? CriticalStop : Stop);

    public static double Seconds(int frame) => frame / (double)FramesPerSecond;

    /// <param name="reach">How far the attacker has to leap.</param>
    public static Stance Attack(float frame, BlowKind kind, BlowOutcome outcome, bool critical, float reach) => kind switch
    {
        // Where nothing is met, nothing stops the blow.
        BlowKind.Strike => Strike(outcome == BlowOutcome.Evaded ? frame : Felt(frame, critical), outcome, reach),
        BlowKind.Throw => Throw(frame),
        _ => Shoot(frame),
    };

    public static Stance Struck(float frame, bool critical)
    {
        float felt = Felt(frame, critical);
        float since = frame - Contact;
        if (since < 0) return new("ready");
        float push = (critical ? 150 : 80) * OutCubic(Part(felt, Contact, Through)) * (1 - InOut(Part(felt, 24, Home)));
        float tilt = (critical ? 17 : 10) * OutCubic(Part(felt, Contact - 1, Contact + 3)) * (1 - OutBack(Part(felt, Through, 30)));
        float squash = (critical ? 0.12f : 0.08f) * (1 - Part(felt, Contact, Contact + 6));
        string pose = felt < 25 ? "hurt" : felt < 29 ? "ready-hurt-50" : "ready";
        return new(pose, -push, 0, -tilt, 1 - squash, 1 + squash * 0.7f, MathF.Max(0, 1 - since / (critical ? 3 : 2)));
    }

    /// <summary>Ready behind the shield before the blow comes, thrown back a little by it.</summary>
    public static Stance Parry(float frame)
    {
        // The large shield before him goes out right after the contact. From then on he holds his own again.
        const int LetGo = Contact + 1;
        float jolt = frame < Contact ? 0 : 34 * OutCubic(Part(frame, Contact, Contact + 3)) * (1 - InOut(Part(frame, Through, Home)));
        string pose = frame switch { < 7 => "ready", < 9 => "ready-parry-50", < LetGo => "parry", < 28 => "ready-parry-50", _ => "ready" };
        return new(pose, -jolt, 0, -jolt * 0.12f);
    }

    /// <summary>Leans out of the way. The way itself is made by whoever carries the body.</summary>
    public static Stance Evade(float frame)
    {
        float lean = MathF.Sin(MathF.PI * Part(frame, 0, EvadeLength));
        return new(frame switch { < 1 => "ready", < 3 => "ready-hurt-50", < 12 => "hurt", < 15 => "ready-hurt-50", _ => "ready" }, 0, 60 * lean, -12 * lean);
    }

    public static Camera Film(float frame, bool critical)
    {
        float since = frame - Contact;
        if (since < 0) return new(0, 1, 0);
        if (!critical) return new(13 * MathF.Max(0, 1 - since / 7), 1, 0);
        // One step closer and one back: each other size would have to be drawn anew.
        return new(26 * MathF.Max(0, 1 - since / 11), since < 10 ? 1.06f : 1, 1 - Part(since, 9, 14));
    }

    /// <summary>Every pose that a fighter may take, so that they can be painted beforehand.</summary>
    public static IEnumerable<string> Poses(BlowKind kind)
    {
        float[] frames = Enumerable.Range(0, Home + 1).Select(f => (float)f).ToArray();
        return frames.Select(f => Attack(f, kind, BlowOutcome.Hit, false, 1).Pose).Concat(frames.Select(f => Struck(f, false).Pose)).Distinct();
    }

    static Stance Strike(float felt, BlowOutcome outcome, float reach)
    {
        const float back = 46, held = 10;
        if (felt <= Coiled)
        {
            float t = OutCubic(Part(felt, 0, Coiled));
            return new(Between("ready", "coil", t), -back * t, 0, -9 * t, 1 + 0.03f * t, 1 - 0.04f * t);
        }
        if (felt <= Leap)
        {
            float t = Part(felt, Coiled, Leap);
            return new("coil", -back - held * t, 0, -9 - 2 * t, 1.03f, 0.96f);
        }
        if (felt <= Contact)
        {
            float part = Part(felt, Leap, Contact);
            float t = part * part;
            string pose = part switch { < 0.2f => "coil", < 0.45f => "coil-over-50", < 0.7f => "over", < 0.95f => "over-strike-50", _ => "strike" };
            return new(pose, -back - held + (reach + back + held) * t, 70 * MathF.Sin(MathF.PI * part), -11 + 25 * part, 1 - 0.03f * part, 1 + 0.05f * part);
        }
        return outcome == BlowOutcome.Blocked ? ThrownBack(felt, reach) : Return(felt, reach, follow: outcome == BlowOutcome.Evaded ? 136 : 26);
    }

    /// <param name="follow">How far the swing carries him on.</param>
    static Stance Return(float felt, float reach, float follow)
    {
        if (felt <= Through)
        {
            float t = OutCubic(Part(felt, Contact, Through));
            return new(t < 0.35f ? "strike" : t < 0.9f ? "strike-through-50" : "through", reach + follow * t, 0, 14 + 4 * t);
        }
        float way = Part(felt, Through, Home);
        float home = InOut(way);
        return new(Between("through", "ready", home), (reach + follow) * (1 - home), 36 * MathF.Sin(MathF.PI * way), 18 * (1 - home));
    }

    static Stance ThrownBack(float felt, float reach)
    {
        float way = Part(felt, Contact, 30);
        float t = OutCubic(way);
        string pose = way switch { < 0.12f => "strike", < 0.3f => "over-strike-50", < 0.55f => "over", < 0.8f => "ready-coil-35", _ => "ready" };
        return new(pose, reach * (1 - t), 90 * MathF.Sin(MathF.PI * way), -16 * MathF.Sin(MathF.PI * way));
    }

    static Stance Throw(float frame)
    {
        float back = OutCubic(Part(frame, 0, 8));
        float forth = Part(frame, 8, Release + 1);
        float home = InOut(Part(frame, 21, 30));
        string pose = frame switch
        {
            < 3 => "ready",
            < 8 => "ready-cast-35",
            < 9 => "ready-cast-70",
            < 23 => "cast",
            < 26 => "ready-cast-70",
            < 28 => "ready-cast-35",
            _ => "ready"
        };
        return new(pose, -30 * back + 80 * forth - 50 * home, 0, -8 * back + 18 * forth - 10 * home);
    }

    static Stance Shoot(float frame)
    {
        float recoil = frame < Release ? 0 : 26 * (1 - OutCubic(Part(frame, Release, Release + 8)));
        string pose = frame switch
        {
            < 2 => "ready",
            < 4 => "ready-aim-35",
            < 5 => "ready-aim-70",
            < Release => "aim",
            < 20 => "aim-ready-15",
            < 23 => "ready-aim-70",
            < 26 => "ready-aim-35",
            _ => "ready"
        };
        return new(pose, -recoil, 0, -recoil * 0.2f);
    }

    /// <summary>Time as the bodies feel it.</summary>
    static float Felt(float frame, bool critical) => frame <= Contact ? frame : Contact + MathF.Max(0, frame - Contact - (critical ? CriticalStop : Stop));

    static string Between(string from, string to, float part) => part < 0.15f ? from : part < 0.55f ? $"{from}-{to}-35" : part < 0.9f ? $"{from}-{to}-70" : to;

    static float Part(float value, float from, float to) => Math.Clamp((value - from) / (to - from), 0, 1);
    static float OutCubic(float t) => 1 - MathF.Pow(1 - t, 3);
    static float InOut(float t) => t * t * (3 - 2 * t);

    static float OutBack(float t)
    {
        const float overshoot = 1.7f;
        t--;
        return t * t * ((overshoot + 1) * t + overshoot) + 1;
    }
}
