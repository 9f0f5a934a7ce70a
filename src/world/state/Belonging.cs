namespace KestroGames.PracticeWorld;

/// <summary>Something that a player would miss: a character, what it wears and carries, or a potion that works.</summary>
/// <param name="Owner">The character, which goes with all that it has.</param>
/// <param name="Kind">Stays the same while the thing is moved, and the character renamed.</param>
/// <param name="Name">By which the character is known; empty for a thing.</param>
/// <param name="Picture">By which a thing is known.</param>
/// <param name="Until">When it ends by itself.</param>
public sealed record Belonging(string Owner, string Kind, string Name = "", ItemIdentifier Picture = default, long Until = long.MaxValue)
{
    internal static IEnumerable<Belonging> Of(Hero hero) =>
    [
        new(hero.Owner, "hero", hero.Character.Name),
        .. from item in hero.Bags.Worn.Concat(hero.Bags.Doll ?? []).Concat(hero.Bags.Backpack).Concat(hero.Companions.Worn.SelectMany(worn => worn))
           where item != null
           select new Belonging(hero.Owner, $"item {item.Identifier}", Picture: item.Identifier),
        .. from potion in hero.Character.Potions
           select new Belonging(hero.Owner, $"potion for {PotionKinds.Raises(potion.Kind)}",
               Picture: new(ItemType.Potion, potion.Kind), Until: potion.Until),
    ];
}
