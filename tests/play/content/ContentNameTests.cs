using KestroGames.Tests;

namespace KestroGames.Varnquist.PlayTests;

public class ContentNameTests : Fresh
{
    /// <summary>A star stands where the low resolution has its suffix.</summary>
    static readonly (Func<ContentIdentifier> Rule, string Name)[] names =
    [
        (() => ContentIdentifierHelper.GetIdentifier(BackgroundType.Quest, 7), "locations*/questbackground7*:location07*"),
        (() => ContentIdentifierHelper.GetIdentifier(BackgroundType.Portal, 0), "locations*/portalbackground0*:location_portal_1*"),
        (() => ContentIdentifierHelper.GetPetBackground(PetType.Fire), "locations*/petsbackground3*:location_pets_fire*"),
        (() => ContentIdentifierHelper.GetIdentifier(typeof(WitchSprites)), "witchsprites*:witchsprites*"),
        (() => ContentIdentifierHelper.GetIdentifier(typeof(RuneSprites)), "runesprites:runesprites"),
        (() => ContentIdentifierHelper.GetFrameSprite(FrameType.WorldBossBronze), "framesprites/worldbossbronze_frame:worldbossbronze_frame"),
        (() => ContentIdentifierHelper.GetWorldBossFightBackgroundIdentifier(leftSide: true), "worldboss/wbfightbgleft*:bg_wb_left"),
        (() => ContentIdentifierHelper.GetDealerBackground(Daytime.Night, SpecialEvent.Halloween, isMushroomSale: true),
            "mushroomdealer/halloween_night*:bg_halloween_night"),
        (() => ContentIdentifierHelper.GetDealerCheckoutPortrait(SpecialEvent.WinterSale, isMushroomSale: false),
            "dealerportrait/portrait_sale*:dealerportrait_sale*"),
        (() => MonsterSprites.GetIdentifier(17), "monsters*/m0017*:monster17"),
        // The monsters of raids have other numbers than their pictures.
        (() => MonsterBackgroundSprites.GetIdentifier(1049), "monsters/backgrounds/monsterbackgroundsguild:MonsterBackgroundsGuild"),
        (() => MonsterBackgroundSprites.GetIdentifier(1050), "monsters/backgrounds/monsterbackgroundsguild:MonsterBackgroundsGuild"),
    ];

    [Theory, InlineData(false, ""), InlineData(true, "_sd")]
    public void Content_is_found_by_kind_place_and_resolution(bool low, string suffix)
    {
        GameModelManager.CurrentGameModel.Settings.SdGraphics = low;
        Assert.Equal(names.Select(name => name.Name.Replace("*", suffix)),
            names.Select(name => name.Rule()).Select(name => $"{name.AssetBundle}:{name.AssetName}"));
        Assert.Equal(low ? "petmediumsprites" : "monsters/m0812", MonsterSprites.GetIdentifier(812).AssetBundle);
    }

    [Theory]
    [InlineData(ItemType.Weapon, Class.Warrior, 9, Class.Warrior, "sounds/wpns/w1_0/wpn_1_4_s")]
    [InlineData(ItemType.Weapon, Class.Mage, 63, Class.Warrior, "sounds/wpns/w2_0/wpn_2_16_s")]
    [InlineData(ItemType.Weapon, Class.Scout, 77, Class.Scout, "sounds/wpns/w3_1/wpn_3_1_s")]
    [InlineData(ItemType.Shield, Class.Mage, 5, Class.Mage, "sounds/wpns/w1_2/wpn_1_2_s")]
    [InlineData(ItemType.Claw, Class.Mage, 0, Class.Mage, "sounds/wpns/w1_1/wpn_1_5_s")]
    [InlineData(ItemType.Weapon, Class.Mage, 9, Class.Druid, "sounds/wpns/w1_3/wpn_1_3_s")]
    public void A_weapon_sounds_like_its_picture(ItemType type, Class kind, int picture, Class owner, string path) =>
        Assert.Equal(path, WeaponSounds.GetName(type, kind, picture, WeaponMode.Attack, owner));
}
