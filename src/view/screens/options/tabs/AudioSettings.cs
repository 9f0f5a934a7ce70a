/*
 * Carries four volumes and the chat switch between the controls and Settings. A moved slider
 * writes its percent into Settings at once and reports the change, and the ambient and voice
 * sliders also play a sample. ShowModel fills the controls from Settings, and SaveToSettings
 * writes them all back before it stores them.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The four volumes, which are heard while they are dragged, and the sound of the chat.</summary>
public sealed class AudioSettings : ASettingsTab
{
    [Bound] PercentSlider masterVolume = null!;
    [Bound] PercentSlider effectsVolume = null!;
    [Bound] PercentSlider ambientVolume = null!;
    [Bound] PercentSlider voiceVolume = null!;
    [Bound] KestroToggle chatSoundToggle = null!;

    public override SettingsTab TabType => SettingsTab.Audio;

    public void OnMasterVolumeChanged()
    {
        Settings.MasterVolume = masterVolume.Percent;
        OnSettingChanged();
    }

    public void OnEffectsVolumeChanged()
    {
        Settings.EffectVolume = effectsVolume.Percent;
        OnSettingChanged();
    }

    public void OnAmbientVolumeChanged()
    {
        Settings.AmbientVolume = ambientVolume.Percent;
        PlaySample(SoundType.Ambient);
    }

    public void OnVoiceVolumeChanged()
    {
        Settings.VoiceVolume = voiceVolume.Percent;
        PlaySample(SoundType.Voice);
    }

    protected override void ShowModel()
    {
        chatSoundToggle.SetIsOnSilently(Settings.ChatSound);
        // Settings hold percent, the slider counts steps, and the integer division drops the rest:
        // 70 shows as step 7, and so would 75, which the next save writes as 70.
        masterVolume.ShowStep(Settings.MasterVolume / PercentSlider.PercentPerStep);
        effectsVolume.ShowStep(Settings.EffectVolume / PercentSlider.PercentPerStep);
        ambientVolume.ShowStep(Settings.AmbientVolume / PercentSlider.PercentPerStep);
        voiceVolume.ShowStep(Settings.VoiceVolume / PercentSlider.PercentPerStep);
    }

    protected override void SaveToSettings()
    {
        Settings.MasterVolume = masterVolume.Percent;
        Settings.EffectVolume = effectsVolume.Percent;
        Settings.AmbientVolume = ambientVolume.Percent;
        Settings.VoiceVolume = voiceVolume.Percent;
        // Unlike the volumes, the chat switch reaches Settings only here.
        Settings.ChatSound = chatSoundToggle.IsOn;
        Settings.SaveAudioSettings();
    }

    /// <summary>The gears are heard at the volume of effects; for the other groups the cuckoo calls.</summary>
    void PlaySample(SoundType group)
    {
        // The sample plays in the group whose volume the caller has just stored, so the store has
        // to come before this call. It also reports the change for both callers.
        SoundPlayer.LoadAndPlay("sounds/options/cuckoo", group, singleInstance: true, restartExisting: true);
        OnSettingChanged();
    }
}
