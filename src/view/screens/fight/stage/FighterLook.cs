namespace KestroGames.Varnquist.View.Components;

/// <summary>The name that a person's pictures share, up to the pose: face, class, colour of the clothes, and what the hands hold.</summary>
public static class FighterLook
{
    const int OthersColours = 3;

    public static string Of(Player player)
    {
        var who = player.Character;
        var items = player.Inventory;
        return Of(who.Race, who.Gender, who.Class, who.Portrait, items.GetWeapon(secondaryWeapon: false), items.GetWeapon(secondaryWeapon: true),
            ColourOf(player.ID, player is OwnPlayer));
    }

    /// <summary>Everybody keeps his own, in fights and elsewhere.</summary>
    public static long ColourOf(long id, bool isOwn) => isOwn ? 0 : 1 + Math.Abs(id) % OthersColours;

    /// <param name="colour">0 for the player's own.</param>
    public static string Of(Race race, Gender gender, Class trade, FaceData face, Item? weapon, Item? shield, long colour = 0)
    {
        int[] features = [face.Mouth, face.Hair, face.HairColor, face.Brows, face.Eyes, face.Beard, face.Nose, face.Ears, face.Special, face.Special2];
        // A bard's instrument is a special of its own.
        string held = trade == Class.Bard ? "-" : NameOf(weapon);
        string looks = string.Join('-', features.Select(feature => Math.Max(0, feature)));
        return $"{race}{gender}/{trade.ToIndex()}/{looks}/{colour}/{held}/{NameOf(shield)}".ToLowerInvariant();
    }

    /// <summary>Line, picture and colour; 0 for what comes with the clothes.</summary>
    static string NameOf(Item? item) => item is { Type: ItemType.Weapon or ItemType.Shield, Index: > 0 } ? $"{(int)item.Class}-{item.Index}-{item.Color}" : "0";
}
