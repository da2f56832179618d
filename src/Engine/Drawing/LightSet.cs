using System.Numerics;
using Engine.Backend;
using Maths;

namespace Engine;

/// <summary>The frame's lights, and which of them reach a thing.</summary>
internal sealed class LightSet
{
    private const float Sway = 0.2f;

    private readonly sbyte[] _sunOfLayer = new sbyte[32];

    public List<LightValue> Values { get; } = [];

    /// <summary>The number of the light that casts shadows, -1 for none.</summary>
    public int ShadowCaster { get; private set; }

    public void Read(List<Light> lights)
    {
        Values.Clear();
        Array.Fill(_sunOfLayer, (sbyte)-1);
        ShadowCaster = -1;
        var sun = Light.Sun;
        if (sun) Add(sun);
        if (sun && sun.Shadows != ShadowKind.None) ShadowCaster = 0;
        foreach (var light in lights)
            if (!ReferenceEquals(light, sun) && Values.Count < sbyte.MaxValue) Add(light);
    }

    public LightPick Pick(in Bounds box, int layer, Vector3 focus)
    {
        Span<sbyte> near = [-1, -1, -1, -1];
        Span<float> strength = [0, 0, 0, 0];
        var most = Math.Min(LightPick.MostNear, DrawQuality.PixelLights);
        for (var i = 0; i < Values.Count && most > 0; i++)
        {
            var light = Values[i];
            if (light.Kind != LightKind.Point || (light.Layers >> layer & 1) == 0) continue;
            var reach = 1 - MathF.Sqrt(box.DistanceSquared(light.Place)) / light.Range;
            if (reach <= 0) continue;
            // Large things touch many lights: those close to what the player looks at count for more.
            reach *= (light.Color.X + light.Color.Y + light.Color.Z) / (10 + Vector3.Distance(light.Place, focus));
            Insert((sbyte)i, reach, near[..most], strength);
        }
        return new LightPick(_sunOfLayer[layer], near[0], near[1], near[2], near[3]);
    }

    /// <summary>In the low quality a lamp that only sways, in a hand or on its hook, shines from one place: what it lights then looks the same.</summary>
    private static Vector3 PlaceOf(Light light)
    {
        var place = light.Transform.Position;
        if (DrawQuality.Index > 0 || Vector3.DistanceSquared(place, light.ShownAt) > Sway * Sway) light.ShownAt = place;
        return light.ShownAt;
    }

    private static void Insert(sbyte light, float reach, Span<sbyte> near, Span<float> strength)
    {
        for (var i = 0; i < near.Length; i++)
        {
            if (reach <= strength[i]) continue;
            (light, near[i]) = (near[i], light);
            (reach, strength[i]) = (strength[i], reach);
        }
    }

    private void Add(Light light)
    {
        var directional = light.Kind == LightKind.Directional;
        var place = directional ? -light.Transform.Forward : PlaceOf(light);
        var color = new Vector3(light.Color.R, light.Color.G, light.Color.B) * light.Intensity;
        if (directional)
        {
            for (var layer = 0; layer < 32; layer++)
                if (_sunOfLayer[layer] < 0 && (light.Layers >> layer & 1) != 0) _sunOfLayer[layer] = (sbyte)Values.Count;
        }
        Values.Add(new LightValue(light.Kind, place, MathF.Max(light.Range, 0.01f), color, light.Layers));
    }
}
