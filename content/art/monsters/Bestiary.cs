/*
 * Turns a creature's number into a finished drawing. Create first handles the numbers with a maker
 * of their own: pets, defenders, keepers and the named ones. The rest are looked up in Members, a
 * table that Count builds from Dungeons and Ranges on first use and that gives a family and a
 * running number within it. These two seed the dice and let Pick choose the class that draws, so a
 * number keeps its looks only while the order of the tables stays the same.
 */
namespace KestroGames.Content;

/// <summary>
/// Which creature a monster's number means. A range names the families that live there; they take turns, and each family counts its members,
/// so that neighbours differ and every kind comes up.
/// </summary>
public static class Bestiary
{
    /// <summary>
    /// Bounds are inclusive. Create divides its special numbers by them, and CreateDefender relies
    /// on soldiers, mages, archers and ramparts following one another without a gap.
    /// </summary>
    const int FirstPet = 800, LastPet = 899, PetsPerElement = 20, FirstSoldier = 710, FirstMage = 720, FirstArcher = 730, FirstRampart = 740, LastRampart = 759,
        GuildPet = 208, FirstKeeper = 940, LastKeeper = 954, FirstHydra = 1300;

    /// <summary>
    /// The position of a name is part of the seed and also decides the family of unlisted numbers.
    /// Reordering the list, or inserting before its end, would change how creatures look.
    /// </summary>
    public static readonly string[] Families =
        ["slime", "beast", "insect", "plant", "folk", "greenskin", "skeleton", "zombie", "ghost", "demon", "golem", "dragon", "sea", "bird", "machine", "thing", "goblin",
            "troll", "hydra"];

    /// <summary>The dwellers of the first ten dungeons, scattered among the monsters of the road.</summary>
    static readonly (string Families, int[] Numbers)[] Dungeons =
    [
        ("skeleton zombie ghost", [129, 75, 6, 84, 31, 56, 144, 114, 27, 166]),
        ("golem greenskin insect", [62, 12, 69, 86, 51, 73, 23, 48, 92, 7]),
        ("greenskin golem beast", [28, 3, 57, 103, 140, 78, 93, 15, 122, 170]),
        ("folk thing sea", [131, 151, 94, 107, 46, 39, 141, 47, 137, 172]),
        ("dragon sea plant", [9, 150, 36, 153, 17, 64, 161, 118, 160, 171]),
        ("plant slime insect", [128, 33, 77, 81, 89, 16, 53, 30, 110, 167]),
        ("demon golem dragon", [66, 97, 82, 130, 60, 135, 102, 52, 149, 168]),
        ("beast ghost golem", [38, 143, 147, 59, 106, 154, 146, 98, 156, 164]),
        ("zombie insect thing", [136, 125, 99, 37, 68, 49, 90, 42, 55]),
        ("greenskin demon skeleton", [101, 2, 43, 21, 61, 163, 139, 159, 158, 165]),
    ];

    /// <summary>
    /// Both ends are included. An entry put in the middle raises the running numbers of its
    /// families in all later entries, and so changes their looks; one added at the end leaves the
    /// earlier ones alone.
    /// </summary>
    static readonly (int First, int Last, string Families)[] Ranges =
    [
        (0, 172, "beast insect folk plant bird greenskin slime thing sea"),
        (173, 182, "folk thing beast machine"),
        (183, 192, "demon ghost dragon"),
        (193, 242, "greenskin golem beast dragon insect machine sea demon"),
        (243, 262, "ghost thing zombie demon"),
        (400, 499, "skeleton beast folk demon machine ghost greenskin dragon golem zombie"),
        (500, 509, "ghost golem"), (510, 519, "folk bird"), (520, 529, "plant insect"), (530, 539, "demon dragon"), (540, 549, "skeleton machine"),
        (550, 559, "sea"), (560, 569, "beast golem"), (570, 579, "greenskin"), (580, 589, "thing slime"), (590, 599, "machine bird"),
        (600, 619, "folk beast dragon"),
        (900, 918, "goblin"), (919, 938, "troll"), (939, 954, "golem"),
        (1100, 1119, "folk slime thing"), (1120, 1129, "thing slime"), (1130, 1139, "dragon"), (1140, 1149, "ghost zombie thing"), (1150, 1159, "folk machine"),
        (1160, 1169, "folk bird"), (1170, 1179, "sea dragon golem"), (1180, 1189, "greenskin folk beast"), (1190, 1199, "slime machine insect"),
        (1200, 1219, "greenskin folk ghost dragon"), (1220, 1229, "machine"), (1230, 1239, "zombie"), (1240, 1249, "folk ghost thing"), (1250, 1259, "folk thing machine"),
        (1300, 1319, "hydra"), (1320, 1349, "folk beast golem insect bird"), (1400, 1409, "folk beast golem"), (1410, 1419, "beast folk sea bird"),
        (5000, 5399, "demon dragon golem thing ghost beast machine sea"),
    ];

