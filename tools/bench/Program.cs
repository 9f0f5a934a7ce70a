using System.Diagnostics;
using System.Globalization;
using System.Reflection;
using KestroGames.Engine;
using KestroGames.Varnquist.Bench;

// Prints one line per figure, "name value unit (limit)", the median of several runs. Arguments choose figures by their names or how these begin;
// "all" measures the slow ones, too.
const int Runs = 7;
if (args is [EmptyWindow.Option]) return EmptyWindow.Show();
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
Log.On = false;
var data = Directory.CreateTempSubdirectory("varnquist-bench-");
Files.Folder = data.FullName;
AppDomain.CurrentDomain.ProcessExit += (_, _) => data.Delete(recursive: true);
if (args is [OpenFigures.Option, var cache])
{
    OpenFigures.Visit(cache);
    return 0;
}
if (args is [AllScreensFigures.Option, var pictures, var rounds])
{
    RoundOfScreens.Walk(pictures, int.Parse(rounds));
    return 0;
}

var known =
    from type in Assembly.GetExecutingAssembly().GetTypes()
    from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic)
    let figure = method.GetCustomAttribute<FigureAttribute>()
    where figure != null
    orderby figure.Name
    select (method, figure);
var figures = known.Where(f => args is ["all"] || args.Any(word => Chooses(word, f.figure.Name)) || (args.Length == 0 && !f.figure.IsSlow)).ToArray();

// Each class begins with a program that has done nothing yet. So does each slow figure: it may start a client, and a program holds only one.
var runs = figures.GroupBy(f => f.figure is { IsSlow: true, SharesRun: false } ? f.method : (MemberInfo)f.method.DeclaringType!, f => f.figure.Name).ToArray();
if (runs.Length > 1)
{
    foreach (var names in runs)
    {
        using var program = Process.Start("dotnet", [Assembly.GetExecutingAssembly().Location, .. names]);
        program.WaitForExit();
        if (program.ExitCode != 0) Environment.ExitCode = 1;
    }
    return Environment.ExitCode;
}

foreach (var (method, figure) in figures)
{
    try
    {
        double value = Median(method, figure);
        string verdict = figure.Limit == 0 ? "" : $" ({(value < figure.Limit ? "under" : "OVER")} {figure.Limit})";
        Console.WriteLine($"{figure.Name} {value:0.####} {figure.Unit}{verdict}");
    }
    catch (Exception e)
    {
        Console.WriteLine($"{figure.Name} failed: {(e.InnerException ?? e).Message}");
        Environment.ExitCode = 1;
    }
}
return Environment.ExitCode;

bool Chooses(string word, string name) => name == word || (name.StartsWith(word, StringComparison.Ordinal) && known.All(f => f.figure.Name != word));

static double Median(MethodInfo method, FigureAttribute figure)
{
    // A method that returns a number measures by itself.
    if (method.ReturnType == typeof(double)) return (double)method.Invoke(null, null)!;
    var run = method.CreateDelegate<Action>();
    // The first run may set up what the others use.
    run();
    // Until the code is compiled as it will be in a program that has run for a while.
    for (var warming = Stopwatch.StartNew(); warming.ElapsedMilliseconds < figure.WarmUp;) run();
    double[] times = new double[Runs];
    for (int i = 0; i < Runs; i++)
    {
        long start = Stopwatch.GetTimestamp();
        for (int k = 0; k < figure.Repeat; k++) run();
        times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds / figure.Repeat;
    }
    Array.Sort(times);
    return times[Runs / 2];
}
