namespace KestroGames.Varnquist.Network.Requests;

/// <summary>One parameter of a command, in the text form of <see cref="RequestHelper"/>. One without a text is left out.</summary>
public readonly record struct Parameter(string? Text, bool IsRequired = true)
{
    /// <summary>A text that the command cannot do without. A missing one is a mistake of the sender.</summary>
    public static Parameter Required(string? text) => new(text);

    /// <summary>A text that is left out when there is none.</summary>
    public static Parameter Optional(string? text) => new(text, IsRequired: false);

    /// <summary>A parameter that is left out unless a condition holds.</summary>
    public static Parameter When(bool isPresent, Parameter parameter) => new(isPresent ? parameter.Text : null, IsRequired: false);

    public static implicit operator Parameter(string? text) => new(RequestHelper.AsString(text));

    public static implicit operator Parameter(long number) => new(RequestHelper.AsString(number));

    public static implicit operator Parameter(bool flag) => new(RequestHelper.AsString(flag));

    public static implicit operator Parameter(Enum value) => new(RequestHelper.AsString(value));

    public static implicit operator Parameter(FaceData face) => new(RequestHelper.AsString(face));
}
