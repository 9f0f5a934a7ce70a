namespace KestroGames.Varnquist.View.Screens;

/// <summary>Sends a command from a button. Screens use <see cref="AVQScreen{T}.Send"/>, their components this.</summary>
public static class ButtonCommands
{
    /// <summary>Runs the command and keeps the button locked until all that it began has ended, in whatever way. A locked button sends nothing.</summary>
    /// <param name="ended">Gets the answer, or null where none came. Not called if the command sent nothing, nor after a logout.</param>
    /// <returns>Whether a request is under way.</returns>
    public static bool Send(this Selectable button, ACommand command, Action<Response?>? ended = null)
    {
        if (button.Locked) return false;
        object subject = button.Subject;
        bool isUnderWay = Errand.Run(command, () => button.Running, () => Unlock(button, subject), ended);
        button.Lock(subject, isUnderWay);
        return isUnderWay;
    }

    /// <summary>
    /// By now it may have another price, or stand in another row. The second half of a double click was not meant for that; whoever goes on
    /// clicking wants more.
    /// </summary>
    static void Unlock(Selectable button, object subject)
    {
        button.Lock(subject, false);
        if (button.Subject.Equals(subject) && !Pointer.Repeats) Pointer.SpendClick();
    }
}
