namespace KestroGames.Varnquist.Models;

public sealed class COA; // shell
