using System.Numerics;

namespace Game;

/// <summary>An afterimage: the shape that a body had, at the place where it was, fading.</summary>
internal sealed class MotionBlurInfo(Material material)
{
    public readonly Material material = material;
    public readonly Mesh mesh = new() { Name = "Afterimage" };
    public readonly RecordedDraws commandBuffer = new();

    /// <summary>Those that draw it.</summary>
    public readonly List<Camera> cameras = [];

    public Matrix4x4 localToWorldMatrix;
    public float lifeTime;

    /// <summary>Has every camera that sees a layer draw it from now on.</summary>
    public void Attach(int layer)
    {
        commandBuffer.Draw(mesh, localToWorldMatrix, material);
        foreach (var camera in Camera.All)
        {
            if ((camera.Layers >> layer & 1) == 0) continue;
            camera.Add(DrawMoment.AfterOpaque, commandBuffer);
            cameras.Add(camera);
        }
    }

    public void Detach()
    {
        foreach (var camera in cameras)
            if (camera) camera.Remove(commandBuffer);
        cameras.Clear();
        commandBuffer.Clear();
    }

    public void Destroy()
    {
        Detach();
        EngineObject.Destroy(material);
        EngineObject.Destroy(mesh);
    }
}
