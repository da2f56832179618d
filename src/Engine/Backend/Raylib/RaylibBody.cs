using Raylib_cs;

namespace Engine.Backend.Raylib;

/// <summary>Posed vertices in the driver's memory, tied to the surface of their mesh.</summary>
internal sealed class RaylibBody : DriverCopy
{
    private readonly VertexBuffer _places = new();
    private readonly uint _array = Rlgl.LoadVertexArray();
    private RaylibMesh? _mesh;
    private int _binding;
    private int _version = -1;

    /// <summary>Makes the posed vertices the ones to draw, taking them up when they have changed.</summary>
    public static void Bind(SkinnedMeshRenderer body, RaylibMesh mesh)
    {
        var own = (RaylibBody)(body.Device ??= new RaylibBody());
        if (own._version != body.PoseVersion || own._mesh != mesh || own._binding != mesh.Binding) own.Load(body, mesh);
        Rlgl.EnableVertexArray(own._array);
    }

    protected override void Release()
    {
        _places.Free();
        Rlgl.UnloadVertexArray(_array);
    }

    private void Load(SkinnedMeshRenderer body, RaylibMesh mesh)
    {
        _version = body.PoseVersion;
        Rlgl.DisableVertexArray();
        if (_places.Write<PosedVertex>(body.Posed) || _mesh != mesh || _binding != mesh.Binding) mesh.BindTo(_array, _places.Id);
        _mesh = mesh;
        _binding = mesh.Binding;
    }
}
