using System.Diagnostics;
using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace KestroGames.Engine;

/// <summary>What the program needs of the machine before anything else runs.</summary>
public static class Machine
{
    // The clocks that go on while the machine sleeps. Elsewhere the runtime's own does.
    const int LinuxBootTime = 7, MacMonotonic = 6;

    const int OldestIcu = 60, NewestIcu = 120, ParentProcess = -1, ErrorOutput = 2;

    /// <summary>Without that library the runtime aborts when a text is first compared or formatted, and nobody can catch it.</summary>
    public static bool LacksIcu =>
        OperatingSystem.IsLinux() && Environment.GetEnvironmentVariable("DOTNET_SYSTEM_GLOBALIZATION_INVARIANT") is not ("1" or "true") && !HasIcu();

    /// <summary>Says so past the console, which needs the library itself. Returns the exit code.</summary>
    public static int TellLackOfIcu()
    {
        using var errors = new FileStream(new SafeFileHandle(ErrorOutput, ownsHandle: false), FileAccess.Write);
        errors.Write("Varnquist cannot start: this machine lacks the library ICU (Debian package libicu72, or a later one).\n"u8);
        return 1;
    }

    /// <summary>On Windows a program with a window has no console, and borrows the one it was started from.</summary>
    public static void JoinConsole()
    {
        if (OperatingSystem.IsWindows()) AttachConsole(ParentProcess);
    }

    /// <summary>Since some moment in the past, whatever becomes of the date; the time that the machine sleeps counts.</summary>
    public static TimeSpan Uptime =>
        (OperatingSystem.IsLinux() || OperatingSystem.IsMacOS()) && GetTime(OperatingSystem.IsLinux() ? LinuxBootTime : MacMonotonic, out var time) == 0
            ? TimeSpan.FromSeconds(time.Seconds) + TimeSpan.FromMicroseconds(time.Nanoseconds / 1000)
            : Stopwatch.GetElapsedTime(0);

    static bool HasIcu()
    {
        for (int version = NewestIcu; version >= OldestIcu; version--)
            if (NativeLibrary.TryLoad($"libicuuc.so.{version}", out _)) return true;
        return false;
    }

    readonly record struct SystemTime(nint Seconds, nint Nanoseconds);

    [DllImport("libc", EntryPoint = "clock_gettime")]
    static extern int GetTime(int clock, out SystemTime time);

    [DllImport("kernel32")]
    static extern bool AttachConsole(int process);
}
