/*
 * Checks names, mails and passwords, and colours a field and its repetition to match. The public
 * methods for mail and password pass their fields to one Rule each, which pairs a format check
 * with a comparison. The class keeps no state between calls: the caller remembers whether the
 * first field was valid and passes that in for the second.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Checks what is typed into the account's forms. Each check passes with an empty message.</summary>
public static class VQAccountHelper
{
    /// <summary>
    /// Both limits are allowed lengths: 3 and 32 characters pass, 2 and 33 do not.
    /// </summary>
    public const int NameLengthMin = 3, NameLengthMax = 32;

    static readonly Rule mail = new(CheckMailInput, CompareMailInputs);
    static readonly Rule password = new(CheckPasswordInput, ComparePasswordInputs);

    /// <summary>
    /// Delegates of their own, because Func cannot have an out parameter.
    /// </summary>
    delegate bool Check(string input, out string errorMessage);
    delegate bool Compare(string input01, string input02, out string errorMessage);

    public static bool CheckNameInput(string input, out string errorMessage) => Pass(input.Length switch
    {
        < NameLengthMin => LocaProvider.Localize("error_account_name_to_short", NameLengthMin.ToDigits()),
        > NameLengthMax => LocaProvider.Localize("error_account_name_to_long", NameLengthMax.ToDigits()),
        _ => "",
    }, out errorMessage);

    public static bool CheckMailInput(string input, out string errorMessage) =>
        Pass(MailValidator.IsValidMail(input) ? "" : LocaProvider.Localize("error_mail_is_illegal_title"), out errorMessage);

    public static bool CompareMailInputs(string input01, string input02, out string errorMessage) =>
        Pass(input01 == input02 ? "" : LocaProvider.Localize("error_mail_mismatch"), out errorMessage);

    /// <summary>
    /// The 8 and the 1 only fill the message; PasswordTools decides. Whoever changes the
    /// requirements there has to change these numbers too.
    /// </summary>
    public static bool CheckPasswordInput(string input, out string errorMessage) =>
        Pass(PasswordTools.CheckPasswordRequirements(input) ? "" : LocaProvider.Localize("pw_requirements", "8", "1"), out errorMessage);

    public static bool ComparePasswordInputs(string input01, string input02, out string errorMessage) =>
        Pass(input01 == input02 ? "" : LocaProvider.Localize("error_pw_mismatch"), out errorMessage);

    // ---- a field and its repetition, coloured by what they hold

    public static bool CheckMailInputEnd(KestroInputField mailInput, KestroInputField mailRepeatInput, ToolTip tooltip) =>
        mail.CheckEnd(mailInput, mailRepeatInput, tooltip);

    /// <summary>
    /// Needs no Rule of its own, since this step only compares the two texts and relies on
    /// isMailValid for the format.
    /// </summary>
    public static bool CheckMailRepeatInputChanged(KestroInputField mailInput, KestroInputField mailRepeatInput, ToolTip tooltip, bool isMailValid) =>
        Rule.CheckRepeatChanged(mailInput, mailRepeatInput, tooltip, isMailValid);

    public static bool CheckMailRepeatInputEnd(KestroInputField mailInput, KestroInputField mailRepeatInput, ToolTip tooltip, bool isMailValid) =>
        mail.CheckRepeatEnd(mailInput, mailRepeatInput, tooltip, isMailValid);

    public static bool CheckPasswordInputEnd(KestroInputField passwordInput, KestroInputField passwordRepeatInput, ToolTip tooltip) =>
        password.CheckEnd(passwordInput, passwordRepeatInput, tooltip);

    public static bool CheckPasswordRepeatInputChanged(KestroInputField passwordInput, KestroInputField passwordRepeatInput,
        ToolTip tooltip, bool isPasswordValid) =>
        Rule.CheckRepeatChanged(passwordInput, passwordRepeatInput, tooltip, isPasswordValid);

    public static bool CheckPasswordRepeatInputEnd(KestroInputField passwordInput, KestroInputField passwordRepeatInput,
        ToolTip tooltip, bool isPasswordValid) =>
        password.CheckRepeatEnd(passwordInput, passwordRepeatInput, tooltip, isPasswordValid);

    /// <summary>Tells beside a field what is wrong with it; an empty message takes that away.</summary>
    public static void ShowHint(ToolTip tooltip, string message)
    {
        // The hint is taken down before its text changes and raised again only for a message that
        // is not empty.
        tooltip.ForceShow = false;
        tooltip.UseText = true;
        tooltip.ToolTipTextID = message;
        tooltip.ForceShow = message != "";
    }

    /// <summary>
    /// Stores the message and compares it in one step, so result and message cannot disagree: true
    /// goes with an empty message.
    /// </summary>
    static bool Pass(string message, out string errorMessage) => (errorMessage = message) == "";

    sealed record Rule(Check Check, Compare Compare)
    {
        /// <summary>The first field was left.</summary>
        public bool CheckEnd(KestroInputField input, KestroInputField repeat, ToolTip tooltip)
        {
            if (Check(input.Text, out string? message))
            {
                // With something in the second field the hint stays, as it may be about that
                // field; CheckRepeatEnd settles it.
                if (repeat.Text == "") tooltip.ForceShow = false;
                return true;
            }
            // Both fields turn wrong, because a repetition of an invalid text is of no use either.
            Paint(FormInput.Wrong, input, repeat);
            ShowHint(tooltip, message);
            return false;
        }

        /// <summary>The second field changes: it is no error yet that it differs.</summary>
        public static bool CheckRepeatChanged(KestroInputField input, KestroInputField repeat, ToolTip tooltip, bool isValid)
        {
            // The result says whether the texts are equal, not whether they are valid. Two equal
            // but invalid texts return true without being painted right, so the caller has to look
            // at isValid as well.
            bool isEqual = input.Text == repeat.Text;
            if (isEqual && isValid)
            {
                Paint(FormInput.Right, input, repeat);
                tooltip.ForceShow = false;
                return true;
            }
            Paint(FormInput.Ink, repeat);
            // An invalid first field keeps its colour; typing in the second does not make it
            // right.
            if (isValid) Paint(FormInput.Ink, input);
            return isEqual;
        }

        /// <summary>The second field was left.</summary>
        public bool CheckRepeatEnd(KestroInputField input, KestroInputField repeat, ToolTip tooltip, bool isValid)
        {
            string message;
            // A first field known to be valid is only compared. Otherwise its format is checked
            // first, and if that fails, the comparison is skipped and the message is about the
            // format. A valid mail with a different repetition gives the mismatch message.
            if (isValid ? Compare(input.Text, repeat.Text, out message) : Check(input.Text, out message) && Compare(input.Text, repeat.Text, out message))
            {
                Paint(FormInput.Right, input, repeat);
                tooltip.ForceShow = false;
                return true;
            }
            // Only the repetition is painted wrong, even if the message concerns the first field,
            // whose colour is left to CheckEnd.
            Paint(FormInput.Wrong, repeat);
            ShowHint(tooltip, message);
            return false;
        }

        static void Paint(Color color, params KestroInputField[] fields)
        {
            foreach (var field in fields) field.TextComponent.Color = color;
        }
    }
}
