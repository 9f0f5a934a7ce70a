namespace KestroGames.Varnquist.View.Components;

/// <summary>What is heard and read with a blow: sounds, damage and words, each at the moment when the movement shows it.</summary>
/// <remarks>Moments are seconds at the usual speed. The template sets those of the movements.</remarks>
public sealed class BlowEffects : Component
{
    const float NumberFollows = 1 / 3f, PictureSize = 1.3f;
    const int Scatter = 200;

    static readonly Color criticalColor = new(1, 0.5f, 0.3f);

    /// <summary>Whether it is the left one, the damage, and whether it is critical.</summary>
    public event Action<bool, long, bool>? Damaged;

    public float Speed { get; set; } = 1;

    /// <summary>In a rage, numbers come so fast that they would lie on each other.</summary>
    public bool ScattersNumbers { get; set; }

    public float ShieldSoundDelay { get; set; } = 1;
    public float HitSoundDelay { get; set; } = 1;
    public float EvadeDelay { get; set; } = 1;
    public float AttackSoundDelay { get; set; } = 0.3f;
    public float CatapultHitSoundDelay { get; set; } = 1;
    public float PotionDelay { get; set; } = 1;
    public Color DemonhunterReviveColor { get; set; } = Color.White;
    public Color PaladinHealColor { get; set; } = Color.White;

    public void RunAction(float moment, Action action)
    {
        if (moment <= 0) action();
        else Run(Later(moment / Speed, action));
    }

    public void Sound(string sound, float moment = 0) => RunAction(moment, () => WeaponSounds.LoadAndPlay(sound, 1));

    public void Damage(string sound, float moment, long damage, FightCharacterAnimations who, bool critical) => RunAction(moment, () =>
    {
        WeaponSounds.LoadAndPlay(sound, 1);
        if (damage == 0) return;
        Damaged?.Invoke(who.IsLeft, damage, critical);
        RunAction(NumberFollows, () => ShowNumber(damage, who, critical));
    });

    public void Word(string sound, float moment, string textID, FightCharacterAnimations who) => RunAction(moment, () =>
    {
        WeaponSounds.LoadAndPlay(sound, 1);
        if (!IsCovered(who) && FloatingTextManager.Create(who.numberPlace, LocaProvider.Localize(textID)) is { } word)
            FightNumber.Dress(word, who.numberPlace, critical: false, Speed);
    });

    public static void Picture(Sprite? picture, FightCharacterAnimations who)
    {
        if (!IsCovered(who)) FloatingTextManager.Create(who.numberPlace, picture, PictureSize);
    }

    void ShowNumber(long damage, FightCharacterAnimations who, bool critical)
    {
        if (IsCovered(who) || FloatingTextManager.Create(who.numberPlace, damage.ToNumberString()) is not { } number) return;
        FightNumber.Dress(number, who.numberPlace, critical, Speed);
        if (critical) number.Text.Color = criticalColor;
        if (ScattersNumbers) number.Rect.AnchoredPosition += new Vector2(Rand.Shared.Range(-Scatter, Scatter), Rand.Shared.Range(-Scatter, Scatter));
    }

    /// <summary>Floating texts lie above everything else, so they would lie above a dialog, and above what the chat says.</summary>
    static bool IsCovered(FightCharacterAnimations fighter) =>
        ScreenManager.Instance?.CurrentDialog != null || PanelManager.Instance?.ChatPanel?.View?.Covers(fighter.numberPlace) == true;

    static IEnumerable<Wait> Later(float delay, Action action)
    {
        yield return Wait.Seconds(delay);
        action();
    }
}
