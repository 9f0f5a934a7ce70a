namespace KestroGames.Varnquist.View.Components;

/// <summary>
/// A fighter on his feet. People have a picture for every pose; monsters have one, which leans, leaps and is squashed.
/// </summary>
public sealed class FighterBody : Component
{
    const float MonsterSize = 0.98f, SmallMonster = 0.76f, FallenMonster = 0.68f;
    const double AsideSeconds = 0.3;

    static readonly Material solid = Material.Named("Solid");

    [Bound] RectTransform frame = null!;
    [Bound] Image figure = null!;
    [Bound] Image flash = null!;
    [Bound] Image shadow = null!;
    [Bound] RectTransform dizziness = null!;
    [Bound] List<Image> dizzyStars = [];

    /// <summary>The name of a person's pictures up to the pose; empty for monsters.</summary>
    string film = "";

    public bool IsLeft { get; set; }

    /// <summary>Where he goes when the battle is over, and how large he is there.</summary>
    public Vector2 Aside { get; set; }
    public float AsideScale { get; set; } = 1;

    public bool IsPerson => film != "";

    /// <summary>The fighter stays as he stands now: he has won or lost.</summary>
    public bool IsOver { get; private set; }

    /// <summary>The ground below him.</summary>
    public RectTransform Frame => frame;

    float Toward => IsLeft ? 1 : -1;

    /// <param name="pictures">Their name up to the pose.</param>
    public void ShowPerson(string pictures)
    {
        film = pictures;
        figure.FlipX = flash.FlipX = false;
        shadow.Object.Active = true;
        figure.Rect.LocalScale = flash.Rect.LocalScale = Vector3.One;
        Rest();
    }

    /// <summary>Leaves the picture to whoever loads it.</summary>
    public Image ShowMonster()
    {
        film = "";
        figure.FlipX = flash.FlipX = IsLeft;
        shadow.Object.Active = false;
        figure.Rect.LocalScale = flash.Rect.LocalScale = new(MonsterSize);
        Rest();
        return figure;
    }

    /// <summary>The pictures that a person needs for a kind of attack.</summary>
    public IEnumerable<string> Pictures(BlowKind kind) => IsPerson ? Blow.Poses(kind).Concat(["parry", "cheer", "down"]).Select(pose => film + pose) : [];

    public void Rest()
    {
        if (IsOver) Tween.CompleteAll(Object);
        Rect.AnchoredPosition = Vector2.Zero;
        Rect.LocalScale = Vector3.One;
        IsOver = dizziness.Object.Active = false;
        figure.Material = null;
        Show(new("ready"));
    }

    public void Show(in Stance stance)
    {
        if (IsOver) return;
        Take(stance);
    }

    /// <summary>Behind the shield, until the blow has spent itself.</summary>
    public void Parry(float speed) => Run(Act(Blow.Parry, Blow.Length(critical: false), speed));

    /// <summary>The free hand throws.</summary>
    public void Cast(float speed) => Run(Act(frame => Blow.Attack(frame, BlowKind.Throw, BlowOutcome.Hit, false, 0), Blow.Length(critical: false), speed));

    public void Evade(float speed) => Run(Act(Blow.Evade, Blow.EvadeLength, speed));

    IEnumerable<Wait> Act(Func<float, Stance> stand, int frames, float speed)
    {
        for (float frame = 0; frame < frames; frame += Time.Delta * Blow.FramesPerSecond * speed)
        {
            Show(stand(frame));
            yield return Wait.Frame;
        }
        Show(new("ready"));
    }

    /// <summary>The end of a battle: both make room for the result. One cheers, the other sits or lies where he fell.</summary>
    public void End(bool won, float lift)
    {
        IsOver = false;
        if (won) Take(new("cheer", 0, 0, 0, SmallMonster, SmallMonster));
        else if (IsPerson) Take(new("down"));
        else
        {
            Take(new("", 270, 130, -82, FallenMonster, FallenMonster));
            // The shadow in its picture would stand upright beside it.
            figure.Material = solid;
        }
        IsOver = true;
        dizziness.Object.Active = !won;
        dizziness.AnchoredPosition = IsPerson ? new(-Toward * 20, 690) : new(-Toward * 90, 440);
        new Sequence().SetTarget(Object)
            .Insert(0, Rect.MoveAnchoredTo(Aside + new Vector2(0, lift), AsideSeconds))
            .Insert(0, Rect.ScaleTo(AsideScale, AsideSeconds));
    }

    void Take(in Stance stance)
    {
        if (IsPerson) SetPicture(Sprite.Named(film + stance.Pose));
        else if (figure.Sprite != null) SetPicture(figure.Sprite);
        frame.AnchoredPosition = new(Toward * stance.Step, stance.Rise);
        // People bend by themselves. Turned and squashed, each frame of them would have to be drawn anew.
        frame.LocalAngles = IsPerson ? Vector3.Zero : new(0, 0, -Toward * stance.Tilt);
        frame.LocalScale = IsPerson ? Vector3.One : new(stance.Wide, stance.High, 1);
        shadow.Rect.AnchoredPosition = new(Toward * stance.Step, 0);
        shadow.SetAlpha(1 - MathF.Min(0.6f, stance.Rise / 300));
        flash.Object.Active = stance.Flash > 0;
        flash.SetAlpha(stance.Flash * 0.8f);
    }

    void SetPicture(Sprite sprite)
    {
        foreach (var image in (ReadOnlySpan<Image>)[figure, flash])
        {
            if (image.Sprite != sprite) image.Sprite = sprite;
            if (image.Rect.Size != sprite.FullSize) image.Rect.SetSize(sprite.FullSize);
            image.Rect.Pivot = IsPerson ? sprite.Pivot : new(0.5f, 0);
        }
    }

    protected override void OnUpdate()
    {
        // A monster's picture arrives late and brings its size with it.
        if (!IsPerson && figure.Sprite is { } sprite && flash.Sprite != sprite) SetPicture(sprite);
        if (!dizziness.Object.Active) return;
        for (int i = 0; i < dizzyStars.Count; i++)
        {
            float angle = (float)(Time.Now * 2.4 % MathF.Tau) + i * MathF.Tau / dizzyStars.Count;
            dizzyStars[i].Rect.AnchoredPosition = new(MathF.Cos(angle) * 190, MathF.Sin(angle) * 44);
            dizzyStars[i].Rect.LocalScale = new(0.8f - 0.25f * MathF.Sin(angle));
        }
    }
}
