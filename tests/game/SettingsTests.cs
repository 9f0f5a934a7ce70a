/*
 * Checks how Settings reads the stored preferences, takes over keys of older versions, and saves
 * or drops changes. Start has a new model built, whose settings come from the preferences as they
 * are at that moment, so a test must write its stored values first. ResetModel reads them again
 * into the same object, which shows what was really saved.
 */
namespace KestroGames.Tests;

public class SettingsTests : Fresh
{
    static Settings Start()
    {
        // Otherwise a model built earlier could be handed out, with settings read before the test
        // wrote its preferences.
        GameModelManager.Forget();
        return GameModelManager.CurrentGameModel.Settings;
    }

    [Fact]
    public void A_first_start_has_the_usual_settings()
    {
        var settings = Start();
        Assert.Equal((true, false, 1.5f, ChatAlertLevel.AllMessages, 1f, 50),
            (settings.CompareItems, settings.BackpackOpen, settings.FightSpeed, settings.ChatAlertSettings, settings.Brightness, settings.MasterVolume));
        // The first start already writes the status 1, without any call to save.
        Assert.Equal((true, 1, 1), (settings.TVInShopOn, settings.AutoEnabledAdsStatus, Preferences.GetInt(Settings.AUTO_ACTIVATED_ADS)));
    }

    [Fact]
    public void What_is_saved_comes_back_and_the_rest_is_dropped()
    {
        var settings = Start();
        settings.FightSpeed = 3;
        settings.HideShopID = false;
        settings.VoiceVolume = 0;
        settings.SelectedMenuLayout = MenuLayout.Classic;
        settings.StreamingAccessToken = "token";
        settings.StreamingAccessTokenDate = 7;
        settings.SetLanguage("de");
        settings.SaveAllPreferences();
        // Set after saving, so the reset must bring back false.
        settings.HideMushrooms = true;
        settings.ResetModel();
        Assert.Equal((3f, false, 0, true, "token", 7, "de", false),
            (settings.FightSpeed, settings.HideShopID, settings.VoiceVolume, settings.ShowTimerAsText,
                settings.StreamingAccessToken, settings.StreamingAccessTokenDate, settings.Language, settings.HideMushrooms));
        Assert.False(SoundPlayer.IsVoiceEnabled);
        // The token came back above, yet its text must not be readable in the file. The comparison
        // minds capitals and covers the whole file, so no key may contain "token" in small letters
        // either.
        Assert.DoesNotContain("token", Files.ReadText("preferences.json"));
    }

    /// <summary>The next character is told of it, too.</summary>
    [Fact]
    public void Whoever_never_chose_a_language_keeps_that_of_the_device()
    {
        var settings = Start();
        settings.SetLanguage("de");
        // Nothing was saved, and still "de" stays: without a stored choice the reset leaves the
        // language alone.
        settings.ResetModel();
        Assert.Equal("de", settings.Language);
    }

    [Theory]
    [InlineData("tvOff", Settings.TV_ON)]
    [InlineData("hideShopID", Settings.OBFUSCATE_SHOP_ID)]
    [InlineData("skipWheelAnimation", Settings.WHEEL_ANIMATION)]
    [InlineData("hideUpgradeNotification", Settings.SHOW_UPGRADE_NOTIFICATION)]
    [InlineData("dotLessAnimations", Settings.EVENT_ANIMATIONS)]
    [InlineData("dotLessEffects", Settings.EVENT_EFFECTS)]
    public void Keys_of_older_versions_are_taken_over(string oldKey, string key)
    {
        Preferences.SetInt(oldKey, 1);
        Start();
        // The old 1 becomes a 0 under the new key. The default of 5 tells a stored 0 from a key
        // that was never written.
        Assert.Equal((false, 0), (Preferences.Has(oldKey), Preferences.GetInt(key, 5)));
    }

    [Theory]
    [InlineData(1, null, true, 2)]
    [InlineData(0, null, true, 1)]
    [InlineData(0, 1, false, 2)]
    [InlineData(0, 2, false, 2)]
    public void The_shops_videos_are_switched_on_once(int stored, int? activated, bool isOn, int status)
    {
        Preferences.SetInt(Settings.TV_IN_SHOP_ON, stored);
        // A null leaves the key unwritten, which is what allows the switching on. With a stored 0
        // and no status the videos go on and the status becomes 1. If that 1 is found with videos
        // off, they stay off and the status ends at 2.
        if (activated is { } a) Preferences.SetInt(Settings.AUTO_ACTIVATED_ADS, a);
        var settings = Start();
        Assert.Equal((isOn, status, isOn ? 1 : 0), (settings.TVInShopOn, settings.AutoEnabledAdsStatus, Preferences.GetInt(Settings.TV_IN_SHOP_ON)));
    }

    [Fact]
    public void Volumes_read_back_in_percent()
    {
        var settings = Start();
        // Too much is cut to 100. The 0.125 below is 12.5 percent and reads back as 12, not 13.
        settings.EffectVolume = 150;
        SoundPlayer.AmbientVolume = 0.125f;
        Assert.Equal((100, 12), (settings.EffectVolume, settings.AmbientVolume));
    }
}
