/*
 * Holds what one fighter strikes with and draws it into two images handed in from outside. Set
 * comes first, since IsPaw and Sound answer from what it stored: it clears both images, so that
 * nothing of the last weapon stays, and then Show loads the new pictures.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What a fighter strikes with in a round: its picture, what it sends out, and its sound.</summary>
sealed class WeaponLook(Image picture, Image projectile)
{
    ItemIdentifier identifier;

    public string Sound { get; private set; } = "";

    public bool IsPaw => identifier.Type.IsSpecialWeapon() && (FightSpecialWeapon)identifier.Type is FightSpecialWeapon.DruidCat or FightSpecialWeapon.DruidBear
        or FightSpecialWeapon.DruidEagle or FightSpecialWeapon.Swoosh or FightSpecialWeapon.Claw;

    public void Set(Item? item, Class attackerClass)
    {
        picture.Sprite = projectile.Sprite = null;
        identifier = item?.Identifier ?? default;
        Sound = item == null ? "" : WeaponSounds.GetName(item, WeaponMode.Attack, attackerClass);
        if (item != null) Show(item.FightWeaponIdentifier, item.Class);
    }

    void Show(ItemIdentifier shown, Class itemClass)
    {
        if (shown.Type.IsSpecialWeapon())
        {
            var special = (FightSpecialWeapon)shown.Type;
            if (special.HasVisibleWeaponImage()) FightSprites.LoadSpecialWeaponImage(picture, special);
            return;
        }
        ItemSprites.LoadItem(picture, shown);
        // Special weapons have returned by now and get no projectile. The last argument goes into
        // the sprite's name: a scout's index 7 ends in _7_1, a mage's in _7.
        if (itemClass is Class.Scout or Class.Mage) ShotSprites.LoadShot(projectile, itemClass, shown.Index, itemClass == Class.Scout ? 1 : 0);
    }
}
