namespace KestroGames.PracticeWorld;

/// <summary>One of the many others who play in a world. He is a function of his number and the day, and of his record if he has one.</summary>
sealed partial class Stranger
{
    const double Weakest = 0.85, Spread = 0.25;

    /// <summary>In which the most zealous come as far as anybody does.</summary>
    const double DaysToTheTop = 1000;

    readonly Population population;
    readonly int seed;
    readonly long ownHonor;

    /// <summary>Against a typical hero of his level.</summary>
    readonly double strength;

    public Stranger(Population population, int id)
    {
        string world = population.World;
        long day = population.Day;
        this.population = population;
        ID = id;
        seed = id * 7919 ^ ('0' + GameConfig.NumberOf(world));
        var random = new Random(seed);
        Name = Names.Invent(random, id);
        Class = (Class)random.Next(1, 12);
        Race = (Race)random.Next(1, 9);
        Gender = (Gender)random.Next(1, 3);
        Face = FaceOf(random);
        // Most have just begun; a few have played for years, and those still learn.
        Zeal = random.NextDouble();
        double age = Math.Clamp((day - GameConfig.StartOf(world)) / DaysToTheTop, 0.1, 1);
        Level = 1 + (int)(240 * Math.Pow(Zeal, 2.6) * age + Math.Max(0, day - Population.FirstDay) * 0.03 * Zeal);
        ownHonor = (long)(60 + Level * 18 * (0.7 + 0.6 * random.NextDouble()) * Form(id, day));
        strength = (Weakest + Spread * random.NextDouble()) * Math.Min(1, (1 + (double)Level / Balance.SettledLevel) / 2);
    }

    public int ID { get; }
    public string Name { get; }
    public Class Class { get; }
    public Race Race { get; }
    public Gender Gender { get; }
    public long[] Face { get; }
    public int Level { get; }
    public long Honor => Math.Max(0, ownHonor + (Record?.Honor ?? 0));

    /// <summary>Null until a player has touched him.</summary>
    public StrangerRecord? Record => population.Records.Touched.GetValueOrDefault(ID);

    /// <summary>From 0 to 1: how much he plays, which sets his level.</summary>
    public double Zeal { get; }

    /// <summary>His own dice for one matter, which fall the same on every day of a period.</summary>
    public Random Dice(string matter, int period = 0) => new(matter.Aggregate(seed + period, (mixed, letter) => unchecked(mixed * 31 + letter)));

    /// <summary>A tenth better or worse, over three to six weeks, so that neighbours trade places.</summary>
    static double Form(int id, long day) => 1 + 0.1 * Math.Sin(id + Math.Tau * day / (21 + id % 22));

    /// <summary>Ten parts, as a save has them.</summary>
    static long[] FaceOf(Random random)
    {
        int color = 100 * random.Next(1, 6);
        return
        [
            Part(), Part() + color, Part() + color, Part(), Part() + color, Part(), Part(), Part(), Part(), 0,
        ];

        int Part() => random.Next(1, 5);
    }
}