    /// <summary>Those drawn after their names. They keep their turn in their family, so that no other number changes its looks.</summary>
    static readonly Dictionary<int, Action<Figure>> Named = new()
    {
        [12] = figure => new HornCollector(figure).Draw(),
        [60] = figure => new MoodTower(figure).Draw(),
        [62] = figure => new TwoFacedBoulder(figure).Draw(),
        [65] = figure => new SaladDragon(figure) { Mood = Mood.Smug }.Draw(),
        [457] = figure => new MessengerDrake(figure) { Mood = Mood.Happy }.Draw(),
        [5000] = figure => new FormerGuests(figure).RisenKnight(),
        [5001] = figure => new FormerGuests(figure).RisenTourist(),
        [5010] = figure => new Attractions(figure).LanternFish(),
        [5013] = figure => new Attractions(figure).Gatekeeper(),
        [5019] = figure => new Attractions(figure).Unfinished(),
        [5020] = figure => new Attractions(figure).Television(),
        [5025] = figure => new Attractions(figure).Pigs(),
        [5027] = figure => new Attractions(figure).Legionary(),
        [5028] = figure => new Attractions(figure).Band(),
        [5149] = figure => new Attractions(figure).Mimic(),
        [5073] = figure => new Proprietors(figure).Confectioner(),
        [5147] = figure => new Proprietors(figure).General(),
        [5168] = figure => new Proprietors(figure).Foreman(),
        [5200] = figure => new Proprietors(figure).Conjurer(),
        [5296] = figure => new Proprietors(figure).RaidLeader(),
        [5300] = figure => new Proprietors(figure).Landlord(),
        [5343] = figure => new Proprietors(figure).Sleeper(),
        [5390] = figure => new Proprietors(figure).Director(),
    };

    /// <summary>
    /// Built at the first lookup and kept from then on.
    /// </summary>
    static readonly Lazy<Dictionary<int, (string Family, int Number)>> Members = new(Count);

    /// <summary>Empty for one that belongs to none.</summary>
    public static string FamilyOf(int number) => Members.Value.GetValueOrDefault(number).Family ?? "";

    /// <summary>Of the underworld: a demon by his looks, whatever he is listed as.</summary>
    public static bool IsKeeper(int id) => id is >= FirstKeeper and <= LastKeeper;

    /// <summary>
    /// The tests go from special to general, and their order counts: keepers and named monsters are
    /// listed in Ranges as well, and would be drawn as ordinary members if the lookup came first.
    /// </summary>
    public static Figure Create(int id)
    {
        if (id is >= FirstPet and <= LastPet) return CreatePet(id - FirstPet);
        if (id is >= FirstSoldier and <= LastRampart) return CreateDefender(id);
        if (IsKeeper(id)) return CreateKeeper(id);
        if (Named.ContainsKey(id)) return CreateNamed(id);
        // Swapped before the lookup, so the guild's pet is drawn exactly like number 1300, which
        // is hydra 1.
        if (id == GuildPet) id = FirstHydra;
        // Numbers in no table are spread over all families by remainder: 300 gives 300 % 19 = 15,
        // a "thing", with the running number 300 / 19 + 1 = 16.
        var (family, number) = Members.Value.TryGetValue(id, out var member) ? member : (Families[id % Families.Length], id / Families.Length + 1);
        return Create(family, number);
    }

    /// <param name="number">The running number within the family.</param>
    /// <param name="mirrored">It faces right.</param>
    public static Figure Create(string family, int number, bool mirrored = false)
    {
        // The seed joins number and family, so the same pair starts from the same seed: beast 8
        // has 8 * 16 + 1 = 129. The monster then draws from the same dice that Pick used.
        var figure = new Figure(new Dice(number * 16 + Array.IndexOf(Families, family)) { Number = number }, mirrored);
        Pick(figure, family, figure.Dice).Draw();
        return figure;
    }

    /// <summary>
    /// The seed is the id itself, not a family number, so changes to the tables leave these
    /// drawings as they are. The entry in Named does the drawing; the figure is only handed back.
    /// </summary>
    static Figure CreateNamed(int id)
    {
        var figure = new Figure(new Dice(id));
        Named[id](figure);
        return figure;
    }

    static Figure CreateKeeper(int id)
    {
        var figure = new Figure(new Dice(id));
        // Keepers count from 1: 940 is the first and 954 the fifteenth.
        new UnderworldKeeper(figure, id - FirstKeeper + 1).Draw();
        return figure;
    }

