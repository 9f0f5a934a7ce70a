namespace KestroGames.Content;

/// <summary>Which creature a monster's number means.</summary>
static class Bestiary
{
    public static readonly string[] Families =
        ["slime", "beast", "insect", "plant", "folk", "greenskin", "skeleton", "zombie", "ghost", "demon", "golem", "dragon", "sea", "bird", "machine", "thing"];

    public static Figure Create(int id) => Create(Families[id % Families.Length], id / Families.Length + 1);

    /// <param name="number">The running number within the family.</param>
    public static Figure Create(string family, int number)
    {
        var dice = new Dice(number * 16 + Array.IndexOf(Families, family)) { Number = number };
        var figure = new Figure(dice);
        Pick(figure, family, dice).Draw();
        return figure;
    }

    static Monster Pick(Figure figure, string family, Dice dice) => family switch
    {
        "slime" => new Slime(figure),
        "beast" => new Beast(figure),
        "insect" => new Insect(figure),
        "plant" => new Plant(figure),
        "folk" => new Person(figure, dice.Pick("race", Race.Human, Race.Human, Race.Dwarf, Race.Gnome, Race.Elf),
            dice.Pick("role", Role.Bandit, Role.Bandit, Role.Knight, Role.Mage, Role.Farmer)),
        "greenskin" => new Person(figure, dice.Pick("race", Race.Orc, Race.Goblin, Race.Goblin, Race.Orc),
            dice.Pick("role", Role.Warrior, Role.Brute, Role.Warrior, Role.Mage)),
        "skeleton" => dice.Chance("plan", .7) ? new Skeleton(figure) : new BigSkull(figure),
        "zombie" => dice.Chance("plan", .4) ? new Mummy(figure) : new Person(figure, Race.Human, Role.Zombie, dice.Pick("build", 1, 3, 4, 2)),
        "ghost" => dice.Chance("plan", .6) ? new Ghost(figure) : new Reaper(figure),
        "demon" => dice.Chance("plan", .5) ? new Gorger(figure) : new Person(figure, Race.Demon, dice.Pick("role", Role.Brute, Role.Warrior, Role.Mage)),
        "golem" => dice.Chance("plan", .55) ? new Golem(figure) : new Totem(figure),
        "dragon" => dice.Below("plan", 5) switch { < 2 => new Dragon(figure), < 4 => new Drake(figure), _ => new Serpent(figure) },
        "sea" => new SeaFolk(figure),
        "bird" => new Bird(figure),
        "machine" => new Machine(figure),
        _ => new CursedThing(figure),
    };
}
