global using KestroGames.Engine;
global using SkiaSharp;
global using static KestroGames.Content.Tone;
