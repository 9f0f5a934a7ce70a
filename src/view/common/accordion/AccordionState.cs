namespace KestroGames.Varnquist.View.Components;

/// <summary>How an accordion shows itself first.</summary>
public enum AccordionState { NoneOpen = 0, FirstOpen = 1, AllOpen = 2 }
