namespace KestroGames.Varnquist.View.Components;

/// <summary>How the hit that a fighter takes in a round looks and sounds, by what it was dealt with.</summary>
/// <param name="animations">Claws, a swoosh, a splash, fire and an eagle.</param>
sealed class HitLook(Image picture, List<SpriteFrameAnimation> animations)
{
    const int WildMageHit = 102, MinionHit = 6;

    ItemIdentifier identifier;

    public string Sound { get; private set; } = "";
    public string CriticalSound { get; private set; } = "";

    /// <summary>Heard with either of them.</summary>
    public string RuneSound { get; private set; } = "";

    public bool HasAnimationSprites => animations[0].HasAnimationSprites;
    public bool HasSpecialHit => identifier.Type.IsSpecialWeapon();

    public float SpeedModifier
    {
        set
        {
            foreach (var animation in animations) animation.SpeedModifier = value;
        }
    }

    public void SetSprites(FightSpriteMapping mapping)
    {
        List<Sprite>[] frames =
        [
            mapping.HitAnimation1Frames, mapping.HitAnimation2Frames, mapping.HitAnimation3Frames, mapping.HitAnimation4Frames, mapping.HitAnimation5Frames
        ];
        for (int i = 0; i < frames.Length; i++) animations[i].LoadAnimation(frames[i], play: false);
    }

    public void Set(Item? item, Class attackerClass)
    {
        picture.Sprite = null;
        identifier = item?.Identifier ?? default;
        RuneSound = Sound = CriticalSound = "";
        if (item == null) return;
        var (rune, strength) = RuneOf(item);
        bool showsRune = rune != RuneAttributeType.None && (HasSpecialHit || ClassOf(item, attackerClass) is Class.Warrior or Class.Scout);
        if (HasSpecialHit) ShowSpecialHit((FightSpecialWeapon)identifier.Type);
        else if (!showsRune) ShowPlainHit(item, attackerClass);
        if (showsRune)
        {
            FightSprites.LoadRuneHit(picture, rune);
            Turn(90);
        }
        picture.Rect.Parent!.LocalScale = new(showsRune ? strength : 1);
        if (showsRune || (rune != RuneAttributeType.None && ClassOf(item, attackerClass) == Class.Mage))
            RuneSound = WeaponSounds.GetRuneName(rune, WeaponMode.Hit);
        Sound = WeaponSounds.GetName(item, WeaponMode.Hit, attackerClass);
        CriticalSound = WeaponSounds.GetName(item, WeaponMode.Critical, attackerClass);
    }

    public void PlayCustomHitAnimation()
    {
        if (!HasSpecialHit) return;
        int index = ((FightSpecialWeapon)identifier.Type).GetCustomHitAnimationIndex(AttackType.None);
        if (index >= 1 && index <= animations.Count) animations[index - 1].PlayFromStart();
    }

    /// <summary>A druid strikes like a warrior, whatever he holds.</summary>
    static Class ClassOf(Item item, Class attackerClass) => attackerClass == Class.Druid ? Class.Warrior : item.Class;

    /// <summary>The elemental rune that counts, and how large its effect is drawn.</summary>
    static (RuneAttributeType Rune, float Strength) RuneOf(Item item)
    {
        const float fullValue = 60, smallest = 0.3f;
        int place = Array.FindLastIndex(item.AttributeTypes, type => type.IsDamageRuneAttribute());
        return place < 0
            ? (RuneAttributeType.None, 1)
            : (item.AttributeTypes[place].ToRuneAttributeType(), Math.Clamp(item.AttributeValues[place] / fullValue * (1 - smallest) + smallest, smallest, 1));
    }

    void ShowPlainHit(Item item, Class attackerClass)
    {
        switch (ClassOf(item, attackerClass))
        {
            case Class.Mage:
                FightSprites.LoadMageHit(picture, item.Index);
                Turn(item.Index == WildMageHit ? 10 : 90);
                break;
            case Class.Warrior:
                FightSprites.LoadWeaponHit(picture, isNecromancerMinion: false);
                Tilt();
                break;
            case Class.Scout:
                FightSprites.LoadArrowHit(picture);
                Turn(90);
                break;
        }
    }

    void ShowSpecialHit(FightSpecialWeapon weapon)
    {
        if (weapon == FightSpecialWeapon.Empty) return;
        int custom = weapon.GetCustomHitAnimationIndex(AttackType.None);
        if (custom is not (0 or MinionHit)) return;
        FightSprites.LoadWeaponHit(picture, isNecromancerMinion: custom == MinionHit);
        Tilt();
    }

    void Tilt() => picture.Rect.LocalAngles = new(0, 0, Rand.Shared.Range(-15, 15));
    void Turn(float most) => picture.Rect.LocalAngles += new Vector3(0, 0, Rand.Shared.Range(-most, most));
}
