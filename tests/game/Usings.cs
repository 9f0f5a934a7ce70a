global using KestroGames.Tests;
global using KestroGames.Core.Commands;
global using KestroGames.Varnquist.Models;
global using KestroGames.Varnquist.Network.Requests;
global using DungeonModel = KestroGames.Varnquist.DungeonModel;
global using KestroGames.Varnquist.FortressModel;
