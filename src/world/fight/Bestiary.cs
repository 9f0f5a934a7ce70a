namespace KestroGames.PracticeWorld;

/// <summary>Which monsters live where.</summary>
static class Bestiary
{
    /// <summary>Of the monsters of quests and expeditions, against somebody who keeps up with his level.</summary>
    public const double QuestStrength = 0.77;

    /// <summary>Met on quests; the album has a chapter for them.</summary>
    public static readonly IReadOnlyList<int> Quest =
    [
        1, 4, 5, 8, 10, 11, 13, 14, 18, 19, 20, 22, 24, 25, 26, 29, 32, 34, 35, 40, 41, 44, 45, 50, 54, 58, 63, 65, 67, 70, 71, 72, 74, 76, 79, 80, 83,
        85, 87, 88, 91, 95, 96, 100, 104, 105, 108, 109, 111, 112, 113, 115, 116, 117, 119, 120, 121, 123, 124, 126, 127, 132, 133, 134, 138, 142, 145,
        148, 152, 155, 157, 162, 169,
    ];

    /// <summary>Who is drawn with a staff, a wand or a wizard's hat, though his family has no magic.</summary>
    static readonly HashSet<int> magicians =
    [
        4, 17, 45, 51, 67, 100, 101, 103, 107, 112, 120, 152, 158, 165, 192, 193, 194, 215, 216, 217, 240, 241, 400, 426, 456, 486, 493, 509, 534, 544,
        571, 574, 577, 1119, 1150, 1156, 1162, 1168, 1180, 1187, 1189, 1208, 1209, 1240, 1249, 1256, 1325, 1340, 1403, 1411,
    ];

    static readonly Class[] anyClass = [Class.Warrior, Class.Mage, Class.Scout];

    /// <summary>As its picture has it. Pets and hydras take turns.</summary>
    public static Class ClassOf(int monster) => magicians.Contains(monster) ? Class.Mage : Content.Bestiary.FamilyOf(monster) switch
    {
        "ghost" or "thing" or "dragon" => Class.Mage,
        "beast" or "bird" or "insect" or "sea" => Class.Scout,
        "" or "hydra" => anyClass[monster % anyClass.Length],
        _ => Class.Warrior,
    };

    /// <summary>What it strikes with.</summary>
    public static ItemType WeaponOf(int monster) => Content.Bestiary.FamilyOf(monster) switch
    {
        "slime" or "sea" or "plant" => ItemType.Splat,
        "bird" or "insect" or "ghost" => ItemType.Swoosh,
        "skeleton" or "zombie" => ItemType.Bone,
        "greenskin" or "goblin" or "troll" => ItemType.Club,
        "golem" when Content.Bestiary.IsKeeper(monster) => ItemType.Fire,
        "demon" => ItemType.Fire,
        "golem" or "machine" => ItemType.StoneFist,
        "folk" => ItemType.None,
        _ => ItemType.Claw,
    };
}
