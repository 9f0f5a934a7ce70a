namespace KestroGames.Varnquist.App;

/// <summary>"--data=FOLDER" keeps everything in another folder, "--phone" shows the portrait layout. Other words reach the game's own parameters.</summary>
public static class StartOptions
{
    public static void Read(string[] words)
    {
        foreach (var word in words)
            if (word.StartsWith("--data=")) Files.Folder = Path.GetFullPath(word["--data=".Length..]);
            else if (word == "--phone") Device.IsPhone = true;
        Device.Arguments = words;
    }
}
