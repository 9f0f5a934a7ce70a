global using KestroGames.Core.Models;
global using KestroGames.Varnquist.DungeonModel;
global using KestroGames.Varnquist.FortressModel;
global using KestroGames.Varnquist.Models;
global using KestroGames.Varnquist.ScrapbooksModel;
global using KestroGames.Varnquist.SpecialEventModel;
global using KestroGames.Varnquist.UnderworldModel;
global using KestroGames.Varnquist.WorldBossModel;
