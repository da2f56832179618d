/*
 * Follows the player's options from the setter to their effect on drawing, sound, clock and power
 * saver, and into storage, from which a second manager reads them back. EnvironmentSettingManager
 * applies a value directly, while OptionEdits holds graphics and game play back until Apply. The
 * tests work on global state, so the order of the calls within each one matters.
 */
using static Game.EnvironmentSettingManager;

namespace Game.Tests.Frame;

public class OptionTests : GameHost
{
    /// <summary>
    /// xUnit makes a new instance for each test, so each count starts at 0.
    /// </summary>
    private int _changes;

    public OptionTests() =>
        Global.EventTriggerManager.AddListener(_ => _changes++, QXEventTriggerType.ChangeEnvironmentOption);

    private static EnvironmentSettingManager Options => Global.EnvironmentSettingManager;

    [Fact]
    public void Each_graphics_option_has_its_effect()
    {
        Options.SetGraphicsQuality(GraphicsQuality.TextureQuality, 0);
        Options.SetGraphicsQuality(GraphicsQuality.FrameRate, 0);
        Options.SetGraphicsQuality(GraphicsQuality.EffectQuality, 1);
        Options.SetGraphicsQuality(GraphicsQuality.Resolution, 0);
        Options.SetGamePlay(GamePlay.Shadow, 0);
        Assert.Equal((2, 20, 1, 1024, 576, ShadowKind.None),
            (DrawQuality.TextureLimit, Clock.TargetFrameRate, Global.Instance.ParticleLOD, Screen.Width, Screen.Height, DrawQuality.Shadows));

        // A quality of 7 is kept as the option, but the texture limit stays at the 2 that quality
        // 0 gave.
        Options.SetGraphicsQuality(GraphicsQuality.TextureQuality, 7);
        Assert.Equal((2, 7), (DrawQuality.TextureLimit, Options.GetGraphicsQuality(GraphicsQuality.TextureQuality)));
    }

    [Fact]
    public void Options_are_announced_when_they_change_and_kept_for_the_next_start()
    {
        // The volume is 100 already, and setting the same value announces nothing.
        Options.SetSoundVolume(Sound.Ambient, 100);
        Assert.Equal(0, _changes);
        Options.SetSoundVolume(Sound.Ambient, 30);
        // The overall quality announces nothing through this event, so the count stays at the 1
        // from the volume.
        Options.SetGpraphicsQualityAll(GraphicsQualityAll.Quality);
        Assert.Equal(1, _changes);
        Options.ForceApplyAll();
        // Applying everything announces unchanged options too: once for each graphics and game
        // play option, and twice for each sound.
        Assert.Equal(1 + Enum.GetValues<GraphicsQuality>().Length + 2 * Enum.GetValues<Sound>().Length + Enum.GetValues<GamePlay>().Length, _changes);

        // A second manager has only what was stored: the changed volume of 30 and the overall
        // quality, beside the untouched effect volume of 100.
        var next = new EnvironmentSettingManager();
        next.OnAppStart(null);
        Assert.Equal((30, 100, GraphicsQualityAll.Quality),
            (next.GetSoundVolume(Sound.Ambient), next.GetSoundVolume(Sound.Effect), next.GetGraphicsQualityAll()));
    }

    [Fact]
    public void Sounds_alone_follow_the_player_before_he_has_left_his_options()
    {
        // The dropped edits have to come first: once applied, the options would no longer give the
        // 100, 100, 30 and 2048 that the other case expects.
        foreach (var isLeft in new[] { false, true })
        {
            var edits = new OptionEdits();
            edits.SetSoundVolume(Sound.Background, 30);
            edits.SetSoundMute(Sound.Effect, 1);
            edits.SetGraphicsQuality(GraphicsQuality.FrameRate, 0);
            edits.SetGamePlay(GamePlay.Shadow, 2);
            // The sounds are heard at once, with the muted effects at 0, while frame rate and
            // shadows still have their old values.
            Assert.Equal((30, 0, 30, 2048), Now());
            if (isLeft) edits.Apply();
            OptionEdits.Drop();
            // Drop takes back sounds that were not applied. After Apply it leaves them, and the
            // frame rate of 20 and the shadows of 4096 hold as well.
            Assert.Equal(isLeft ? (30, 0, 20, 4096) : (100, 100, 30, 2048), Now());
        }

        static (int, int, int, int) Now() => ((int)Global.SoundManager.BgmVolume, (int)Global.SoundManager.EffectVolume, Clock.TargetFrameRate, DrawQuality.ShadowResolution);
    }

    [Theory]
    [InlineData(null, 1, 2000)]
    [InlineData("16041701\n0\n", 0, 200)]
    [InlineData("16041701", 0, 200)]
    [InlineData("16041700\n1\n", -1, -5)]
    [InlineData("rubbish", -1, -5)]
    public void The_settings_file_chooses_the_quality(string? file, int quality, int shaderDetail)
    {
        var path = Path.Combine(DataFolder, "GameSettingInfo");
        if (file is not null) File.WriteAllText(path, file);
        // A value that no quality sets, so that finding -5 again proves that loading left the
        // detail alone. That happens when the first line of the file is not 16041701.
        DrawQuality.ShaderDetail = -5;
        var manager = new GameManager();
        manager.LoadGameSettingInfo();
        Assert.Equal((quality, shaderDetail), (manager.GraphicQuality, DrawQuality.ShaderDetail));

        // Saving must write a file that loads to the same quality, even for the -1 that a rejected
        // file leaves.
        manager.SaveGameSettingInfo();
        var next = new GameManager();
        next.LoadGameSettingInfo();
        Assert.Equal(quality, next.GraphicQuality);
    }

    [Fact]
    public void The_power_saver_counts_only_idle_time()
    {
        new SceneObject().AddComponent<PowerSaving>();
        Options.SetGamePlay(GamePlay.BatterySavingMode, 2);
        Frames(1);
        Assert.Equal(900, PowerSaving.powerSavingTime);
        Frames(5);
        Assert.True(PowerSaving.powerSavingCounter > 0);

        var window = (Engine.Backend.Null.NullWindow)Host.Settings.Window;
        // The key is not released, so the counter is still 0 after the second frame.
        window.Press(Key.W);
        Frames(2);
        Assert.Equal(0, PowerSaving.powerSavingCounter);
    }

    [Fact]
    public void A_power_saver_without_page_is_asked_for_seldom()
    {
        // The mode is static and may still be on from another test.
        PowerSaving.PowerSavingMode = false;
        new SceneObject().AddComponent<PowerSaving>();
        Options.SetGamePlay(GamePlay.BatterySavingMode, 0);
        // Longer than it takes to open; then it counts anew.
        for (var tenths = 0; tenths < 3100; tenths++) Host.Tick(6);
        // A counter that did not start anew would have passed the limit by now.
        Assert.InRange(PowerSaving.powerSavingCounter, 0, PowerSaving.powerSavingTime);
    }
}
