namespace KestroGames.Varnquist.View.Panels;

/// <summary>What follows a step. A hidden panel stays on its step until it is told to go on.</summary>
public enum FtaContinueActions { None = 0, Continue = 1, Hide = 2, Close = 3, HideContinueOnCloseDialog = 4 }
