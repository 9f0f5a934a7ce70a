/*
 * Fills the dialog on opening with a picture, title, reward and text chosen by whether the player
 * is new, and passes control on to the registration dialog, from OnReturn as well as from
 * OnToRegistrationButton.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Tells what an account is good for and what it pays, and leads to the registration.</summary>
public sealed class VQAccountInfoScreen : AVQScreen<VQAccountInfoScreenProperties>
{
    const int InformationPicture = 1;

    [Bound] Image adImage = null!;
    [Bound] LocaText dialogTitle = null!;
    [Bound] LocaText dialogText = null!;
    [Bound] KestroText toLoginText = null!;

    public override ScreenType Type => ScreenType.VQAccountInfo;
    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetVQAccountCreatedAssets()];

    public override void OnOpenScreen()
    {
        // The picture is the second sprite of the preloaded array. If the content can't be had,
        // the sprite is set to null and the opening goes on.
        adImage.Sprite = ContentManager.GetContent<SpriteArray>(PreloadList[0])?.Sprites[InformationPicture];
        dialogTitle.TextID = Properties.IsNewPlayer ? "save_account_title" : "vqa_create_title";
        dialogText.Values = [[SsoManager.ConnectReward.ToString(CultureInfo.InvariantCulture)]];
        dialogText.TextID = Properties.IsNewPlayer ? "vqa_save_text" : "vqa_create_text";
        OnLocalize();
    }

    /// <summary>
    /// OnOpenScreen calls this too, because the link has no text ID of its own.
    /// </summary>
    public override void OnLocalize() => toLoginText.Text = AccountTexts.LoginLink;

    protected override void OnReturn() => OnToRegistrationButton();

    public void OnToRegistrationButton() => new OpenDialogAction<VQAccountRegistrationScreenProperties>(ScreenType.VQAccountRegistration, new()).Execute();
}
