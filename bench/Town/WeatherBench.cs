/*
 * Times a frame under several kinds of weather and reports how much longer it takes than a frame
 * without any. Run measures the dry scene first, because its figure is subtracted from each of the
 * others. Measure opens a new host and builds a new scene for each kind, so that no particles of
 * one weather weigh on the next.
 */
using DynamicWeatherSystem;
using Engine;
using Gallery;
using Gallery.Widgets;
using Game;

namespace Bench.Town;

/// <summary>What each kind of weather costs in a frame, apart from the drawing driver.</summary>
[Bench("weather")]
internal static class WeatherBench
{
    private const double Most = 1;

    public static void Run(Report report)
    {
        var dry = Measure(report, "no weather", WeatherParamsType.None, 0);
        // If a frame takes 0.6 ms dry and 1.4 ms with rain, rain costs 0.8 ms, and that is held
        // against the limit of 1 ms.
        foreach (var (name, kind, thunder) in ((string, WeatherParamsType, float)[])
            [("rain", WeatherParamsType.Rain, 0), ("rain with thunder", WeatherParamsType.Rain, 0.1f), ("flakes in fog", WeatherParamsType.Snow, 0), ("lights", WeatherParamsType.Firefly, 0)])
            report.Limit($"{name} costs", Measure(report, name, kind, thunder) - dry, Most, "ms");
    }

    private static double Measure(Report report, string name, WeatherParamsType kind, float thunder)
    {
        using var host = Undrawn.Open();
        Client.StartManagers();
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        (camera.IsMain, camera.Transform.Position) = (true, new System.Numerics.Vector3(0, 5, 0));
        var place = Assets.Load<SceneObject>("Prefabs/Weather/HarbourRain")!.Copy().GetComponent<UpdateEnvironment>()!;
        place.weatherExchangeInterval = 0;
        host.Tick();
        var weather = place.GetComponentInChildren<DynamicWeather>()!;
        weather.SetWeatherParamWithType(kind, 0);
        weather.m_paramInfo.m_thunderTime = thunder;
        // Until as much is in the air as there will be.
        for (var frame = 0; frame < 600; frame++) host.Tick();
        return report.Time($"a frame with {name}", () => host.Tick()).Milliseconds;
    }
}
