using KestroGames.Varnquist.App;

StartOptions.Read(args);
return WindowHost.Run("Varnquist", () =>
{
    StartClock.Watch();
    Wiring.Fill();
    Scenes.Load(Scenes.Splash);
});
