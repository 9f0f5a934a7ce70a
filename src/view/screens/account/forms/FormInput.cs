namespace KestroGames.Varnquist.View.Components;

/// <summary>A field of the account's forms. Its ink tells what the last check found, until the player comes back to it; a password can be shown.</summary>
public sealed class FormInput : KestroInputField
{
    /// <summary>What is typed stands on paper.</summary>
    public static readonly Color Ink = Color.Parse("#3A2415"), Wrong = Color.Parse("#B3341E"), Right = Color.Parse("#3E7A22");

    [Bound] KestroToggle? passwordToogle;

    public string Trimmed => Text.Trim();

    /// <summary>Tells nobody of the change.</summary>
    public void Clear()
    {
        SetSilently("");
        Mark(null);
        passwordToogle?.IsOn = true;
    }

    public void Trim() => SetSilently(Trimmed);

    /// <param name="isRight">None takes the mark away.</param>
    public void Mark(bool? isRight) => TextComponent.Color = isRight switch { true => Right, false => Wrong, null => Ink };

    public override void OnSelect()
    {
        Mark(null);
        base.OnSelect();
    }

    public void OnHideChanged(bool isHidden) => ContentType = isHidden ? ContentType.Password : ContentType.Standard;
}
