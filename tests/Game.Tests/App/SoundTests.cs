/*
 * Checks how sounds and music are begun, limited, mixed and ended. Most tests make a switched-off
 * template with a silent clip of one second and play it through the sound manager, which lends out
 * pooled copies; music is started through BgmSound, which keeps the current piece as its instance.
 * Time passes only through Frames, 60 to the second, and a few tests mix the voices by hand to
 * look at the samples.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Game.Tests.App;

public class SoundTests : GameHost
{
    private static SoundManager Sounds => Global.SoundManager;

    /// <summary>
    /// Surround effects lie below the other effects by 10 decibels at full volume and by 5 at half,
    /// while at zero both are at -100.
    /// </summary>
    [Theory]
    [InlineData(100, 0, -10)]
    [InlineData(50, -10, -15)]
    [InlineData(0, -100, -100)]
    public void Volumes_become_levels(float volume, float effect, float surround)
    {
        Sounds.ChangeVolume(EnvironmentSettingManager.Sound.Effect, volume);
        Assert.Equal((effect, surround), (Level("Effect"), Level("SurroundEffect")));
        Sounds.Mute(true);
        // Muting lowers only the master group, so the other volumes need not be restored
        // afterwards.
        Assert.Equal(-80, Level("Master"));
        Sounds.Mute(false);
        Assert.Equal(0, Level("Master"));
    }

    [Fact]
    public void Another_mixer_takes_over_volumes_and_sounds()
    {
        var sound = new SceneObject();
        var source = sound.AddComponent<AudioSource>();
        sound.AddComponent<SoundObject>().SetAudioMixerGroup(AudioMixerGroupType.Ambient);
        Sounds.AmbientVolume = 50;
        // The volume was set while the old mixer was in use. The new one must take it over, and
        // the playing source must move to the new mixer's group of the same name.
        Sounds.CurrentAudioMixer = new AudioMixer();
        Assert.Equal(-10, Level("Ambient"));
        Assert.Same(Sounds.CurrentAudioMixer.FindGroup("Ambient"), source.Group);
        Sounds.CurrentAudioMixer = Sounds.defaultAudioMixer;
        Assert.Same(Sounds.defaultAudioMixer!.FindGroup("Ambient"), source.Group);
    }

    [Fact]
    public void Ten_sounds_play_and_a_forced_one_replaces_the_oldest()
    {
        // Twelve different sounds, because the same one would be refused within a frame for
        // another reason than the limit.
        var sounds = Enumerable.Range(0, 12).Select(i => Template($"Sound {i:00}")).ToArray();
        var playing = sounds[..10].Select(sound => Play(sound)).ToArray();
        Assert.Null(Play(sounds[10]));
        // The forced sound gets the place of the first one, so ten are still playing and no place
        // is free.
        Assert.NotNull(Play(sounds[11], isForced: true));
        Assert.False(playing[0]!.IsUsing);
        Assert.False(Sounds.IsAvailable());

        // One second later their clips are over.
        Frames(70);
        Assert.True(Sounds.IsAvailable());
        Assert.All(playing, sound => Assert.False(sound!.IsUsing));
    }

    [Fact]
    public void Sounds_that_went_with_their_scene_leave_room_for_others()
    {
        // The copies are destroyed and never returned, so the manager has to notice by itself that
        // their places are free.
        for (var i = 0; i < 10; i++) EngineObject.Destroy(Play(Template($"Sound {i}"))!.Owner);
        Assert.NotNull(Play(Template("Next")));
    }

    [Fact]
    public void The_same_sound_begins_once_a_frame()
    {
        var sound = Template("Hit");
        Assert.NotNull(Play(sound));
        Assert.Null(Play(sound));
        Frames(2);
        // Played by its name it still counts as the same sound, so the template is refused in this
        // frame.
        Sounds.Play("Hit", Vector3.Zero, Quaternion.Identity, null, false, false);
        Assert.Null(Play(sound));
        Frames(2);
        Assert.NotNull(Play(sound));
    }

    /// <summary>Whoever turns eleven cards at once would hear them eleven times as loud.</summary>
    [Fact]
    public void What_the_interface_tells_several_times_at_once_sounds_once()
    {
        var begun = 0;
        Host.Audio.Voices.Begun += _ => begun++;
        var clip = new AudioClip(8000, 1, new short[8000]) { Name = "Card" };
        foreach (var expected in (int[])[1, 2])
        {
            // Eleven separate objects play one clip, so the clip must be what counts. Five frames
            // later it may begin once more, which makes 2.
            for (var i = 0; i < 11; i++) new SceneObject().AddComponent<UISoundObject>().Play(clip);
            Assert.Equal(expected, begun);
            Frames(5);
        }
    }

    [Fact]
    public void A_sound_that_went_on_and_on_ends_by_itself_in_its_next_use()
    {
        var template = Template("Chain");
        var sound = Play(template)!;
        var length = sound.lifeTime;
        // A lifetime of -1 has no end, so the sound is still in use after 70 frames although its
        // clip lasts only 60.
        sound.lifeTime = -1;
        Frames(70);
        Assert.True(sound.IsUsing);
        // Set back before the return, because the same copy is handed out next and must then end
        // with its clip.
        sound.lifeTime = length;
        sound.Destroy(isImmediately: true);

        Assert.Same(sound, Play(template));
        Frames(70);
        Assert.False(sound.IsUsing);
    }

    [Fact]
    public void A_sound_near_the_camera_is_softer()
    {
        // The results fit the distance divided by 10, held between 0.5 and 1: 0 gives 0.5, 8 gives
        // 0.8 and 12 gives 1.
        foreach (var (distance, volume) in (ReadOnlySpan<(float, float)>)[(0, 0.5f), (8, 0.8f), (12, 1)])
            Assert.Equal(volume, SoundObject.CorrectVolume(Vector3.Zero, Vector3.UnitX * 10, Vector3.UnitZ * distance));
    }

    [Fact]
    public void New_music_lets_the_old_one_fade_out()
    {
        var (first, second) = (Music("First"), Music("Second"));
        BgmSound.PlayBGM(first);
        var old = BgmSound.Instance!;
        // Asking for the music that is already playing changes nothing.
        BgmSound.PlayBGM(first);
        Assert.Same(old, BgmSound.Instance);

        BgmSound.PlayBGM(second);
        Assert.NotSame(old, BgmSound.Instance);
        // Half the volume after 90 frames means a fade of 3 seconds, so after 185 frames the old
        // music is gone.
        Frames(90);
        Assert.Equal(0.5f, old.AudioSource.Volume, 0.02f);
        Frames(95);
        Assert.True(old == null);
        BgmSound.FadeOutBGM();
        // The instance is given up at once, without waiting for the fade.
        Assert.True(BgmSound.Instance == null);
    }

    [Fact]
    public void Music_that_fades_out_keeps_nothing_of_the_place_that_was_left()
    {
        // Only a weak reference, so the test itself does not keep the clip alive.
        var whole = PlayLongMusic();
        var old = BgmSound.Instance!;
        Frames(10);
        Global.RecycleManager.OnLevelEnd();
        BgmSound.PlayBGM(Music("Next"));
        Frames(10);
        // The old music is still fading here, yet it must no longer hold the whole clip. The
        // samples mixed below show that it can be heard all the same.
        GC.Collect();
        Assert.False(whole.IsAlive);

        var heard = new float[2000];
        for (var i = 0; i < 100; i++) Host.Audio.Voices.Mix(heard, 8000);
        Assert.True(old.AudioSource.IsPlaying);
        Assert.Contains(heard, static sample => sample != 0);
    }

    [Fact]
    public void Music_that_is_switched_off_is_silent_from_its_first_moment()
    {
        Sounds.BgmVolume = 0;
        var music = Music("Music");
        // A loud clip, so that silence can only come from the volume. No frame passes before the
        // mixing, so the volume must count from the very start.
        music.GetComponent<AudioSource>()!.Clip = new AudioClip(8000, 1, [.. Enumerable.Repeat((short)16000, 8000)]);
        BgmSound.PlayBGM(music);
        var heard = new float[200];
        Host.Audio.Voices.Mix(heard, 8000);
        Assert.All(heard, sample => Assert.Equal(0, sample));
    }

    [Fact]
    public void Music_is_lowered_for_a_while()
    {
        BgmSound.PlayBGM(Music("Music"));
        var music = BgmSound.Instance!;
        // Sinks to 0.3 within 34 frames and comes back to 1 by itself before frame 94.
        music.VolumeDown();
        Frames(4);
        Assert.InRange(music.AudioSource.Volume, 0.31f, 0.9f);
        Frames(30);
        Assert.Equal(0.3f, music.AudioSource.Volume, 0.001f);
        Frames(60);
        Assert.Equal(1, music.AudioSource.Volume);
    }

    private static float Level(string group) => Sounds.CurrentAudioMixer!.FindGroup(group)!.Decibels;

    private static RecycleObject? Play(SceneObject template, bool isForced = false) =>
        Sounds.Play(template, Vector3.Zero, Quaternion.Identity, null, isForced, isSurroundEffect: true);

    private static SceneObject Template(string name)
    {
        var template = new SceneObject(name);
        template.SetActive(false);
        // 8000 samples at 8000 a second last one second, or 60 frames, which is why the tests wait
        // for 70.
        template.AddComponent<AudioSource>().Clip = new AudioClip(8000, 1, new short[8000]) { Name = name };
        template.AddComponent<RecycleObject>()._type = RecycleObjectType.SoundInstance;
        return template;
    }

    /// <summary>Nothing on the way here is left on the stack.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static WeakReference PlayLongMusic()
    {
        var music = Music("Long");
        var clip = AudioClip.FromBytes(new AudioClip(8000, 1, [.. Enumerable.Repeat((short)16000, 1_000_000)]).ToBytes());
        music.GetComponent<AudioSource>()!.Clip = clip;
        BgmSound.PlayBGM(music);
        // The template refers to the clip too, so it has to go before the clip can be collected.
        EngineObject.Destroy(music);
        return new WeakReference(clip);
    }

    private static SceneObject Music(string name)
    {
        var template = Template(name);
        // Without the loop the clip would be over after one second, in the middle of the longer
        // fades.
        template.GetComponent<AudioSource>()!.Loop = true;
        template.AddComponent<BgmSound>();
        return template;
    }
}
