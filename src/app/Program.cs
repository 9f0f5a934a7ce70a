using KestroGames.Content;
using KestroGames.Varnquist.App;

StartOptions.Read(args);
var content = new GameContent();
content.PrepareFonts();
ContentSource.Current = content;
return WindowHost.Run("Varnquist", () =>
{
    StartClock.Watch();
    Wiring.Fill();
    Scenes.Load(Scenes.Splash);
});
