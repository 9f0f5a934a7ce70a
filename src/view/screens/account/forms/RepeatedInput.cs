namespace KestroGames.Varnquist.View.Screens;

/// <summary>A mail address or a password that is typed twice. The first field is judged when it is left, the second while it is typed.</summary>
sealed class RepeatedInput(FormInput input, FormInput repeat, ToolTip tooltip, bool isPassword)
{
    Func<bool>? isInUse;
    bool isValid, isRepeatValid;

    public bool IsValid => isValid && isRepeatValid;

    /// <summary>Once, when the form is made.</summary>
    /// <param name="changed">Runs after every judgement.</param>
    /// <param name="isInUse">None for a form that always uses both fields this way.</param>
    public RepeatedInput Watch(Action changed, Func<bool>? isInUse = null)
    {
        this.isInUse = isInUse;
        On(input.Changed, () => isValid = false);
        On(input.EndEdited, OnInputEnd);
        On(repeat.Changed, OnRepeatChanged);
        On(repeat.EndEdited, OnRepeatEnd);
        return this;

        void On(UIEvent<string> happening, Action judge) => happening.AddListener(_ =>
        {
            if (isInUse?.Invoke() == false) return;
            judge();
            changed();
        });
    }

    public void Clear()
    {
        input.Clear();
        repeat.Clear();
        isValid = isRepeatValid = tooltip.ForceShow = false;
    }

    /// <summary>As if the player had just left what is filled in.</summary>
    public void Judge()
    {
        if (isInUse?.Invoke() != false) OnInputEnd();
    }

    void OnInputEnd()
    {
        input.Trim();
        if (input.Text == "") isValid = tooltip.ForceShow = false;
        else isValid = isPassword ? VQAccountHelper.CheckPasswordInputEnd(input, repeat, tooltip) : VQAccountHelper.CheckMailInputEnd(input, repeat, tooltip);
        if (isValid) OnRepeatEnd();
    }

    void OnRepeatChanged() => isRepeatValid = isPassword
        ? VQAccountHelper.CheckPasswordRepeatInputChanged(input, repeat, tooltip, isValid)
        : VQAccountHelper.CheckMailRepeatInputChanged(input, repeat, tooltip, isValid);

    void OnRepeatEnd()
    {
        repeat.Trim();
        isRepeatValid = repeat.Text != "" && (isPassword
            ? VQAccountHelper.CheckPasswordRepeatInputEnd(input, repeat, tooltip, isValid)
            : VQAccountHelper.CheckMailRepeatInputEnd(input, repeat, tooltip, isValid));
    }
}
