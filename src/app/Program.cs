using KestroGames.Content;
using KestroGames.Varnquist.App;

StartOptions.Read(args);
var content = new GameContent();
ContentSource.Current = content;
// While the window opens, other threads make ready what is needed next. What fails there fails again where it is needed, and is told there.
content.Prepare(Preferences.GetText("language"));
_ = Task.Run(Templates.Prepare);
_ = Task.Run(Config.Prepare);
return WindowHost.Run("Varnquist", () =>
{
    StartClock.Watch();
    Wiring.Fill();
    Scenes.Load(Scenes.Splash);
});
