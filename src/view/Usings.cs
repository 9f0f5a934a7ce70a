global using KestroGames.Varnquist.View.Components;
global using KestroGames.Varnquist.View.Panels;
global using KestroGames.Varnquist.View.Screens;
global using KestroGames.Varnquist.View.UIActions;
global using System.Collections.Concurrent;
global using System.Runtime.CompilerServices;
