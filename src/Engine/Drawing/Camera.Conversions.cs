using System.Numerics;
using Maths;

namespace Engine;

public sealed partial class Camera
{
    /// <summary>Takes the world to x right, y up and z forward of the camera.</summary>
    public Matrix4x4 ViewMatrix
    {
        get
        {
            var turned = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Transform.WorldRotation));
            return Matrix4x4.CreateTranslation(-Transform.Position) * turned;
        }
    }

    /// <summary>Takes what the camera sees to −1 to 1 on each axis, nearer things to smaller z.</summary>
    public Matrix4x4 ProjectionMatrix
    {
        get
        {
            var height = Orthographic ? 1 / MathF.Max(OrthographicSize, 1e-5f) : 1 / MathF.Tan(FieldOfView * Rotation.Radians / 2);
            var depth = Far - Near;
            var m = new Matrix4x4 { M11 = height * PixelHeight / PixelWidth, M22 = height };
            if (Orthographic)
            {
                m.M33 = 2 / depth;
                m.M43 = -(Far + Near) / depth;
                m.M44 = 1;
            }
            else
            {
                m.M33 = (Far + Near) / depth;
                m.M43 = -2 * Far * Near / depth;
                m.M34 = 1;
            }
            return m;
        }
    }

    /// <summary>Pixels from the bottom left, and the depth along the forward axis, negative behind the camera.</summary>
    public Vector3 WorldToScreen(Vector3 world)
    {
        var seen = Vector3.Transform(world, ViewMatrix);
        var clip = Vector4.Transform(new Vector4(seen, 1), ProjectionMatrix);
        var w = clip.W == 0 ? 1e-6f : clip.W;
        return new Vector3((clip.X / w + 1) * 0.5f * PixelWidth, (clip.Y / w + 1) * 0.5f * PixelHeight, seen.Z);
    }

    /// <summary>The point under a pixel, counted from the bottom left, at a depth along the forward axis.</summary>
    public Vector3 ScreenToWorld(Vector3 pixelAndDepth)
    {
        var projection = ProjectionMatrix;
        var depth = Orthographic ? 1 : pixelAndDepth.Z;
        var x = (pixelAndDepth.X / PixelWidth * 2 - 1) / projection.M11 * depth;
        var y = (pixelAndDepth.Y / PixelHeight * 2 - 1) / projection.M22 * depth;
        return Transform.Position + Vector3.Transform(new Vector3(x, y, pixelAndDepth.Z), Transform.WorldRotation);
    }

    /// <summary>The ray from the near plane through a pixel, counted from the bottom left.</summary>
    public Ray ScreenToRay(Vector2 pixel)
    {
        var near = ScreenToWorld(new Vector3(pixel, Near));
        return new Ray(near, Orthographic ? Transform.Forward : (near - Transform.Position).Unit());
    }
}
