using SkiaSharp;

namespace KestroGames.Varnquist.View.Components;

/// <summary>The bowl in which the dice fall. A throw is worked out at once, and played back after the cup has rattled.</summary>
public sealed class DiceGameComponent : Component
{
    public const int MaxDiceCount = 5;

    const int ShuffleFrameCount = 95, ImpactSounds = 4;
    const float KeepSize = 0.055f, KeepPadding = KeepSize * 1.05f;
    const string ShuffleSound = "cup_move";

    static readonly Vector3 keepPos = new(0.0275f, 0.95f, -0.042f);
    static readonly Quaternion keepRot = Quaternion.CreateFromAxisAngle(Vector3.UnitX, float.DegreesToRadians(-15));

    [Bound] Painted viewPort = null!;
    [Bound] RectTransform shuffleCupImage = null!;

    readonly DicePainter painter = new();
    /// <summary>The thrown dice, then those that were kept before the throw.</summary>
    readonly List<Die> dice = [];
    DiceThrow thrown = new([], 0, false);
    /// <summary>Negative while the cup rattles.</summary>
    int playbackFrame;
    bool isHidden;

    sealed class Die(int face)
    {
        public int Face => face;
        public bool IsKept { get; set; }

        /// <summary>The turn of its pictures that brings the face to the top where it comes to rest.</summary>
        public Quaternion Pips { get; init; }
    }

    public bool IsPlaying { get; private set; }
    public Action? OnFinish { get; set; }

    /// <summary>Dice pulse, and glow under the pointer, while they can be kept.</summary>
    public bool AreInteractable { get; set; }

    /// <summary>-1 for none.</summary>
    public int HoveredDice { get; set; } = -1;

    public List<int> KeptResults => [.. dice.Where(die => die.IsKept).Select(die => die.Face)];

    public void SimulateDiceRoll(List<int> results, List<int> keptDice, bool skipPlayback)
    {
        thrown = DiceThrow.Compute(results.Count, new Random(Rand.Shared.Range(0, int.MaxValue)));
        dice.Clear();
        dice.AddRange(results.Zip(thrown.Rest, (face, rest) => new Die(face) { Pips = DiceFaces.Showing(face, rest.Rotation) }));
        dice.AddRange(keptDice.Select(face => new Die(face) { IsKept = true }));
        isHidden = false;
        IsPlaying = !skipPlayback && !thrown.IsFallback;
        playbackFrame = IsPlaying ? -ShuffleFrameCount : thrown.Frames.Count - 1;
        if (IsPlaying) SoundPlayer.LoadAndPlay($"sounds/shellgamer/{ShuffleSound}", singleInstance: true);
        else if (!skipPlayback) OnFinish?.Invoke();
    }

    public void HideDice() => isHidden = true;

    public void SkipPlayback()
    {
        if (!IsPlaying) return;
        playbackFrame = thrown.Frames.Count - 1;
        SoundPlayer.Stop(ShuffleSound);
    }

    /// <summary>Skips a throw, keeps a die with all that show the same, or releases a kept one.</summary>
    public void OnClick(Vector2 screenPoint)
    {
        SkipPlayback();
        if (!AreInteractable || dice.ElementAtOrDefault(GetHoveredDice(screenPoint)) is not { } hit) return;
        PlayImpact(hit.IsKept ? 1 : 2);
        if (hit.IsKept) hit.IsKept = false;
        else foreach (var die in dice.Where(die => die.Face == hit.Face)) die.IsKept = true;
    }

    /// <summary>-1 for none.</summary>
    public int GetHoveredDice(Vector2 screenPoint)
    {
        if (!Rect.ToLocal(screenPoint, out var point)) return -1;
        var share = new Vector2(point.X - Rect.Rect.X, Rect.Rect.Top - point.Y) / Rect.Size;
        return DicePainter.Pick(Shown(), new SKPoint(share.X * DiceCamera.Width, share.Y * DiceCamera.Height));
    }

    /// <summary>Where a die is seen on the screen.</summary>
    public Vector2 ScreenPointOf(int index)
    {
        var seen = DiceCamera.Project(Shown()[index].Position);
        return Rect.ToScreen(new(Rect.Rect.X + seen.X / DiceCamera.Width * Rect.Size.X, Rect.Rect.Top - seen.Y / DiceCamera.Height * Rect.Size.Y));
    }

    protected override void OnWake() => viewPort.Paint = (canvas, size) => painter.Draw(canvas, size, Shown());

    protected override void OnFixedTick()
    {
        if (!IsPlaying) return;
        if (playbackFrame == thrown.Frames.Count - 1)
        {
            IsPlaying = false;
            OnFinish?.Invoke();
            return;
        }
        playbackFrame++;
        if (playbackFrame >= 0 && thrown.Frames[playbackFrame].HasCollision) PlayImpact(Rand.Shared.Range(1, ImpactSounds + 1));
    }

    protected override void OnUpdate()
    {
        float time = Time.Wave;
        shuffleCupImage.Object.Active = playbackFrame < 0;
        shuffleCupImage.AnchoredPosition = new(0, MathF.Sin(time * 20) * 75);
        shuffleCupImage.LocalAngles = new(0, 0, 180 + MathF.Sin(time * 5) * 30);
        painter.Flicker(time);
        painter.Brightness = AreInteractable ? 0.9f + 0.1f * MathF.Sin(time * 7) : 1;
        viewPort.MarkDirty();
    }

    static void PlayImpact(int number) => SoundPlayer.LoadAndPlay($"sounds/shellgamer/dice_impact{number}");

    /// <summary>In the order of the dice. While the cup rattles, only the kept ones are there.</summary>
    List<ShownDie> Shown()
    {
        List<ShownDie> shown = [];
        if (isHidden) return shown;
        var rack = keepPos - Vector3.UnitX * (KeepPadding * dice.Count(die => die.IsKept) / 2);
        foreach (var (i, die) in dice.Index())
        {
            bool glows = AreInteractable && i == HoveredDice;
            if (die.IsKept)
            {
                shown.Add(new(rack, keepRot * DiceFaces.Showing(die.Face, keepRot), KeepSize, IsKept: true, glows));
                rack.X += KeepPadding;
            }
            else if (playbackFrame >= 0)
            {
                var pose = thrown.Frames[playbackFrame].Dice[i];
                shown.Add(new(pose.Position, pose.Rotation * die.Pips, IsGlowing: glows));
            }
        }
        return shown;
    }
}
