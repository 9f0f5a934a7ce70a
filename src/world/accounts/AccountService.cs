namespace KestroGames.PracticeWorld;

/// <summary>Accounts that hold characters of several worlds.</summary>
sealed class AccountService
{
    public WebAnswer Handle(WebRequest request) => WebAnswer.Of("""{"success":false,"status":404,"error":{"code":1000}}""", 404);
}
