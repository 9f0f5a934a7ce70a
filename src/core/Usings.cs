global using System.Numerics;
global using KestroGames.Core.Commands;
global using KestroGames.Core.Content;
global using KestroGames.Core.Loca;
global using KestroGames.Core.Models;
global using KestroGames.Core.Sounds;
global using KestroGames.Core.UI;
global using KestroGames.Engine;
