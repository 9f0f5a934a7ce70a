namespace KestroGames.PracticeWorld;

// What a stranger wears, has drunk and says of himself. It is made when somebody first looks at him or fights him on a day.
sealed partial class Stranger
{
    const int Descriptions = 40, PotionLevel = 8, MountLevel = 5, GoldFrameLevel = 100;

    const int FullestAlbum = 2000;

    /// <summary>However much he wears, this share of an attribute is bought.</summary>
    const double LeastBought = 0.15;

    /// <summary>By slot. Nobody changes these items.</summary>
    public Item?[] Worn => field ??= Dress();

    public ActivePotion[] Potions => field ??= Drink();

    public Bonuses Bonuses
    {
        get
        {
            var bonuses = new Bonuses();
            foreach (var share in LookUpShare.All) share.AddTo(bonuses, this);
            return bonuses;
        }
    }

    public Fighter Fighter => Figures.Fighter with { ID = ID, Name = Name, Race = Race, Gender = Gender, Face = Face };

    /// <summary>The save that he would have if he were a player.</summary>
    public playersaveDataType Save
    {
        get
        {
            var random = Dice(nameof(Save));
            double progress = random.NextDouble();
            double zeal = random.NextDouble();
            var frame = FrameOf(random);
            int mount = Level < MountLevel || zeal < 0.2 ? 0 : Math.Min(4, 1 + (int)(Level * zeal / 20));
            var save = new playersaveDataType
            {
                playerid = ID,
                originserverid = (short)GameConfig.NumberOf(population.World),
                level = (short)Level,
                exp = (long)(progress * Balance.ExperienceFor(Level)),
                expnext = Balance.ExperienceFor(Level),
                honor = Honor,
                rank = population.RankOf(Honor),
                face = [.. Face.Select(part => (long?)part)],
                race = (short)Race,
                gender = (byte)Gender,
                _class = (short)Class,
                scrapbook = Level < Restrictions.ScrapBookLibraryUnlockLevel
                    ? 0
                    : Player.ScrapbookLibraryMark + Math.Min(FullestAlbum, (int)(Level * (4 + 6 * zeal))),
                mount = (short)mount,
                mountdurationto = mount == 0 ? 0 : EndOf(period: 14),
                activeframe = (long)frame,
                specialflags = frame == FrameType.Gold ? (long)PlayerSpecialFlags.HasGoldFrame : 0,
            };
            Figures.Write(save);
            return save;
        }
    }

    /// <summary>He has bought what brings him, with all that he wears and has drunk, to his share of a typical hero's attributes.</summary>
    Figures Figures
    {
        get
        {
            if (field != null) return field;
            var potions = Potions;
            var bonuses = Bonuses;
            long[] goal = Foes.TypicalAttributes(Class, Level, strength);
            long[] atNothing = With(new long[goal.Length]).Total;
            long[] atGoal = With(goal).Total;
            return field = With([.. goal.Select((points, i) => Bought(points, atNothing[i], atGoal[i]))]);

            Figures With(long[] basis) => new(Class, Level, basis, Worn, potions, bonuses);

            // A total grows evenly with the bought points.
            static long Bought(long goal, long atNothing, long atGoal) =>
                (long)Math.Ceiling(goal * Math.Max(LeastBought, (double)(goal - atNothing) / Math.Max(1, atGoal - atNothing)));
        }
    }

    /// <summary>One in five has written nothing.</summary>
    public string Description(string language)
    {
        int number = Dice(nameof(Description)).Next(Descriptions * 5 / 4) + 1;
        return number > Descriptions ? "" : TextFiles.Find(language, $"stranger_description_{number}")!;
    }

    /// <summary>He changes every week, so that in time every look of every class can be won for the album.</summary>
    Item?[] Dress()
    {
        var random = Dice(nameof(Dress), period: (int)(population.Day - Population.FirstDay) / Calendar.Week);
        double care = random.NextDouble();
        return [.. Enumerable.Range(0, Bags.WornSlots).Select(slot => Piece(Bags.WornType(slot, Class), slot))];

        Item? Piece(ItemType type, int slot)
        {
            // A beginner has found a piece with each level, as the heroes have who meet him in the arena.
            if (type == ItemType.None || (slot >= Level && type != ItemType.Weapon)) return null;
            int quality = Has(Restrictions.EpicsUnlockLevel) ? Forge.Epic : random.Next(4) == 0 ? 2 : 1;
            // He keeps up with his weapon; the rest he has worn for a while.
            int level = type == ItemType.Weapon ? Level : (int)Math.Ceiling(Level * (0.75 + 0.25 * random.NextDouble()));
            var item = Forge.Make(random, type, Class, level, quality, Has(Loot.RuneLevel) ? Rune.Any(random, type, Level) : default);
            if (type == ItemType.Shield) return item;
            if (Has(Loot.SocketLevel)) Gems.Set(item, Gems.Any(random, Class, Level));
            if (Has(Restrictions.WitchUnlockLevel) && slot != Inventory.SecondWeaponIndex) Witch.Enchant(item);
            return item;
        }

        // What comes with a level is on ever more pieces after it.
        bool Has(int fromLevel) => Level >= fromLevel && random.NextDouble() < care * Math.Min(1, 0.3 + (Level - fromLevel) / 100.0);
    }

    ActivePotion[] Drink()
    {
        AttributeType[] favourites = [ClassValues.Get(Class)!.MainAttribute, AttributeType.Constitution, AttributeType.Luck];
        int count = Level < PotionLevel ? 0 : Dice(nameof(Potions)).Next(favourites.Length + 1);
        return [.. favourites.Take(count).Select(type => new ActivePotion(PotionKinds.Of(type, PotionKinds.LargestFor(Level)), EndOf(period: 3)))];
    }

    FrameType FrameOf(Random random) => random.Next(20) switch
    {
        < 4 when Level >= GoldFrameLevel => FrameType.Gold,
        4 => FrameType.Stream,
        5 => FrameType.Zen,
        6 => FrameType.Silver,
        _ => FrameType.None,
    };

    /// <summary>When something ends that he renews every so many days.</summary>
    long EndOf(int period) => (population.Day + period - (population.Day + ID) % period) * Balance.Day;
}
