using KestroGames.Content;
using KestroGames.Varnquist.App;
using KestroGames.Varnquist.Preview;
using KestroGames.Varnquist.Stage;

if (Options.Read(args) is not { } options)
{
    Console.Error.WriteLine(Options.Usage);
    return 2;
}
if (options.List)
{
    foreach (var name in GalleryContent.Names(options.Name)) Console.WriteLine(string.Join(' ', States.Of(name).Select(s => "--state " + s).Prepend(name)));
    return 0;
}
if (options.Sheet != "")
{
    string sheet = options.Output ?? options.Sheet.Replace('/', '-') + ".png";
    ContactSheet.Save(options.Sheet, options.Scale, options.Grey, sheet);
    Console.WriteLine(sheet);
    return 0;
}

if (States.IsPlayed(options.Name, options.State))
{
    Files.Folder = Directory.CreateTempSubdirectory("varnquist-preview-").FullName;
    Preferences.SetText("language", options.Language);
    using var client = new PlayedClient(options.Portrait, size: options.Size);
    States.Show(options.Name, options.State, client);
    if (!client.IsMoment) client.Host.Run(seconds: 1);
    string picture = options.Output ?? $"{options.Name}-{options.State}.png".Replace('/', '-').Replace(' ', '-');
    client.Host.Save(picture);
    Console.WriteLine(picture);
    return Templates.Errors.Count == 0 ? 0 : 1;
}

ContentSource.Current = new GalleryContent(new GameContent());
Wiring.Fill();
PreviewAssetsHelper.ShouldUseMockAsset = true;
PreviewTexts.Use(options.Language, strict: !options.Name.StartsWith("gallery/"));
Templates.Portrait = options.Portrait;
Device.IsPhone = options.Portrait;
ScreenManager.Mode = options.Portrait ? ScreenManagerMode.Portrait : ScreenManagerMode.Landscape;
if (options.Window)
{
    Device.WindowSize = new(options.Size.Width, options.Size.Height);
    return WindowHost.Run(options.Name, () => Show(options));
}
using var host = new OffscreenHost(options.Size.Width, options.Size.Height);
if (!Show(options)) return 1;
host.Run(seconds: 1);
foreach (var text in Main.Root.GetAllBelow<RichText>().Where(t => t.Running && t.Markup != "" && !t.Fits))
    Console.Error.WriteLine($"{text.Object.Path}: \"{text.PlainText}\" does not fit into {text.Rect.Size.X:0} x {text.Rect.Size.Y:0}");
string output = options.Output ?? options.Name.Replace('/', '-') + ".png";
host.Save(output);
Console.WriteLine(output);
return Templates.Errors.Count == 0 ? 0 : 1;

static bool Show(Options options)
{
    var canvas = new SceneObject("canvas", Main.Root.Rect).Add<Canvas>();
    canvas.ReferenceSize = options.Portrait ? new(1242, 2200) : new(2560, 1440);
    // Scenes bring their own canvases.
    var parent = options.Name.EndsWith("Scene") ? Main.Root.Rect : canvas.Rect;
    if (Templates.Open(options.Name, parent) is not { } screen) return false;
    if (options.State == "" || States.Show(options.Name, options.State, screen)) return true;
    Console.Error.WriteLine($"{options.Name} has no state \"{options.State}\"; it has: {string.Join(", ", States.Of(options.Name))}");
    return false;
}
