/*
 * Sets up the world that a scene starts from: the constructor creates the camera and the sun,
 * which the scene may then change through the properties. Add and AddLantern are static and put
 * further objects in the world without touching the stage. TurnToNight reaches beyond the stage's
 * own objects, since shader globals and the sky are shared by all that is drawn.
 */
using System.Numerics;
using Engine;
using Maths;

namespace Gallery;

/// <summary>A small set-up that scenes share and may change: a camera that looks at the middle, a sun, and ground on request.</summary>
public sealed class Stage
{
    public Stage()
    {
        var camera = new SceneObject("Camera");
        camera.Transform.Position = new Vector3(0, 3.5f, -8);
        // The position is set first, because the direction is worked out from where the camera
        // stands.
        camera.Transform.LookAt(new Vector3(0, 1, 0));
        Camera = camera.AddComponent<Camera>();
        Camera.IsMain = true;

        var sun = new SceneObject("Sun") { Layer = Light.SunLayer };
        sun.Transform.EulerAngles = new Vector3(48, 35, 0);
        Sun = sun.AddComponent<Light>();
        Sun.Shadows = ShadowKind.Hard;
    }

    public Camera Camera { get; }

    public Light Sun { get; }

    /// <summary>Leaves little more than moonlight.</summary>
    public void TurnToNight()
    {
        Sun.Intensity = 0.35f;
        Sun.Color = new Color(0.75f, 0.82f, 1);
        ShaderGlobals.Set("_UpperLowSpecColor", new Color(0.3f, 0.34f, 0.46f));
        ShaderGlobals.Set("_LowerLowSpecColor", new Color(0.2f, 0.19f, 0.24f));
        ShaderGlobals.Set("_fogColor_lowSpec", new Color(0.22f, 0.27f, 0.38f));
        Sky.Material = new Material("Sky");
        // The tint is written once the new material is in place, so it lands on the one the sky
        // holds.
        Sky.Material.Set("_Tint", new Color(0.08f, 0.12f, 0.25f));
    }

    public static Light AddLantern(Vector3 place, float range, Color color, float intensity = 1)
    {
        var light = new SceneObject("Lantern").AddComponent<Light>();
        light.Transform.Position = place;
        (light.Kind, light.Range, light.Color, light.Intensity) = (LightKind.Point, range, color, intensity);
        return light;
    }

    /// <summary>Places a mesh in the world.</summary>
    public static MeshRenderer Add(Mesh mesh, Material? material, Vector3 position, string name = "")
    {
        var placed = new SceneObject(name);
        placed.Transform.Position = position;
        var renderer = placed.AddComponent<MeshRenderer>();
        renderer.Mesh = mesh;
        // SharedMaterial is handed the caller's material, so several props may be given the same
        // one.
        renderer.SharedMaterial = material;
        return renderer;
    }
}
