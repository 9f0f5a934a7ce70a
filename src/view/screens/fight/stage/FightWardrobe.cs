namespace KestroGames.Varnquist.View.Components;

/// <summary>Dresses people for a fight: their own face, their class's clothes, what they really hold. All poses are fetched at once.</summary>
public sealed class FightWardrobe : Component
{
    [Bound] Image sample = null!;

    readonly List<Image> samples = [];

    /// <summary>For how many frames the samples have been there.</summary>
    int framesDrawn;

    public void Dress(FighterBody body, Combatant combatant, bool isOwn)
    {
        if (body.IsOver) return;
        body.ShowPerson(FilmOf(combatant, body.IsLeft, isOwn));
        var kind = ClassValues.Get(combatant.Class)?.GetAnimationClass(combatant.Weapon) switch
        {
            Class.Mage => BlowKind.Throw,
            Class.Scout => BlowKind.Shot,
            _ => BlowKind.Strike
        };
        Fetch(body.Pictures(kind));
    }

    /// <summary>The name of a person's pictures, up to the pose.</summary>
    public static string FilmOf(Combatant combatant, bool isLeft, bool isOwn)
    {
        string side = isLeft ? "right" : "left";
        // Companions have no look of their own choice.
        if (combatant.ID < 1) return $"fighter/{side}/{combatant.Class.ForceRealClass()}/0/0/0/0/0/".ToLowerInvariant();
        long colour = FighterLook.ColourOf(combatant.ID, isOwn);
        string look = FighterLook.Of(combatant.Race, combatant.Gender, combatant.Class, combatant.Portrait, combatant.Weapon, combatant.Shield, colour);
        return $"fighter/{side}/{look}/";
    }

    /// <summary>A picture is painted when it is first drawn. Drawn all but invisibly, side by side, they are painted on all cores.</summary>
    void Fetch(IEnumerable<string> pictures)
    {
        foreach (string picture in pictures)
        {
            var image = Templates.Instantiate(sample, Rect);
            image.Picture = picture;
            image.Rect.SetSize(image.Sprite!.Size);
            image.Object.Active = true;
            samples.Add(image);
        }
    }

    protected override void OnLateUpdate()
    {
        const int framesToDraw = 2;
        if (samples.Count == 0) return;
        framesDrawn++;
        if (framesDrawn < framesToDraw) return;
        foreach (var image in samples) image.Object.Destroy();
        samples.Clear();
        framesDrawn = 0;
    }
}
