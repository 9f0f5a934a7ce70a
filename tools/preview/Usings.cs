global using KestroGames.Core.Loca;
global using KestroGames.Core.UI;
global using KestroGames.Engine;
global using KestroGames.Varnquist.View.Panels;
global using KestroGames.Varnquist.View.Screens;
global using KestroGames.Varnquist.View.UIActions;
global using SkiaSharp;
