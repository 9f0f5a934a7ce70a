global using KestroGames.Engine;
global using SkiaSharp;
