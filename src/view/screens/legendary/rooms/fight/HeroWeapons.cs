/*
 * Animates one attack of the hero at a time. Load picks the weapons, their pictures and the class
 * whose style of attack is used, and must run before Attack. Attack then steps a share from 0 to
 * 1, and Swing, Shoot or Cast derives each pose from that share alone. Between attacks PutAway
 * keeps all five pictures hidden.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The hero's weapons as he sees them himself: a swing, a shot or a spell at the monster, on which this element is centred.</summary>
public sealed class HeroWeapons : Component
{
    const float AttackSeconds = 0.1f, HeldScale = 2, SwungScale = 3, SwingDegrees = 180, TiltDegrees = 45;

    /// <summary>Shares of an attack from afar: the weapon is raised, the bolt leaves, the shot lands.</summary>
    const float Raised = 0.3f, BoltLeaves = 0.4f, Lands = 0.7f;

    const float BowPush = 50;

    [Bound] Image playerWeaponImage = null!, playerSecondWeaponImage = null!, projectileImage = null!, mageProjectileImage = null!, hitImage = null!;
    [Bound] RectTransform playerWeaponStart = null!, playerWeaponEnd = null!, playerSecondWeaponStart = null!, playerSecondWeaponEnd = null!;
    [Bound] RectTransform playerBowStart = null!, playerStaffStart = null!;

    /// <summary>
    /// Null stands for a bare hand, which is drawn as a fist.
    /// </summary>
    Item? weapon, secondWeapon;
    Class heroClass, animationClass;

    public void Load(OwnPlayer hero)
    {
        PutAway();
        heroClass = hero.Class;
        weapon = Held(hero.Inventory.GetWeapon(secondaryWeapon: false));
        secondWeapon = heroClass.HasTwoWeapons() ? Held(hero.Inventory.GetWeapon(secondaryWeapon: true)) : null;
        // The style follows the weapon as well as the class, and is the warrior's swing where the
        // class has no values.
        animationClass = ClassValues.Get(heroClass)?.GetAnimationClass(weapon) ?? Class.Warrior;
        Show(playerWeaponImage, weapon);
        Show(playerSecondWeaponImage, secondWeapon);
        playerWeaponImage.FlipX = animationClass is Class.Mage or Class.Scout;
        switch (animationClass)
        {
            case Class.Scout:
                // A scout's or mage's style needs a weapon in hand, for its index is read here
                // without a null check.
                ShotSprites.LoadShot(projectileImage, Class.Scout, weapon!.Index, weapon.Color);
                FightSprites.LoadArrowHit(hitImage);
                break;
            case Class.Mage:
                FightSprites.LoadMageHit(mageProjectileImage, weapon!.Index);
                hitImage.Sprite = SpriteProvider.DefaultSprite;
                break;
            default:
                FightSprites.LoadWeaponHit(hitImage, isNecromancerMinion: false);
                break;
        }
    }

    /// <param name="withSecondHand">Heeded by those who carry two weapons.</param>
    public IEnumerable<Wait> Attack(Vector2 target, bool withSecondHand)
    {
        // Without a second weapon the request is ignored and the main hand attacks.
        bool isSecond = withSecondHand && secondWeapon != null;
        var (item, image) = isSecond ? (secondWeapon, playerSecondWeaponImage) : (weapon, playerWeaponImage);
        Rect.AnchoredPosition = target;
        image.Object.Active = true;
        WeaponSounds.LoadAndPlay(item != null
            ? WeaponSounds.GetName(item, WeaponMode.Attack, heroClass)
            : WeaponSounds.GetName(ItemType.None, Class.Warrior, 0, WeaponMode.Attack, heroClass));
        foreach (float share in Stepper.Shares(AttackSeconds))
        {
            // The second hand is asked about first because it swings whatever the animation class
            // is.
            if (isSecond) Swing(image, playerSecondWeaponStart, playerSecondWeaponEnd, share, turn: -1);
            else if (animationClass == Class.Scout) Shoot(share);
            else if (animationClass == Class.Mage) Cast(share);
            else Swing(image, playerWeaponStart, playerWeaponEnd, share, turn: 1);
            // The hit shows for the last 30% of the attack, about 0.03 of its 0.1 seconds.
            hitImage.Object.Active = share >= Lands;
            yield return Stepper.Pause;
        }
        PutAway();
    }

    /// <summary>Null for an empty hand.</summary>
    static Item? Held(Item? item) => item == null || item.FightWeaponIdentifier.Type.IsSpecialWeapon() ? null : item;

    static void Show(Image image, Item? item)
    {
        if (item == null) FightSprites.LoadSpecialWeaponImage(image, FightSpecialWeapon.Fist);
        else ItemSprites.LoadItem(image, item.FightWeaponIdentifier);
    }

    static void Pose(Image image, Vector2 place, float degrees, float scale, float alpha)
    {
        image.Rect.AnchoredPosition = place;
        image.Rect.LocalAngles = new(0, 0, degrees);
        image.Rect.LocalScale = new(scale, scale, 1);
        image.SetAlpha(alpha);
    }

    /// <summary>
    /// Turns a stretch of the attack into its own share, held at 0 before it and at 1 after it: 0.5
    /// between 0.3 and 0.7 gives 0.5, and 0.2 gives 0. The end must lie after the start, or the
    /// division fails.
    /// </summary>
    static float Within(float share, float from, float to) => Math.Clamp((share - from) / (to - from), 0, 1);

    /// <summary>Bow and staff fade in while they are raised, and out when the shot has landed.</summary>
    static float HeldAlpha(float share) => Within(share, 0, Raised) - Within(share, Lands, 1);

    /// <summary>
    /// The angle runs from -45 to 135 degrees, passing 45 half way; a turn of -1 mirrors this for
    /// the second hand.
    /// </summary>
    static void Swing(Image image, RectTransform from, RectTransform to, float share, int turn) =>
        Pose(image, Vector2.Lerp(from.AnchoredPosition, to.AnchoredPosition, share), turn * (SwingDegrees * share - TiltDegrees), SwungScale, 1);

    void Shoot(float share)
    {
        var bow = playerBowStart.AnchoredPosition;
        var target = hitImage.Rect.AnchoredPosition;
        float flown = Within(share, Raised, Lands);
        // The bow moves up to 50 units towards the target while it is raised, then falls back as
        // the arrow flies. At share 0.3 the push is 50, at 0.5 it is 25, and from 0.7 on it is 0.
        Pose(playerWeaponImage, bow + Vector2.Normalize(target - bow) * BowPush * (Within(share, 0, Raised) - flown), 0, HeldScale, HeldAlpha(share));
        projectileImage.Rect.AnchoredPosition = Vector2.Lerp(bow, target, flown);
        // The arrow is visible from the start, but rests at the bow until the flight begins at
        // 0.3.
        projectileImage.Object.Active = share < Lands;
    }

    void Cast(float share)
    {
        var staff = playerStaffStart.AnchoredPosition;
        // The staff stays in its place and only tilts, from 0 to 45 degrees, by share 0.3.
        Pose(playerWeaponImage, staff, TiltDegrees * Within(share, 0, Raised), HeldScale, HeldAlpha(share));
        mageProjectileImage.Rect.AnchoredPosition = Vector2.Lerp(staff, hitImage.Rect.AnchoredPosition, Within(share, BoltLeaves, Lands));
        // Unlike the arrow, the bolt stays hidden until it leaves at 0.4. It vanishes at 0.7, just
        // when the hit appears.
        mageProjectileImage.Object.Active = share is >= BoltLeaves and < Lands;
    }

    void PutAway()
    {
        foreach (var image in (Image[])[playerWeaponImage, playerSecondWeaponImage, projectileImage, mageProjectileImage, hitImage])
            image.Object.Active = false;
    }
}
