global using KestroGames.Core.Models;
global using KestroGames.Engine;
