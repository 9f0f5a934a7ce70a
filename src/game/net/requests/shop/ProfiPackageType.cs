namespace KestroGames.Varnquist.Network.Requests;

/// <summary>What the parts of the package for daily players bring.</summary>
public enum ProfiPackageType { None = 0, Hourglas = 1, Beer = 2, BigWheel = 3 }
