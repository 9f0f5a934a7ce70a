global using KestroGames.Tests;
