namespace KestroGames.Varnquist.Models;

/// <summary>The companion Bert: a warrior of more life, without a shield.</summary>
public static class BertHelper
{
    public static readonly ClassValues ClassValues =
        WarriorHelper.ClassValues with { LifeMultiplier = 6.1f, SecondaryWeaponSlotType = ItemType.None, ClassTextIcon = "" };
}
