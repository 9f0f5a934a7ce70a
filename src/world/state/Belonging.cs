namespace KestroGames.PracticeWorld;

/// <summary>Something that a player would miss.</summary>
/// <param name="Key">Stays the same while it is moved or renamed.</param>
/// <param name="Name">By which a character is known; empty for a thing.</param>
/// <param name="Picture">By which a thing is known.</param>
/// <param name="Until">When it ends by itself.</param>
public sealed record Belonging(string Key, string Name = "", ItemIdentifier Picture = default, long Until = long.MaxValue)
{
    internal static IEnumerable<Belonging> Of(Hero hero) =>
    [
        new($"hero {hero.Owner}", hero.Character.Name),
        .. from item in hero.Bags.Worn.Concat(hero.Bags.Doll ?? []).Concat(hero.Bags.Backpack).Concat(hero.Companions.Worn.SelectMany(worn => worn))
           where item != null
           select new Belonging($"item {item.Identifier} of {hero.Owner}", Picture: item.Identifier),
        .. from potion in hero.Character.Potions
           select new Belonging($"potion for {PotionKinds.Raises(potion.Kind)} of {hero.Owner}",
               Picture: new(ItemType.Potion, potion.Kind), Until: potion.Until),
    ];
}
