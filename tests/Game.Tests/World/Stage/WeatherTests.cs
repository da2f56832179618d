/*
 * Drives changes of weather and checks the rain, sunlight, fog, sky, sound and lightning that
 * follow. The constructor builds a place whose one weather is Rain. Tests start a change by
 * setting _place.curWeatherType, which uses the entry's duration, or by calling _weather directly
 * with a duration in seconds. Fog, sky tint and lightning are read back from the values handed to
 * the shaders.
 */
using DynamicWeatherSystem;

namespace Game.Tests.World.Stage;

public sealed class WeatherTests : GameHost
{
    private readonly UpdateEnvironment _place;
    private readonly DynamicWeather _weather;
    private readonly Particles _rain;
    private readonly Light _sun;

    public WeatherTests()
    {
        new SceneObject("camera").AddComponent<Camera>().IsMain = true;
        _sun = new SceneObject("sun") { Layer = Light.SunLayer }.AddComponent<Light>();
        (_sun.Kind, _sun.Intensity) = (LightKind.Directional, 0.8f);
        Sky.Material = new Material("Sky");
        var owner = new SceneObject("place");
        // Inactive until the particles and the rain entry are in place, so that the components
        // find them when they wake. The two frames at the end let the starting state settle.
        owner.SetActive(false);
        _place = owner.AddComponent<UpdateEnvironment>();
        (_place.weatherExchangeInterval, _place.lowSpecFogDensity) = (0, 1);
        _weather = new SceneObject("weather", owner.Transform).AddComponent<DynamicWeather>();
        _rain = new SceneObject("rain", _weather.Transform).AddComponent<Particles>();
        _weather.m_particles = [new DynamicWeather.ParticleInfo { type = WeatherParamsType.Rain, particle = _rain }];
        _weather.ParticleMaxCount = 100;
        var rain = new UpdateEnvironment.DyanmicWeatherParamInfoEntry { key = WeatherParamsType.Rain, duration = 1 };
        (rain.value.m_lowLightmapIntensity, rain.value.m_lowspecFogDensity, rain.value.m_skyColor) = (-0.5f, 3, new Color(0.2f, 0.2f, 0.2f));
        _place.weatherParamInfoEntrys.Add(rain);
        owner.SetActive(true);
        Frames(2);
    }

    [Fact]
    public void Rain_comes_with_its_light_and_air_and_leaves_nothing_behind()
    {
        var water = new SceneObject("water").AddComponent<WaterUpdate>();
        water.rings = water.Owner.AddComponent<Particles>();
        Frames(1);
        Assert.False(water.rings.Emits);
        var (fog, sky) = (Fog, Sky.Material!.GetColor("_Tint"));
        Assert.False(_rain.Owner.Active);
        _place.curWeatherType = WeatherParamsType.Rain;
        // The change lasts one second, so 32 frames are just past its middle: about half of the
        // 100 drops, and a sun near 0.6 between 0.8 and 0.4.
        Frames(32);
        Assert.InRange(_rain.MaxCount, 40, 60);
        Assert.InRange(_sun.Intensity, 0.55f, 0.65f);
        Frames(40);
        Assert.Equal(100, _rain.MaxCount);
        // An intensity of −0.5 takes away half of the sun's 0.8. The fog density of 3 reaches the
        // shaders as 0.03.
        Assert.Equal(0.4f, _sun.Intensity, 0.001f);
        Assert.Equal(0.03f, Fog, 0.0001f);
        Assert.True(water.rings.Emits);

        _place.curWeatherType = WeatherParamsType.None;
        Frames(75);
        Assert.False(_rain.Owner.Active);
        // The comparison is exact, so the old values must come back without a rounding error left
        // by the fade.
        Assert.Equal((0.8f, fog, sky), (_sun.Intensity, Fog, Sky.Material!.GetColor("_Tint")));
        Assert.False(water.rings.Emits);
    }

    [Fact]
    public void Weather_that_was_here_before_comes_and_goes_without_garbage()
    {
        // The first round may allocate what is needed once, so only the second is held to zero.
        Change(WeatherParamsType.Rain);
        Change(WeatherParamsType.None);
        Assert.Equal((0, 0), (Change(WeatherParamsType.Rain), Change(WeatherParamsType.None)));

        // What the frames allocate in which the change is on its way.
        long Change(WeatherParamsType kind)
        {
            _place.curWeatherType = kind;
            // The start of the change is left out of the count. The 40 frames measured end at
            // frame 50, within the change of 60 frames, and the last 25 let it finish.
            Frames(10);
            var before = GC.GetAllocatedBytesForCurrentThread();
            Frames(40);
            var allocated = GC.GetAllocatedBytesForCurrentThread() - before;
            Frames(25);
            return allocated;
        }
    }

    [Fact]
    public void A_change_in_the_middle_of_another_ends_what_was_fading()
    {
        _weather.SetWeatherParamWithType(WeatherParamsType.Rain, 10);
        Frames(60);
        // The change of 10 seconds is broken off after one. A duration of 0 works at once, so the
        // rain must be gone without another frame.
        _weather.SetWeatherParamWithType(WeatherParamsType.None, 0);
        Assert.False(_rain.Owner.Active);
        // Count has neither particles nor an entry here and must leave the weather without effect.
        _weather.SetWeatherParamWithType(WeatherParamsType.Count, 0);
        Assert.True(_weather.IsWeatherNotEffect());
    }

    [Theory]
    [InlineData(20)]
    [InlineData(70)]
    public void It_clears_up_at_once_for_a_cut_scene(int frames)
    {
        // 20 frames stop within the change of one second and 70 after it; both must be back at the
        // start within 3 frames of ClearUp.
        _place.curWeatherType = WeatherParamsType.Rain;
        Frames(frames);
        _place.ClearUp();
        Frames(3);
        Assert.Equal((false, 0.8f), (_rain.Owner.Active, _sun.Intensity));
    }

    [Fact]
    public void Lightning_brightens_the_picture_for_a_moment()
    {
        _weather.SetWeatherParamWithType(WeatherParamsType.Rain, 0);
        _weather.m_paramInfo.m_thunderTime = 0.02f;
        var brightest = 0f;
        for (var i = 0; i < 3000 && brightest == 0; i++)
        {
            Frames(1);
            // The shader value darkens, so a flash is negative and its sign is turned here. The
            // loop ends at the first flash; 3000 frames without one leave 0, which fails the range
            // below.
            brightest = MathF.Max(brightest, -ShaderGlobals.GetFloat("_FinalColorDarkeness"));
        }
        Assert.InRange(brightest, 0.1f, 0.9f);
        _weather.SetWeatherParamWithType(WeatherParamsType.None, 0);
        Assert.Equal(0, ShaderGlobals.GetFloat("_FinalColorDarkeness"));
    }

    [Fact]
    public void Who_turns_the_sounds_up_hears_the_rain_that_falls_already()
    {
        _weather.m_particles[0].audioClip = new AudioClip(8000, 1, new short[8000]);
        Global.SoundManager.EffectVolume = 0;
        _weather.SetWeatherParamWithType(WeatherParamsType.Rain, 0);
        Frames(70);
        var sound = _rain.GetComponent<AudioSource>()!;
        // The sound plays on at volume 0, so turning the volume up is heard without a new change
        // of weather.
        Assert.Equal((true, 0), (sound.IsPlaying, sound.Volume));
        Global.SoundManager.EffectVolume = 80;
        Frames(1);
        Assert.Equal(1, sound.Volume);
    }

    private static float Fog => ShaderGlobals.GetVector("_fogInfo").W;
}
