/*
 * Plays the game automatically from the given starts, either with random monkeys or, with
 * --thorough, by pressing every button through an Inspector. Each start is expanded to states, and
 * each state is paired with each seed to make the runs. StartAnew must come before each run, as it
 * clears the statics and the shared temporary folder. The exit code is 0 without findings, 1 with
 * some and 2 when no start is left.
 */
using KestroGames.Varnquist.Stage;

// Lets monkeys play, and prints what went wrong, each fault with the words that repeat its run.
const string Usage = """
    monkey --thorough START... [--portrait] [--language de] [--album ALBUM] [--log]
    monkey START... [--steps 1000] [--seed 1] [--runs 1] [--portrait] [--language de] [--out FILE.png] [--log]
    --thorough presses everything once, and names the buttons that do nothing; the ALBUM gets a picture of whatever opens.
    START is a level, "veteran", "heroes", an example state as Screen/state, or the first letters of screens for all their played states.
    """;
string[] withValue = ["--steps", "--seed", "--runs", "--language", "--out", "--album"];
// A word counts as a start unless it begins with "--" or follows an option that takes a value:
// "Tavern --steps 50" gives only Tavern.
string[] starts = [.. args.Where((word, i) => !word.HasPrefix("--") && (i == 0 || !withValue.Contains(args[i - 1]))).SelectMany(Expand)];
if (starts.Length == 0)
{
    Console.Error.WriteLine(Usage);
    return 2;
}

StageContent.IsSketched = Value("--out") == null;
string folder = Directory.CreateTempSubdirectory("varnquist-monkey-").FullName;
// Seeds count upwards from --seed: 5 with --runs 3 plays each start with 5, 6 and 7.
var runs =
    from start in starts
    from seed in Enumerable.Range(Number("--seed", 1), Number("--runs", 1))
    select new MonkeyRun(start, seed, args.Contains("--portrait"), Value("--language") ?? "en");
try
{
    return args.Contains("--thorough") ? PressEverything() : LetLoose();
}
finally
{
    Directory.Delete(folder, recursive: true);
}

int LetLoose()
{
    var told = new HashSet<string>();
    var seen = new HashSet<ScreenType>();
    int steps = 0;
    foreach (var run in runs)
    {
        StartAnew();
        var monkey = run.Play(Number("--steps", 1000), Value("--out"));
        // Add is false for a fault already told, so a fault is printed only for the run that met
        // it first.
        foreach (var (fault, story) in monkey.Faults.Where(each => told.Add(each.Key))) Console.WriteLine($"FAULT {fault}\n  in {run}, {story}");
        seen.UnionWith(monkey.Seen);
        steps += monkey.Steps;
    }
    Console.WriteLine($"{steps} steps, {seen.Count} screens, {told.Count} faults");
    return told.Count == 0 ? 0 : 1;
}

int PressEverything()
{
    if (Value("--album") is { } album) Directory.CreateDirectory(album);
    using var inspector = new Inspector(StartAnew, Value("--album") ?? "");
    inspector.Found += (finding, story) => Console.WriteLine($"{finding}\n  in {story}");
    foreach (var run in runs) inspector.Inspect(run);
    inspector.Conclude();
    Console.WriteLine(
        $"{starts.Length} states, {inspector.Targets} buttons, {inspector.Presses} presses, {inspector.Views} views, {inspector.Findings} findings");
    return inspector.Findings == 0 ? 0 : 1;
}

void StartAnew()
{
    // The folder and the log switch are set after the forgetting, so that they hold for the coming
    // run.
    Statics.ForgetEverything();
    Directory.Delete(folder, recursive: true);
    Directory.CreateDirectory(folder);
    Files.Folder = folder;
    Log.On = args.Contains("--log");
}

string? Value(string option) => args.SkipWhile(word => word != option).ElementAtOrDefault(1);

int Number(string option, int otherwise) => int.TryParse(Value(option), out int number) ? number : otherwise;

// Other words are taken as the beginning of screen names; one that matches no played state adds no
// start.
static IEnumerable<string> Expand(string start) => start is MonkeyRun.AsVeteran or MonkeyRun.WithHeroes || start.Contains('/') || int.TryParse(start, out _)
    ? [start]
    : States.All.Where(each => each.Screen.HasPrefix(start) && States.IsPlayed(each.Screen, each.Name)).Select(each => $"{each.Screen}/{each.Name}");
