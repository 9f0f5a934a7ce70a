namespace KestroGames.Varnquist.Sso;

/// <summary>A character that this device knows.</summary>
public sealed class PlayerData : IEquatable<PlayerData>
{
    public const string CharacterValueSeparator = ";";

    const int FewestFaceNumbers = 7, ColorFactor = 100;

    /// <summary>Its id in the account service; empty for a character that belongs to no account.</summary>
    public string VQAccountCharacterID { get; set; } = "";

    public int PlayerID { get; set; }
    public int Gender { get; set; }
    public int Race { get; set; }
    public int Class { get; set; }
    public int Beard { get; set; }
    public int Brows { get; set; }
    public int Ears { get; set; }
    public int Eyes { get; set; }
    public int Hair { get; set; }
    public int HairColor { get; set; }
    public int Mouth { get; set; }
    public int Nose { get; set; }
    public int Special { get; set; }
    public int Special2 { get; set; }
    public int SpecialPortrait { get; set; }
    public int Frame { get; set; }
    public int Level { get; set; }

    /// <summary>The game server's counter, which the password's proof takes in.</summary>
    public int LoginCount { get; set; }

    public int IdleMultiplier { get; set; }
    public int StarterPackSeen { get; set; }
    public int MerchantSeen { get; set; }

    /// <summary>All times are seconds since 1970, UTC.</summary>
    public int LastLoginTimestamp { get; set; }

    /// <summary>The end of the running action.</summary>
    public int ActionTimestamp { get; set; }

    public PlayerAction ActionType { get; set; }

    /// <summary>When the account service deletes the character; 0 for never.</summary>
    public int CharacterDeleteAt { get; set; }

    public int VacationUntil { get; set; }
    public string Name { get; set; } = "";
    public string Password { get; set; } = "";

    /// <summary>The world's domain.</summary>
    public string Server { get; set; } = "";

    /// <summary>The service that the character signs in with; empty for a password.</summary>
    public string SSO { get; set; } = "";

    public bool SSOTryConnect { get; set; }

    /// <summary>A guest, lost with the device.</summary>
    public bool Unsaved { get; set; }

    public string TempMail { get; set; } = "";

    /// <summary>The place in the character selection.</summary>
    public int PlayerOrderNumber { get; set; }

    /// <summary>Where the device keeps it; -1 for a character of an account.</summary>
    public int SaveSlot { get; set; } = -1;

    public bool IsFavorite { get; set; }

    public bool HasFaceData => Race != 0 && Class != 0;
    public bool ConnectedToVQAccount => VQAccountCharacterID != "";
    public bool IsCharacterMarkedForDeletion => CharacterDeleteAt > 0;
    public bool IsVacationModeActive => VacationUntil > 0;
    public double ActionSecondsLeft => SecondsUntil(ActionTimestamp);
    public double CharacterDeleteSecondsLeft => SecondsUntil(CharacterDeleteAt);
    public double VacationModeSecondsLeft => SecondsUntil(VacationUntil);

    /// <summary>Characters about to be deleted come first.</summary>
    public int GetAscendingOrderNumber() => CharacterDeleteAt < 1 ? PlayerOrderNumber : -CharacterDeleteAt;

    /// <summary>Seconds until the running action ends; -1 when there is nothing to wait for.</summary>
    public int GetNextActionTime(int utcNow)
    {
        if (ActionType == PlayerAction.None || ActionTimestamp <= 0) return -1;
        int left = ActionTimestamp - utcNow;
        return left < 1 && ActionType == PlayerAction.ExpeditionEndWait ? -1 : Math.Max(0, left);
    }

    public PlayerAccountStatus GetStatus() => this switch
    {
        { ConnectedToVQAccount: false } => Unsaved ? PlayerAccountStatus.Unsaved : PlayerAccountStatus.VQAccountNotConnected,
        { IsCharacterMarkedForDeletion: true } => PlayerAccountStatus.None,
        _ => IsFavorite ? PlayerAccountStatus.Favorite : PlayerAccountStatus.Favorable,
    };

    /// <summary>Takes the face as the account service sends it. Colours ride on the numbers of hair and beard.</summary>
    public void SetFaceDataFromFlashArray(IReadOnlyList<int>? face)
    {
        if (face is null || face.Count < FewestFaceNumbers) return;
        Mouth = face[0];
        Hair = face[1] % ColorFactor;
        HairColor = face[1] / ColorFactor;
        Brows = face[2] % ColorFactor;
        Eyes = face[3];
        Beard = face[4] % ColorFactor;
        Nose = face[5];
        Ears = face[6];
        if (face.Count > 7) Special = face[7];
        if (face.Count <= 8) return;
        Special2 = face[8] % ColorFactor;
        if (face[8] >= ColorFactor) HairColor = face[8] / ColorFactor;
        if (face.Count > 9) SpecialPortrait = face[9];
    }

    public string[] CharacterValueArray() =>
    [
        .. new[] { PlayerID, Gender, Race, Class, Beard, Brows, Ears, Eyes, Hair, HairColor, Mouth, Nose, Special, Special2, SpecialPortrait, Frame }
            .Select(value => value.ToString(CultureInfo.InvariantCulture)),
    ];

    /// <summary>The look in one text, as older versions stored it.</summary>
    public string GetCharacterValueString() => string.Join(CharacterValueSeparator, CharacterValueArray());

    /// <summary>Reads such a text. A part that is missing or no number counts as 0.</summary>
    public void ExtractCharacterValues(string text)
    {
        if (text == "") return;
        string[] parts = text.Split(CharacterValueSeparator);
        PlayerID = At(0);
        Gender = At(1);
        Race = At(2);
        Class = At(3);
        Beard = At(4);
        Brows = At(5);
        Ears = At(6);
        Eyes = At(7);
        Hair = At(8);
        HairColor = At(9);
        Mouth = At(10);
        Nose = At(11);
        Special = At(12);
        Special2 = At(13);
        SpecialPortrait = At(14);
        Frame = At(15);

        int At(int i) => i < parts.Length && int.TryParse(parts[i], CultureInfo.InvariantCulture, out int value) ? value : 0;
    }

    /// <summary>The same character, whatever else is known of it.</summary>
    public bool Equals(PlayerData? other) => other is not null
        && (ConnectedToVQAccount ? VQAccountCharacterID == other.VQAccountCharacterID : PlayerID == other.PlayerID && Server == other.Server);

    public override bool Equals(object? other) => Equals(other as PlayerData);

    public override int GetHashCode() => ConnectedToVQAccount ? VQAccountCharacterID.GetHashCode() : HashCode.Combine(PlayerID, Server);

    static double SecondsUntil(int timestamp) => Math.Max(0, timestamp - UnixTimestamp.UtcSecondsDouble);
}