    /// <summary>
    /// Takes the number counted from FirstPet, 0 to 99, which gives five elements of twenty breeds.
    /// Id 847 arrives as 47 and becomes element 2, breed 7.
    /// </summary>
    static Figure CreatePet(int number)
    {
        int element = number / PetsPerElement;
        // The line widths are set before drawing, since the breed is drawn with them.
        var figure = new Figure(new Dice(9000 + number)) { InkWidth = 6, ContourWidth = 9 };
        Pet.DrawBreed(figure, (Element)element, number % PetsPerElement);
        return figure;
    }

    static Figure CreateDefender(int id)
    {
        var figure = new Figure(new Dice(id));
        // Ramparts count from 1, so 740 to 759 become 1 to 20. The others use the last digit, from
        // 0 to 9: 723 is mage 3.
        if (id >= FirstRampart) new Rampart(figure, id - FirstRampart + 1).Draw();
        else Garrison.Create(figure, id < FirstMage ? "soldier" : id < FirstArcher ? "mage" : "archer", id % 10).Draw();
        return figure;
    }

    /// <summary>
    /// Chooses the class for a family and, where there are several, rolls among them. A value
    /// listed twice holds two places in its draw. Dragons split 2, 2 and 1 out of five between
    /// Dragon, Drake and Serpent, and a hydra has 3 to 5 heads. "thing" and any unknown name end in
    /// CursedThing.
    /// </summary>
    static Monster Pick(Figure figure, string family, Dice dice) => family switch
    {
        "slime" => new Slime(figure),
        "beast" => new Beast(figure),
        "insect" => new Insect(figure),
        "plant" => new Plant(figure),
        "folk" => new Person(figure, dice.Pick("race", Race.Human, Race.Human, Race.Dwarf, Race.Gnome, Race.Elf), dice.Pick("role", Role.Bandit, Role.Bandit, Role.Knight,
            Role.Mage, Role.Farmer)),
        "greenskin" => new Person(figure, dice.Pick("race", Race.Orc, Race.Goblin, Race.Goblin, Race.Orc), dice.Pick("role", Role.Warrior, Role.Brute, Role.Warrior, Role.Mage)),
        "goblin" => new Person(figure, Race.Goblin, Role.Warrior),
        "troll" => new Person(figure, Race.Orc, Role.Brute, dice.Pick("build", 0, 2)),
        "skeleton" => dice.Chance("plan", .7) ? new Skeleton(figure) : new BigSkull(figure),
        "zombie" => dice.Chance("plan", .4) ? new Mummy(figure) : new Person(figure, Race.Human, Role.Zombie, dice.Pick("build", 1, 3, 4, 2)),
        "ghost" => dice.Chance("plan", .6) ? new Ghost(figure) : new Reaper(figure),
        "demon" => dice.Chance("plan", .5) ? new Gorger(figure) : new Person(figure, Race.Demon, dice.Pick("role", Role.Brute, Role.Warrior, Role.Mage)),
        "golem" => dice.Chance("plan", .55) ? new Golem(figure) : new Totem(figure),
        "dragon" => dice.Below("plan", 5) switch { < 2 => new Dragon(figure), < 4 => new Drake(figure), _ => new Serpent(figure) },
        "hydra" => new Dragon(figure, heads: 3 + dice.Below("heads", 3)),
        "sea" => new SeaFolk(figure),
        "bird" => new Bird(figure),
        "machine" => new Machine(figure),
        _ => new CursedThing(figure),
    };

    static Dictionary<int, (string, int)> Count()
    {
        var members = new Dictionary<int, (string, int)>();
        // Shared by all calls of Settle, so a family's count runs on from one entry to the next
        // and no running number is given twice.
        var counts = new Dictionary<string, int>();
        foreach (var (families, numbers) in Dungeons) Settle(families, numbers);
        foreach (var (first, last, families) in Ranges) Settle(families, Enumerable.Range(first, last - first + 1));
        return members;

        // Deals the numbers to the families in turn, starting with the first family at every call.
        void Settle(string families, IEnumerable<int> numbers)
        {
            string[] turns = families.Split(' ');
            int turn = 0;
            // Numbers already settled are passed over and use up no turn. In the first range 0
            // goes to beast and 1 to insect; 2 and 3 belong to dungeons, so 4 is next and goes to
            // folk.
            foreach (int number in numbers.Where(number => !members.ContainsKey(number)))
            {
                string family = turns[turn++ % turns.Length];
                // The count is raised before it is stored, so the first member of a family has the
                // number 1.
                members[number] = (family, counts[family] = counts.GetValueOrDefault(family) + 1);
            }
        }
    }
}
