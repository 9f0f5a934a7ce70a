using KestroGames.Content;
using KestroGames.Varnquist.App;

Machine.JoinConsole();
if (Machine.LacksIcu) return Machine.TellLackOfIcu();
Wiring.FillCulture();
Log.On = false;
#if DEBUG
args = [.. args, "--log"];
#endif
if (StartOptions.Read(args, Terminal.Output, Terminal.Errors) is { } exitCode) return exitCode;
// While the window opens, other threads make ready what is needed next. What fails there fails again where it is needed, and is told there.
_ = Task.Run(Templates.Prepare);
Files.MakePrivate();
using var folder = new DataFolder();
if (folder.Trouble != DataTrouble.None) return WindowHost.Refuse(DataTroubles.Explain(folder.Trouble));
Log.On = StartOptions.IsDeveloperSetup;
Secrets.KeyStore = new SystemKeyStore();

var content = new GameContent();
ContentSource.Current = content;
content.Prepare(Preferences.GetText("language"));
_ = Task.Run(Config.Prepare);
var wired = Task.Run(Wiring.Fill);
int result = WindowHost.Run("Varnquist", icon: "panel/programicon", start: () =>
{
    StartClock.Watch();
    wired.GetAwaiter().GetResult();
    Scenes.Load(Scenes.Splash);
});
Wiring.CloseWorld();
return result;
