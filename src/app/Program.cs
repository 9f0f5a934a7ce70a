using KestroGames.Varnquist.App;

StartOptions.Read(args);
return WindowHost.Run("Varnquist", () =>
{
    Wiring.Fill();
    Scenes.Load(Scenes.Splash);
});
