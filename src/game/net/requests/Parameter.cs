namespace KestroGames.Varnquist.Network.Requests;

/// <summary>
/// One parameter of a command as it travels: numbers and enumerations in decimal, true as "1" and false as "0",
/// a missing text as the empty one. Only a parameter without a text at all is left out.
/// </summary>
public readonly record struct Parameter(string? Text)
{
    /// <summary>A text that is left out when there is none.</summary>
    public static Parameter Optional(string? text) => new(text);

    /// <summary>A parameter that is left out unless a condition holds.</summary>
    public static Parameter When(bool isPresent, Parameter parameter) => isPresent ? parameter : default;

    public static implicit operator Parameter(string? text) => new(text ?? "");

    public static implicit operator Parameter(long number) => new(number.ToString(CultureInfo.InvariantCulture));

    public static implicit operator Parameter(bool flag) => new(flag ? "1" : "0");

    public static implicit operator Parameter(Enum value) => new(value.ToString("D"));
}
