using Raylib_cs;

namespace Engine.Backend.Raylib;

/// <summary>How pixels join what is there already, as materials say by their properties; set only when it changes.</summary>
internal sealed class DeviceState
{
    private static readonly PropertyId s_source = "_BlendSrc", s_target = "_BlendDst", s_cull = "_CullMode";
    private static readonly PropertyId s_depthWrite = "_DepthWrite", s_depthTest = "_DepthTest";

    private (int Source, int Target) _blend = (-1, -1);
    private int _cull = -1;
    private int _depthWrite = -1;
    private int _depthTest = -1;

    /// <summary>True when the picture is drawn upside down, which turns every triangle around.</summary>
    public bool Flipped { get; set; }

    /// <summary>True when the change made the device forget its shader and vertices.</summary>
    public bool Apply(Material material)
    {
        SetCull(Read(material, s_cull, 2));
        SetDepth(Read(material, s_depthWrite, 1), Read(material, s_depthTest, 1));
        return SetBlend((Read(material, s_source, 1), Read(material, s_target, 0)));
    }

    /// <summary>Lets a clear reach depth, and forgets what was set, after others may have changed it.</summary>
    public void Reset()
    {
        _blend = (-1, -1);
        _cull = _depthWrite = _depthTest = -1;
        SetDepth(1, 1);
    }

    private static int Read(Material material, PropertyId id, int usual)
    {
        if (material.Properties.TryGet(id, out var own)) return (int)own.Value.X;
        return material.Source.TryGetDefault(id, out var value) ? (int)value.X : usual;
    }

    private bool SetBlend((int Source, int Target) blend)
    {
        if (_blend == blend) return false;
        _blend = blend;
        // Opacity adds up, so that pictures with clear ground can be laid over others.
        Rlgl.SetBlendFactorsSeparate(
            Factor(blend.Source), Factor(blend.Target), Rlgl.ONE, blend.Target == 0 ? Rlgl.ZERO : Rlgl.ONE_MINUS_SRC_ALPHA,
            Rlgl.FUNC_ADD, Rlgl.FUNC_ADD);
        Rlgl.SetBlendMode(BlendMode.CustomSeparate);
        return true;
    }

    private static int Factor(int factor) => factor switch
    {
        0 => Rlgl.ZERO,
        5 => Rlgl.SRC_ALPHA,
        10 => Rlgl.ONE_MINUS_SRC_ALPHA,
        _ => Rlgl.ONE,
    };

    /// <summary>0 shows both sides, 1 leaves out fronts, 2 backs.</summary>
    private void SetCull(int mode)
    {
        // Our fronts run clockwise, which the driver calls backs.
        var wanted = mode == 0 ? 0 : mode == 2 ^ Flipped ? 1 : 2;
        if (_cull == wanted) return;
        _cull = wanted;
        if (wanted == 0)
        {
            Rlgl.DisableBackfaceCulling();
            return;
        }
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetCullFace(wanted - 1);
    }

    private void SetDepth(int write, int test)
    {
        if (_depthWrite != write)
        {
            if (write != 0) Rlgl.EnableDepthMask();
            else Rlgl.DisableDepthMask();
        }
        if (_depthTest != test)
        {
            if (test != 0) Rlgl.EnableDepthTest();
            else Rlgl.DisableDepthTest();
        }
        (_depthWrite, _depthTest) = (write, test);
    }
}
