/*
 * Lays one class picture over a portrait, chosen by fight mode or by status effect. Both loaders
 * first reset the main image, then take their pictures either from the class overlay content,
 * through WithOverlays, or from the mapping that FightSprites shares. Since either may have to be
 * fetched first, the picture can arrive after the method has returned. Positions are written for
 * the left side and mirrored by IsLeft when they are used. The underlay and the two overlays are
 * left out of the common reset and have resets of their own.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What a class lays over its fighter: a paw, an instrument, a minion, a stance. It places the pictures; others move them.</summary>
public sealed class FightPortraitSpecial : Component
{
    /// <summary>
    /// Positions hold for the left side. Multiplied by rightDirection they change only the sign of
    /// x: the minion at (-8, 71.97) stands at (8, 71.97) on the right, the paladin's (41, 38)
    /// becomes (-41, 38).
    /// </summary>
    static readonly Vector2 defaultPivot = new(0.5f), minionPivot = new(0.5f, 0), minionPosition = new(-8, 71.97f),
        paladinStancePosition = new(41, 38), rightDirection = new(-1, 1);
    static readonly Vector2 paladinSpawnShineSize = new(199, 300), paladinUnderlayGlowSize = new(450);
    static readonly Vector3 druidPawScale = new(0.75f);

    public static readonly Vector2 DruidPawPosition = new(0, 25), DruidPawEaglePosition = new(0, 40);
    public static readonly Vector2 NecromancerMinionScale = new(0.75f);
    public static readonly Color InstrumentDefaultColor = new(0.75f, 0.75f, 0.75f);
    public const float PaladinStanceScale = 0.43f;

    [Bound] Mask specialMask = null!;
    [Bound] RectTransform portraitSpecialContainer = null!;
    [Bound] Image specialImage = null!;
    [Bound] Image specialUnderlay = null!;
    [Bound] Image specialOverlay = null!;
    [Bound] Image specialOverlay2 = null!;

    /// <summary>
    /// Set this before loading anything: positions are worked out at that moment, and a later
    /// change moves nothing that is already placed.
    /// </summary>
    public bool IsLeft { get; set; }

    /// <summary>
    /// Built anew at each call, so it follows the current suffix, unlike
    /// FightSprites.FightSpritesID, which is kept.
    /// </summary>
    public static ContentIdentifier ClassSpecialIdentifier =>
        new(typeof(CharacterClassOverlaySprites), "characterclassoverlay" + ContentIdentifierHelper.Suffix,
            "CharacterClassOverlay" + ContentIdentifierHelper.Suffix);

    public RectTransform SpecialMask => specialMask.Rect;
    public RectTransform PortraitSpecialContainer => portraitSpecialContainer;
    public Image SpecialImage => specialImage;
    public Image SpecialUnderlay => specialUnderlay;
    public Image SpecialOverlay => specialOverlay;
    public Image SpecialOverlay2 => specialOverlay2;

    public Vector2 GetDirection() => IsLeft ? Vector2.One : rightDirection;
    public Vector2 GetMinionPosition() => minionPosition * GetDirection();
    public Vector2 GetPaladinPosition() => paladinStancePosition * GetDirection();

    /// <summary>
    /// Only looks at what is already loaded and starts no loading itself; sprites is null whenever
    /// the answer is false.
    /// </summary>
    public static bool TryGetClassOverlaySprites([NotNullWhen(true)] out CharacterClassOverlaySprites? sprites) =>
        (sprites = ContentManager.HasContent(ClassSpecialIdentifier)
            ? ContentManager.GetContent<CharacterClassOverlaySprites>(ClassSpecialIdentifier)
            : null) != null;

    /// <summary>
    /// Modes without a case change nothing, so an earlier picture stays until Reset or another load
    /// replaces it.
    /// </summary>
    public void LoadModeSprites(FightMode fightMode)
    {
        switch (fightMode)
        {
            case FightMode.DruidRage or FightMode.DruidEagle:
                ResetSpecialImageSetup();
                // The retry runs this whole method again, reset included. By then the pictures are
                // there, so the second pass sets them at once.
                WithOverlays(() => LoadModeSprites(fightMode), sprites =>
                {
                    bool isEagle = fightMode == FightMode.DruidEagle;
                    specialImage.Sprite = isEagle ? sprites.DruidEaglePaw : sprites.DruidBearPaw;
                    specialImage.Rect.LocalScale = druidPawScale;
                    specialImage.Rect.AnchoredPosition = isEagle ? DruidPawEaglePosition : DruidPawPosition;
                });
                break;
            case FightMode.PaladinStance2 or FightMode.PaladinStance3:
                ResetSpecialImageSetup();
                // Must come after the reset, which switches the mask on again.
                specialMask.Enabled = false;
                var show = specialImage.ShowLater();
                FightSprites.LoadFightSpriteMapping(mapping =>
                    show(fightMode == FightMode.PaladinStance2 ? mapping.PaladinStanceDefensive : mapping.PaladinStanceOffensive));
                // Needs no picture, so it does not wait for one. It has to follow the reset, which
                // would put scale and position back to plain.
                SetPaladinStanceLayout();
                break;
        }
    }

    public void LoadStatusEffect(FightStatusEffect statusEffect)
    {
        switch (statusEffect.Type)
        {
            case StatusEffectType.NecromancerMinion:
                ResetSpecialImageSetup();
                // Checked only after the reset, so a tier below 1 clears the minion that was
                // shown. Tier 1 takes the first picture of the list; a tier beyond its end gives
                // null instead of an exception.
                if (statusEffect.Tier < 1) return;
                var show = specialImage.ShowLater();
                FightSprites.LoadFightSpriteMapping(mapping => show(mapping.NecromancerMinions.ElementAtOrDefault(statusEffect.Tier - 1)));
                specialImage.Rect.Pivot = minionPivot;
                specialImage.Rect.LocalScale = specialUnderlay.Rect.LocalScale = new(NecromancerMinionScale, 0);
                specialImage.Rect.AnchoredPosition = GetMinionPosition();
                // Derived from where the image stands now, so the image must have been placed
                // first. ResetSpecialImageSetup leaves the underlay alone: its scale and position
                // last until ResetUnderlay.
                specialUnderlay.Rect.AnchoredPosition = specialUnderlay.Rect.GetAnchoredPositionFromOther(specialImage.Rect);
                break;
            case StatusEffectType.BardLute:
                ResetSpecialImageSetup();
                WithOverlays(() => LoadStatusEffect(statusEffect), sprites =>
                {
                    specialImage.Sprite = sprites.BardInstrument;
                    // The reset has made the image white, so the darker tint has to be set again
                    // after each one.
                    specialImage.Color = InstrumentDefaultColor;
                });
                break;
        }
    }

    /// <summary>Uses the pictures, or fetches them and tries again, unless somebody else is shown by then.</summary>
    void WithOverlays(Action again, Action<CharacterClassOverlaySprites> use)
    {
        if (TryGetClassOverlaySprites(out var sprites))
        {
            use(sprites);
            return;
        }
        // Remembered before loading, to tell afterwards whether the image has meanwhile been given
        // to something else.
        int turn = specialImage.Turn;
        ContentManager.LoadContent(ClassSpecialIdentifier, () =>
        {
            // Asking for the sprites once more guards against a load that brought nothing: again()
            // would find them missing, load anew and could go round without end.
            if (this.IsAlive() && specialImage.Turn == turn && TryGetClassOverlaySprites(out _)) again();
        });
    }

    public void SetPaladinStanceLayout()
    {
        specialImage.Rect.LocalScale = new(PaladinStanceScale);
        specialImage.Rect.AnchoredPosition = GetPaladinPosition();
    }

    /// <summary>
    /// Call this after the underlay and overlays were reset, since ResetImage lets them fill the
    /// container again and these sizes would be lost.
    /// </summary>
    public void SetPaladinOverAndUnderlaySizes()
    {
        specialOverlay.Rect.SetSize(paladinSpawnShineSize);
        specialOverlay2.Rect.SetSize(paladinSpawnShineSize);
        specialUnderlay.Rect.SetSize(paladinUnderlayGlowSize);
    }

    /// <summary>Back to filling the container, plain and upright.</summary>
    public static void ResetImage(Image image, bool deactivate)
    {
        // Without deactivate the object stays as active or inactive as it was; nothing here
        // switches it on.
        if (deactivate) image.Object.Active = false;
        var rect = image.Rect;
        rect.AnchoredPosition = Vector2.Zero;
        rect.OffsetMin = rect.OffsetMax = Vector2.Zero;
        rect.LocalScale = Vector3.One;
        rect.Pivot = defaultPivot;
        rect.LocalAngles = Vector3.Zero;
        image.Sprite = null;
        image.Color = Color.White;
    }

    public void ResetSpecialImageSetup()
    {
        specialMask.Enabled = true;
        ResetImage(specialImage, deactivate: false);
    }

    public void ResetUnderlay() => ResetImage(specialUnderlay, deactivate: true);
    public void ResetOverlay() => ResetImage(specialOverlay, deactivate: true);
    public void ResetOverlay2() => ResetImage(specialOverlay2, deactivate: true);

    /// <summary>
    /// Hides the special image and undoes what was done to its container, but does not touch
    /// underlay or overlays. Loading a mode or an effect later does not set the object active
    /// again, so whoever wants to see it must do so.
    /// </summary>
    public void Reset()
    {
        specialImage.Object.Active = false;
        portraitSpecialContainer.LocalScale = Vector3.One;
        portraitSpecialContainer.LocalAngles = Vector3.Zero;
        ResetSpecialImageSetup();
    }
}
