namespace KestroGames.Varnquist.Models;

/// <summary>An entry, or with <see cref="s"/> a section, of the support service's questions.</summary>
public sealed class SupportFaqInfo
{
    public SupportFaqType t;
    public string i = "";
    public bool s;
    public string l = "";
}
