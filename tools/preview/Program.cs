/*
 * Runs the preview tool: it lists screens, draws a contact sheet, proofreads, opens a window or
 * saves a picture, in that order of precedence. Listing and sheets finish before the temporary
 * data folder is made; the rest works in that folder, which is deleted at the end. Unreadable
 * options return 2, an unknown state or any fault 1.
 */
using KestroGames.Varnquist.Preview;
using KestroGames.Varnquist.Stage;

if (Options.Read(args) is not { } options)
{
    Console.Error.WriteLine(Options.Usage);
    return 2;
}
if (options.List)
{
    foreach (string name in GalleryContent.Names(options.Name)) Console.WriteLine(string.Join(' ', States.Of(name).Select(s => "--state " + s).Prepend(name)));
    return 0;
}
if (options.Sheet != "")
{
    string sheet = options.Output ?? options.Sheet.Replace('/', '-') + ".png";
    ContactSheet.Save(options.Sheet, options.Scale, options.Grey, sheet);
    Console.WriteLine(sheet);
    return 0;
}

if (options.State != "" && !States.Of(options.Name).Contains(options.State))
{
    Console.Error.WriteLine($"{options.Name} has no state \"{options.State}\"; it has: {string.Join(", ", States.Of(options.Name))}");
    return 1;
}

Log.On = options.Logs;
if (options.Logs) Device.Arguments = ["--log"];
var data = Directory.CreateTempSubdirectory("varnquist-preview-");
Files.Folder = data.FullName;
try
{
    if (options.Proofread is { } beginning) return Proofreader.Read(beginning, options.Portrait, options.Language);
    // A played state is saved as a picture even with --window; only the others open in one.
    return options.Window && !States.IsPlayed(options.Name, options.State) ? OpenWindow(options) : SavePicture(options);
}
finally
{
    data.Delete(recursive: true);
}

static int OpenWindow(Options options)
{
    // Content and orientation are prepared before the host runs, while the page is opened in its
    // callback, because it needs the host's root.
    BarePage.Prepare(options.Name, options.Portrait, options.Language);
    Device.WindowSize = new(options.Size.Width, options.Size.Height);
    return WindowHost.Run(options.Name, () =>
    {
        if (BarePage.Open(options.Name) is { } page) States.Show(options.Name, options.State, page);
    });
}

static int SavePicture(Options options)
{
    using var shown = new ShownState(options.Name, options.State, options.Portrait, options.Size, options.Language);
    string title = options.State == "" ? options.Name : $"{options.Name}-{options.State}";
    // "Fight" with "wind up" becomes Fight-wind-up.png.
    string picture = options.Output ?? title.Replace('/', '-').Replace(' ', '-') + ".png";
    shown.Host.Save(picture);
    string[] faults = [.. shown.Faults];
    foreach (string fault in faults) Console.Error.WriteLine($"Fault: {fault}");
    // Texts that are too small are reported but do not change the exit code.
    foreach (string text in TextReview.TooSmall().Distinct()) Console.Error.WriteLine($"Small: {text}");
    Console.WriteLine(picture);
    return faults.Length == 0 ? 0 : 1;
}
