namespace KestroGames.PracticeWorld;

/// <summary>Where the dealer's partners report to the worlds: vouchers, films and the offer wall. Each call is a form with a <see cref="Customer"/>.</summary>
public static class Partners
{
    public const string Host = "partners" + World.HostEnding;

    /// <summary>Paths.</summary>
    public const string Coupons = "coupons", FilmWished = "films/wished", FilmWatched = "films/watched", Wall = "wall", WallDone = "wall/done";

    /// <summary>Fields of the forms.</summary>
    public const string Customer = "paymentstring", Subject = "subject";

    /// <summary>The status of a refusal, whose JSON has a message.</summary>
    public const int Refused = 409;

    /// <summary>The refusal of a film beyond the day's last.</summary>
    public const string NoMoreFilms = "no more films today";

    public static string AddressOf(string path) => $"https://{Host}/{path}";

    public static WebRequest Call(string path, string customer, string subject = "") =>
        new(AddressOf(path), WebVerb.Post) { Form = new() { [Customer] = customer, [Subject] = subject } };
}
