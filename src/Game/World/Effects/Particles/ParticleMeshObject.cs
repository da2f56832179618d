using System.Numerics;

namespace Game;

/// <summary>A mesh among the particles of an effect; it turns, and is seen as long as the effect plays.</summary>
public sealed partial class ParticleMeshObject : Component
{
    /// <summary>Degrees, under the parent.</summary>
    public Vector3 objectInitRotation;

    /// <summary>Degrees a second.</summary>
    public Vector3 objectRotation;

    /// <summary>Colours the mesh itself, and so all that share it.</summary>
    public Color color = Color.White;

    private MeshRenderer? meshRenderer;

    protected override void OnCreated() => InitMesh();

    protected override void OnEnabled()
    {
        InitMesh();
        if (meshRenderer) meshRenderer.Enabled = true;
    }

    protected override void OnFrame() => Transform.LocalRotation *= Rotation.FromEuler(objectRotation * Clock.Delta);

    protected override void OnDisabled()
    {
        if (meshRenderer) meshRenderer.Enabled = false;
    }

    private void InitMesh()
    {
        Transform.LocalRotation = Rotation.FromEuler(objectInitRotation);
        meshRenderer = GetComponent<MeshRenderer>();
        if (meshRenderer.Live()?.Mesh.Live() is not { } mesh) return;
        var bytes = color.ToBytes();
        if (mesh.Colors.Length >= mesh.Vertices.Length && !mesh.Colors.AsSpan().ContainsAnyExcept(bytes)) return;
        var colors = mesh.Colors.Length < mesh.Vertices.Length ? new uint[mesh.Vertices.Length] : mesh.Colors;
        Array.Fill(colors, bytes);
        mesh.Colors = colors;
    }
}
