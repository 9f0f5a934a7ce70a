/*
 * Holds the player's choices in memory and moves them between Preferences, Secrets and live parts
 * such as SoundPlayer and LocaProvider. The constructor and ResetModel both run
 * LoadFromPreferences, which fills the properties from storage or defaults and thereby also
 * applies brightness, volumes and language. Setting a property stores nothing; a Save method
 * writes its group, and Preferences.Save follows unless skipSave holds it back. Loading can write
 * as well: ReadInverted moves values from old keys, and LoadShopVideos records its one-time
 * switch.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The player's settings on this device. Each is kept under a key of its own; a logout drops what was not saved.</summary>
public sealed class Settings : AModel<GameModel>
{
    public const string COMPARE_ITEMS = "compareItems";
    public const string ITEM_YIELD = "itemYield";
    public const string BACKPACK_OPEN = "backpackOpen";
    public const string SAVE_SPEED = "saveSpeed";
    public const string FIGHT_SPEED = "fightSpeed";
    public const string CUSTOM_CURSOR_GRAPHICS = "customCursorGraphics";
    public const string TV_ON = "tvOn";
    public const string TV_IN_SHOP_ON = "tvInShopOn";
    public const string CHAT_BLINK = "chatBlink";
    public const string AUTO_ACTIVATED_ADS = "autoActivatedAds";
    public const string PUSH_NOTIFICATIONS_ALLOWED = "pushNotificationsAllowed";
    public const string BRIGHTNESS = "brightness";
    public const string SD_GRAPHICS = "sdGraphics";
    public const string WHEEL_ANIMATION = "wheelAnimation";
    public const string FORCE_LANDSCAPE = "forceLandscape";
    public const string RED_GREEN_ACCESSIBILITY = "redGreenAccessibility";
    public const string MENU_LAYOUT = "menuLayout";
    public const string MENU_SHORTCUT = "menushortcut";
    public const string SHOW_UPGRADE_NOTIFICATION = "showUpgradeNotification";
    public const string SHOW_TIMER_TEXT = "alwaysShowTimer";
    public const string FOLDABLE_MENU = "foldableMenu";
    public const string EVENT_ANIMATIONS = "eventAnimations";
    public const string EVENT_EFFECTS = "eventEffects";
    public const string VOLUME_MASTER = "volumeMaster";
    public const string VOLUME_EFFECT = "volumeEffect";
    public const string VOLUME_AMBIENT = "volumeAmbient";
    public const string VOLUME_VOICE = "volumeVoice";
    public const string CHAT_SOUND = "chatSound";
    public const string OBFUSCATE_SHOP_ID = "obfuscateShopID";
    public const string LANGUAGE = "language";
    public const string HIDE_MUSHROOMS = "hideMushrooms";
    public const string PETS_MULTIFEED = "petsMultiFeed";

    /// <summary>
    /// These two keys belong to Secrets, not to Preferences.
    /// </summary>
    const string StreamingToken = "streamingAccessToken";
    const string StreamingTokenDate = "streamingAccessTokenDate";
    /// <summary>
    /// In percent, used for a volume that has no stored value.
    /// </summary>
    const int DefaultVolume = 50;

    float brightness = 1;
    bool showUpgradeNotifications;

    /// <summary>
    /// Creating the object already touches the device: loading sets the sound volumes, the
    /// brightness and the language, and may write preferences.
    /// </summary>
    public Settings(GameModel root) : base(root) => LoadFromPreferences();

    /// <summary>Item tool tips compare with what is worn.</summary>
    public bool CompareItems { get; set; }

    /// <summary>Slots show what an item gives when sold, dismantled or flushed.</summary>
    public bool ShowItemYield { get; set; }

    public bool BackpackOpen { get; set; }

    /// <summary>Fights keep the chosen speed.</summary>
    public bool SaveSpeed { get; set; }

    public float FightSpeed { get; set; }
    public bool UseCustomCursorGraphics { get; set; }

    /// <summary>Videos are offered for rewards, here and in the shop.</summary>
    public bool TVOn { get; set; }

    public bool TVInShopOn { get; set; }
    public ChatAlertLevel ChatAlertSettings { get; set; }

    /// <summary>1 when the shop's videos were switched on by themselves and the player has not been told; 2 when that is over.</summary>
    public int AutoEnabledAdsStatus { get; set; }

    public bool PushNotificationsAllowed { get; set; }

    /// <summary>Makes the picture so bright.</summary>
    public static Action<float> ShowBrightness { get; set; } = _ => { };

    /// <summary>1 is full.</summary>
    public float Brightness
    {
        get => brightness;
        // Passes the value on at once, so loading a stored brightness also shows it. The range is
        // not checked here.
        set
        {
            brightness = value;
            ShowBrightness(value);
        }
    }

    /// <summary>Small pictures are loaded.</summary>
    public bool SdGraphics { get; set; }

    public bool WheelAnimation { get; set; }
    public bool ForceLandscape { get; set; }
    public bool RedGreenAccessibility { get; set; }
    public MenuLayout SelectedMenuLayout { get; set; }
    public MenuShortcut SelectedMenuShortcut { get; set; }

    public bool ShowUpgradeNotifications
    {
        get => showUpgradeNotifications;
        // Raises Changed even when the value stays the same, and so on each load too.
        set
        {
            showUpgradeNotifications = value;
            Changed();
        }
    }

    public bool ShowTimerText { get; set; }
    /// <summary>
    /// The classic layout shows the timer as text whatever the player's own choice, which stays
    /// untouched in ShowTimerText.
    /// </summary>
    public bool ShowTimerAsText => ShowTimerText || SelectedMenuLayout == MenuLayout.Classic;
    public bool FoldableMenu { get; set; }
    public bool EventAnimations { get; set; }
    public bool EventEffects { get; set; }

    /// <summary>Percent, like the other volumes; 0 switches the group off.</summary>
    public int MasterVolume
    {
        get => ToPercent(SoundPlayer.MainVolume);
        // The volume lives in SoundPlayer, not here. One assignment sets both its switch and its
        // level, so the two cannot disagree after a change through this property.
        set => (SoundPlayer.IsSoundEnabled, SoundPlayer.MainVolume) = ToVolume(value);
    }

    public int EffectVolume
    {
        get => ToPercent(SoundPlayer.EffectVolume);
        set => (SoundPlayer.IsEffectEnabled, SoundPlayer.EffectVolume) = ToVolume(value);
    }

    public int AmbientVolume
    {
        get => ToPercent(SoundPlayer.AmbientVolume);
        set => (SoundPlayer.IsAmbientEnabled, SoundPlayer.AmbientVolume) = ToVolume(value);
    }

    public int VoiceVolume
    {
        get => ToPercent(SoundPlayer.VoiceVolume);
        set => (SoundPlayer.IsVoiceEnabled, SoundPlayer.VoiceVolume) = ToVolume(value);
    }

    public bool ChatSound { get; set; }

    /// <summary>The character's shop id is shown masked.</summary>
    public bool HideShopID { get; set; }

    /// <summary>
    /// Set from outside through SetLanguage, so that LocaProvider follows.
    /// </summary>
    public string Language { get; private set; } = "";
    public string StreamingAccessToken { get; set; } = "";

    /// <summary>When the token ends, in seconds since 1970.</summary>
    public int StreamingAccessTokenDate { get; set; }

    public bool HideMushrooms { get; set; }

    /// <summary>Pets are fed several fruits at once.</summary>
    public bool PetsMultiFeedActive { get; set; }

    // Never stored.

    public long DisablePushServer { get; set; }

    /// <summary>The album counts as having its helper.</summary>
    public bool ShowAlbumWobble { get; set; }

    /// <summary>The album counts every item as found.</summary>
    public bool ShowAllItems { get; set; }

    /// <summary>
    /// Replaces the values in memory with the stored ones, so changes that were not saved are lost.
    /// Launch parameters come after the stored values because they override them, and the language
    /// is applied last.
    /// </summary>
    public void LoadFromPreferences()
    {
        CompareItems = Read(COMPARE_ITEMS, true);
        ShowItemYield = Read(ITEM_YIELD, false);
        BackpackOpen = Read(BACKPACK_OPEN, false);
        SaveSpeed = Read(SAVE_SPEED, false);
        FightSpeed = Preferences.GetFloat(FIGHT_SPEED, 1.5f);
        UseCustomCursorGraphics = Read(CUSTOM_CURSOR_GRAPHICS, false);
        // The old key holds the opposite meaning, hence the inverted read.
        TVOn = ReadInverted("tvOff", TV_ON);
        LoadShopVideos();
        ChatAlertSettings = (ChatAlertLevel)Preferences.GetInt(CHAT_BLINK, (int)ChatAlertLevel.AllMessages);

        HideShopID = ReadInverted("hideShopID", OBFUSCATE_SHOP_ID);

        Brightness = Preferences.GetFloat(BRIGHTNESS, 1);
        // Without a stored choice the kind of device decides.
        SdGraphics = Read(SD_GRAPHICS, DeviceInfo.IsSdDevice);
        WheelAnimation = ReadInverted("skipWheelAnimation", WHEEL_ANIMATION);
        ForceLandscape = Read(FORCE_LANDSCAPE, DeviceInfo.IsTablet);
        RedGreenAccessibility = Read(RED_GREEN_ACCESSIBILITY, false);
        // The stored number is cast without a check, so one that the enumeration does not list is
        // kept as it is.
        SelectedMenuLayout = (MenuLayout)Preferences.GetInt(MENU_LAYOUT);
        SelectedMenuShortcut = (MenuShortcut)Preferences.GetInt(MENU_SHORTCUT);
        ShowUpgradeNotifications = ReadInverted("hideUpgradeNotification", SHOW_UPGRADE_NOTIFICATION);
        ShowTimerText = Read(SHOW_TIMER_TEXT, false);
        FoldableMenu = Read(FOLDABLE_MENU, true);
        EventAnimations = ReadInverted("dotLessAnimations", EVENT_ANIMATIONS);
        EventEffects = ReadInverted("dotLessEffects", EVENT_EFFECTS);

        MasterVolume = Preferences.GetInt(VOLUME_MASTER, DefaultVolume);
        EffectVolume = Preferences.GetInt(VOLUME_EFFECT, DefaultVolume);
        AmbientVolume = Preferences.GetInt(VOLUME_AMBIENT, DefaultVolume);
        VoiceVolume = Preferences.GetInt(VOLUME_VOICE, DefaultVolume);
        ChatSound = Read(CHAT_SOUND, false);

        // Whoever never chose one keeps that of the device.
        Language = Preferences.GetText(LANGUAGE, LocaProvider.CurrentLanguage ?? "");
        StreamingAccessToken = Secrets.Get(StreamingToken);
        // Missing or unreadable text gives 0.
        StreamingAccessTokenDate = int.TryParse(Secrets.Get(StreamingTokenDate), CultureInfo.InvariantCulture, out int date) ? date : 0;
        HideMushrooms = Read(HIDE_MUSHROOMS, false);
        PetsMultiFeedActive = Read(PETS_MULTIFEED, false);

        // A launch parameter beats the stored choice, and "sd" wins when both are given. It
        // changes just the value in memory, but a later SaveDisplaySettings stores it like a
        // choice of the player.
        if (AppParameters.HasParam("sd")) SdGraphics = true;
        else if (AppParameters.HasParam("hd")) SdGraphics = false;

        // Language is already set by now; the call is for its other effects, telling LocaProvider
        // and raising Changed. With an empty language it does nothing.
        SetLanguage(Language);
    }

    /// <summary>
    /// With skipSave the values are handed to Preferences but Preferences.Save is left to the
    /// caller, which lets several groups share one save. The other group methods work the same way.
    /// </summary>
    public void SaveGameplaySettings(bool skipSave = false)
    {
        Write(COMPARE_ITEMS, CompareItems);
        Write(ITEM_YIELD, ShowItemYield);
        Write(BACKPACK_OPEN, BackpackOpen);
        Write(SAVE_SPEED, SaveSpeed);
        Preferences.SetFloat(FIGHT_SPEED, FightSpeed);
        Write(CUSTOM_CURSOR_GRAPHICS, UseCustomCursorGraphics);
        Write(TV_ON, TVOn);
        Write(TV_IN_SHOP_ON, TVInShopOn);
        Preferences.SetInt(CHAT_BLINK, (int)ChatAlertSettings);
        Flush(skipSave);
    }

    public void SaveDisplaySettings(bool skipSave = false)
    {
        Preferences.SetFloat(BRIGHTNESS, Brightness);
        Write(SD_GRAPHICS, SdGraphics);
        Write(WHEEL_ANIMATION, WheelAnimation);
        // A desktop has no such choice, and must not make it for a later start as a phone.
        if (DeviceInfo.IsMobile) Write(FORCE_LANDSCAPE, ForceLandscape);
        Write(RED_GREEN_ACCESSIBILITY, RedGreenAccessibility);
        Preferences.SetInt(MENU_LAYOUT, (int)SelectedMenuLayout);
        Preferences.SetInt(MENU_SHORTCUT, (int)SelectedMenuShortcut);
        Write(SHOW_UPGRADE_NOTIFICATION, ShowUpgradeNotifications);
        Write(SHOW_TIMER_TEXT, ShowTimerText);
        Write(FOLDABLE_MENU, FoldableMenu);
        Write(EVENT_ANIMATIONS, EventAnimations);
        Write(EVENT_EFFECTS, EventEffects);
        Flush(skipSave);
    }

    public void SaveCharacterSettings(bool skipSave = false)
    {
        Write(OBFUSCATE_SHOP_ID, HideShopID);
        Flush(skipSave);
    }

    /// <summary>
    /// The volumes are read back from SoundPlayer, so what is stored is the level in force, rounded
    /// to whole percent.
    /// </summary>
    public void SaveAudioSettings(bool skipSave = false)
    {
        Preferences.SetInt(VOLUME_MASTER, MasterVolume);
        Preferences.SetInt(VOLUME_EFFECT, EffectVolume);
        Preferences.SetInt(VOLUME_AMBIENT, AmbientVolume);
        Preferences.SetInt(VOLUME_VOICE, VoiceVolume);
        Write(CHAT_SOUND, ChatSound);
        Flush(skipSave);
    }

    /// <summary>
    /// The step that makes a language chosen through SetLanguage last beyond the next load.
    /// </summary>
    public void SaveLanguageSettings(bool skipSave = false)
    {
        Preferences.SetText(LANGUAGE, Language);
        Flush(skipSave);
    }

    /// <summary>
    /// Here skipSave holds back Preferences.Save alone; both values go to Secrets either way.
    /// </summary>
    public void SaveStreamingSettings(bool skipSave = false)
    {
        Secrets.Set(StreamingToken, StreamingAccessToken);
        Secrets.Set(StreamingTokenDate, StreamingAccessTokenDate.ToString(CultureInfo.InvariantCulture));
        Flush(skipSave);
    }

    /// <summary>
    /// Writes the six groups first and saves once at the end. HideMushrooms, PetsMultiFeedActive
    /// and PushNotificationsAllowed are in none of the groups; they have their own methods.
    /// </summary>
    public void SaveAllPreferences()
    {
        SaveGameplaySettings(skipSave: true);
        SaveDisplaySettings(skipSave: true);
        SaveCharacterSettings(skipSave: true);
        SaveAudioSettings(skipSave: true);
        SaveLanguageSettings(skipSave: true);
        SaveStreamingSettings(skipSave: true);
        Preferences.Save();
    }

    /// <summary>Keeps the two settings that features change by themselves.</summary>
    public void SaveInPreferences()
    {
        Write(HIDE_MUSHROOMS, HideMushrooms);
        Write(PETS_MULTIFEED, PetsMultiFeedActive);
        Preferences.Save();
    }

    /// <summary>
    /// Stores and saves at once, without waiting for a group to be saved.
    /// </summary>
    public void SetPushNotificationAllowed(bool allowed)
    {
        PushNotificationsAllowed = allowed;
        Write(PUSH_NOTIFICATIONS_ALLOWED, allowed);
        Preferences.Save();
    }

    /// <summary>Switches the language without storing it.</summary>
    public void SetLanguage(string? language)
    {
        // Null or empty text keeps the current language and raises no change.
        if (string.IsNullOrEmpty(language)) return;
        Language = language;
        LocaProvider.SetLanguage(language);
        Changed();
    }

    public override void ResetModel() => LoadFromPreferences();

    /// <summary>Switches the shop's videos on, once, for everybody who had them off.</summary>
    void LoadShopVideos()
    {
        // Must be asked before the write below, which creates the key.
        bool isKnown = Preferences.Has(TV_IN_SHOP_ON);
        TVInShopOn = Read(TV_IN_SHOP_ON, true);
        // Over means that the key exists and the videos are on, or that they are off although the
        // switch was already made, which is then the player's own choice. Stored 0 with no status
        // gives on and status 1; stored 0 with status 1 stays off and gives 2; no key at all gives
        // on and status 1.
        bool isOver = isKnown && (TVInShopOn || Preferences.GetInt(AUTO_ACTIVATED_ADS) != 0);
        if (isKnown && !isOver) Write(TV_IN_SHOP_ON, TVInShopOn = true);
        AutoEnabledAdsStatus = isOver ? 2 : 1;
        // This number is what keeps a later load from switching the videos on again after the
        // player turns them off.
        Preferences.SetInt(AUTO_ACTIVATED_ADS, AutoEnabledAdsStatus);
        // A first switch is saved at once. A 2 may wait for the next save, since the next load
        // would work it out again.
        if (!isOver) Preferences.Save();
    }

    /// <summary>
    /// Exactly 1 counts as on; another stored number is off, whatever the default.
    /// </summary>
    static bool Read(string key, bool otherwise) => Preferences.GetInt(key, otherwise ? 1 : 0) == 1;

    /// <summary>A setting that is on unless told otherwise, and that older versions kept the other way round under another key.</summary>
    static bool ReadInverted(string oldKey, string key)
    {
        // Once the old key is gone, the new one alone counts. While the old one exists it wins and
        // overwrites the new: "tvOff" at 1 gives false, stores "tvOn" as 0 and deletes "tvOff".
        // The move is not saved here but goes out with a later Preferences.Save.
        if (!Preferences.Has(oldKey)) return Read(key, true);
        bool value = !Read(oldKey, false);
        Preferences.Delete(oldKey);
        Write(key, value);
        return value;
    }

    static void Write(string key, bool value) => Preferences.SetInt(key, value ? 1 : 0);

    static void Flush(bool skipSave)
    {
        if (!skipSave) Preferences.Save();
    }

    static void Forget() => ShowBrightness = _ => { };

    /// <summary>
    /// Rounds because the cast alone would cut the fraction off: 0.296 gives 30, not 29.
    /// </summary>
    static int ToPercent(float volume) => (int)MathF.Round(volume * 100);

    /// <summary>
    /// Dividing by 100f keeps the fraction that whole numbers would lose. 50 gives on and 0.5, 0
    /// gives off and 0, 150 is held at 1, and a negative percent is off at 0.
    /// </summary>
    static (bool IsOn, float Volume) ToVolume(int percent) => (percent > 0, Math.Clamp(percent / 100f, 0, 1));
}
