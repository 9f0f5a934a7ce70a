namespace KestroGames.Varnquist.View.Screens;

/// <summary>A screen that asks for the password of one character. Its link to a new password is about him, whoever was chosen last.</summary>
public interface IAsksForPassword
{
    void OnForgotPasswordClicked();
}
