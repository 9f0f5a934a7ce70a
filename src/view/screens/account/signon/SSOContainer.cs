namespace KestroGames.Varnquist.View.Components;

/// <summary>The row of ways to sign in, with an arrow under the chosen one. Mail always comes first.</summary>
public sealed class SSOContainer : Component
{
    [Bound] SSOButton buttonTemplate = null!;
    [Bound] RectTransform selectionArrow = null!;

    readonly List<SSOButton> ssoButtons = [];
    Action<SsoAuthenticationMethods>? onMethodSelected;

    public SSOButton? CurrentSelectedButton { get; private set; }

    /// <summary>Once, when the screen is made.</summary>
    /// <param name="isCharacterImport">Leaves out what holds no characters.</param>
    public void SetupSsoMethodButtons(Action<SsoAuthenticationMethods> onMethodSelected, bool isCharacterImport)
    {
        this.onMethodSelected = onMethodSelected;
        var methods = SsoManager.Methods.Where(method => method.IsAvailable && (!isCharacterImport || method.CanImportCharacters))
            .Select(method => method.MethodType);
        foreach (var method in methods.Prepend(SsoAuthenticationMethods.Mail))
        {
            var button = Templates.Instantiate(buttonTemplate, buttonTemplate.Rect.Parent);
            button.Setup(SSOIcons.GetSprite(method), method);
            button.SetSelected(false);
            button.Click.AddListener(() => Select(button));
            button.Object.Active = true;
            ssoButtons.Add(button);
        }
        selectionArrow.Object.Active = false;
    }

    /// <summary>As if its button had been clicked.</summary>
    public void SelectedMethod(SsoAuthenticationMethods method)
    {
        if (ssoButtons.Find(button => button.Method == method) is { } button) Select(button);
    }

    void Select(SSOButton button)
    {
        if (CurrentSelectedButton?.Method == button.Method) return;
        CurrentSelectedButton?.SetSelected(false);
        CurrentSelectedButton = button;
        button.SetSelected(true);
        onMethodSelected?.Invoke(button.Method);
    }

    /// <summary>The row may still be laid out when a button is chosen.</summary>
    protected override void OnLateUpdate()
    {
        if (CurrentSelectedButton is not { } button) return;
        selectionArrow.Object.Active = true;
        selectionArrow.Position = selectionArrow.Position with { X = button.Rect.Position.X };
    }
}
