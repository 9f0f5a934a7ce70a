using KestroGames.Varnquist.Stage;

// Lets monkeys play, and prints what went wrong, each fault with the words that repeat its run.
const string Usage = """
    monkey START... [--steps 1000] [--seed 1] [--runs 1] [--portrait] [--language de] [--out FILE.png] [--log]
    START is a level, "veteran", an example state as Screen/state, or Word* for the played states of all screens that begin so.
    """;
string[] withValue = ["--steps", "--seed", "--runs", "--language", "--out"];
string[] starts = [.. args.Where((word, i) => !word.StartsWith("--") && (i == 0 || !withValue.Contains(args[i - 1]))).SelectMany(Expand)];
if (starts.Length == 0)
{
    Console.Error.WriteLine(Usage);
    return 2;
}

StageContent.IsSketched = Value("--out") == null;
var runs =
    from start in starts
    from seed in Enumerable.Range(Number("--seed", 1), Number("--runs", 1))
    select new MonkeyRun(start, seed, args.Contains("--portrait"), Value("--language") ?? "en");
var (told, seen, steps) = (new HashSet<string>(), new HashSet<ScreenType>(), 0);
foreach (var run in runs)
{
    var monkey = Play(run);
    foreach (var (fault, story) in monkey.Faults.Where(each => told.Add(each.Key))) Console.WriteLine($"FAULT {fault}\n  in {run}, {story}");
    seen.UnionWith(monkey.Seen);
    steps += monkey.Steps;
}
Console.WriteLine($"{steps} steps, {seen.Count} screens, {told.Count} faults");
return told.Count == 0 ? 0 : 1;

Monkey Play(MonkeyRun run)
{
    var data = Directory.CreateTempSubdirectory("varnquist-monkey-");
    Statics.ForgetEverything();
    (Files.Folder, Log.On) = (data.FullName, args.Contains("--log"));
    try
    {
        return run.Play(Number("--steps", 1000), Value("--out"));
    }
    finally
    {
        data.Delete(recursive: true);
    }
}

string? Value(string option) => args.SkipWhile(word => word != option).ElementAtOrDefault(1);

int Number(string option, int otherwise) => int.TryParse(Value(option), out int number) ? number : otherwise;

static IEnumerable<string> Expand(string start) => start.EndsWith('*')
    ? States.All.Where(each => each.Screen.StartsWith(start[..^1]) && States.IsPlayed(each.Screen, each.Name)).Select(each => $"{each.Screen}/{each.Name}")
    : [start];
