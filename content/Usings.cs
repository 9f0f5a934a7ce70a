global using SkiaSharp;
global using static KestroGames.Content.Tone;
