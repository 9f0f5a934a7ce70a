namespace KestroGames.Varnquist.View.Components;

/// <summary>Tells on a button how many heroes have been lured today, and locks it when no more will come.</summary>
public sealed class UnderworldBattleCounter
{
    Underworld? underworld;
    KestroText? text;
    Selectable? button;

    public void Setup(Underworld underworld, KestroText text, Selectable button)
    {
        this.underworld = underworld;
        this.text = text;
        this.button = button;
        Update();
    }

    public void Update()
    {
        if (underworld == null) return;
        button?.Interactable = underworld.CanLure;
        text?.Text = $"{underworld.BattlesToday.ToNumberString()}/{underworld.HeroesLuredMax.ToNumberString()}";
    }

    public void Show() => text?.Object.Active = true;

    public void Hide() => text?.Object.Active = false;
}
