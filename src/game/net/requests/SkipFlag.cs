namespace KestroGames.Varnquist.Network.Requests;

/// <summary>How a running timer is skipped.</summary>
public enum SkipFlag { None = 0, Paid = 1, HourGlass = 2, VideoAd = 3, Free = 4 }
