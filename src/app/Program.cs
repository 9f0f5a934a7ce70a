using KestroGames.Content;
using KestroGames.Varnquist.App;

StartOptions.Read(args);
var content = new GameContent();
ContentSource.Current = content;
// While the window opens, other threads make ready what is needed next.
content.Prepare(Preferences.GetText("language"));
_ = Task.Run(Templates.Prepare);
_ = Task.Run(() => Config.Parse("{}"));
return WindowHost.Run("Varnquist", () =>
{
    StartClock.Watch();
    Wiring.Fill();
    Scenes.Load(Scenes.Splash);
});
