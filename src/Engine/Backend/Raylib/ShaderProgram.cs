/*
 * Compiles one shader text into a driver program, looks up where its uniforms lie, and then hands
 * it values, skipping many that it already holds. Uniforms are written to whichever program is
 * enabled, so Use must come before the setters. SetView comes before SetLights, because a new view
 * number forgets the lights and shadow strength given last. Those values are remembered in fields
 * and slots here, while texture bindings are shared between programs and tracked by the
 * TextureUnits passed in.
 */
using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Engine.Backend.Raylib;

/// <summary>A shader compiled for one set of keywords.</summary>
internal sealed unsafe class ShaderProgram
{
    private const int ShadowUnit = 7;

    private readonly uint _id;
    private readonly ShaderSlot[] _slots;
    private readonly int _world, _viewProjection, _eye, _air, _sunDirection, _sunColor, _lightCount, _lightPlaces, _lightColors;
    private readonly int _shadowMatrix, _shadowMap, _shadowTexel, _shadowStrength, _time;
    private int _viewNumber = -1;
    private LightPick _lights;
    private float _shadowGiven;

    public ShaderProgram(ShaderSource source, ulong keywords)
    {
        fixed (byte* vertex = Write(source, keywords, "#define VERTEX\n"))
        fixed (byte* fragment = Write(source, keywords, ""))
            _id = Rlgl.LoadShaderCode((sbyte*)vertex, (sbyte*)fragment);
        // When compiling fails, raylib falls back to its default shader and returns that one's id,
        // so the failure shows only in this comparison.
        if (_id == Rlgl.GetShaderIdDefault()) Log.Error($"The shader \"{source.Name}\" could not be compiled.");

        _world = Locate("world");
        _viewProjection = Locate("viewProjection");
        _eye = Locate("eye");
        _air = Locate("air");
        _sunDirection = Locate("sunDirection");
        _sunColor = Locate("sunColor");
        _lightCount = Locate("lightCount");
        _lightPlaces = Locate("lightPlaces");
        _lightColors = Locate("lightColors");
        _shadowMatrix = Locate("shadowMatrix");
        _shadowMap = Locate("shadowMap");
        _shadowTexel = Locate("shadowTexel");
        _shadowStrength = Locate("shadowStrength");
        _time = Locate("time");
        _slots = LocateProperties(source);
    }

    public void Use() => Rlgl.EnableShader(_id);

    /// <summary>Takes what all things of a view share, once for each view.</summary>
    public void SetView(View view, int number, in Matrix4x4 viewProjection, TextureUnits textures)
    {
        // Done even when the view is unchanged, since other programs may have bound something else
        // to this unit meanwhile. White stands in where the view has no live shadow map.
        if (_shadowMap >= 0) textures.Bind(ShadowUnit, view.Shadows.Live() ?? Texture.White);
        if (_viewNumber == number) return;
        _viewNumber = number;
        // Picks are indices into the view's own Lights, so equal numbers may mean other lights in
        // a new view. The -2s make the next SetLights send them anew, and the -1 below differs
        // from both strengths, 0 and 1.
        _lights = new LightPick(-2, -2, -2, -2, -2);
        _shadowGiven = -1;
        Rlgl.SetUniformMatrix(_viewProjection, viewProjection);
        Set(_eye, view.Eye);
        Set(_air, view.HasAir ? 1f : 0f);
        if (_time >= 0) Set(_time, (float)Clock.GameTime);
        if (_shadowMap < 0) return;
        Set(_shadowMap, ShadowUnit);
        if (view.Shadows == null) return;
        Rlgl.SetUniformMatrix(_shadowMatrix, view.ShadowMatrix);
        var texel = new Vector2(1f / view.Shadows.Width, 1f / view.Shadows.Height);
        Rlgl.SetUniform(_shadowTexel, &texel, (int)ShaderUniformDataType.Vec2, 1);
    }

    public void SetWorld(in Matrix4x4 world) => Rlgl.SetUniformMatrix(_world, world);

    public void SetLights(View view, LightPick lights, bool shadowed)
    {
        // Shadows hold only for the first light of the view: a pick whose sun is number 1 gets 0.
        var strength = shadowed && view.Shadows != null && lights.Sun == 0 ? 1f : 0f;
        if (_shadowStrength >= 0 && _shadowGiven != strength) Set(_shadowStrength, strength);
        _shadowGiven = strength;
        // The strength comes before this test because the same lights may light one thing with
        // shadows and the next without.
        if (_lights == lights) return;
        _lights = lights;
        var sun = lights.Sun >= 0 ? view.Lights[lights.Sun] : default;
        Set(_sunDirection, sun.Place);
        Set(_sunColor, sun.Color);
        if (_lightCount < 0) return;

        var places = stackalloc Vector4[LightPick.MostNear];
        var colors = stackalloc Vector4[LightPick.MostNear];
        var count = 0;
        while (count < LightPick.MostNear && lights.Near(count) >= 0)
        {
            var light = view.Lights[lights.Near(count)];
            // The fourth part is the inverse square of the range: a range of 5 gives 0.04, which
            // times the squared distance reaches 1 at the range's end.
            places[count] = new Vector4(light.Place, 1 / (light.Range * light.Range));
            colors[count++] = new Vector4(light.Color, 1);
        }
        Set(_lightCount, count);
        if (count == 0) return;
        Rlgl.SetUniform(_lightPlaces, places, (int)ShaderUniformDataType.Vec4, count);
        Rlgl.SetUniform(_lightColors, colors, (int)ShaderUniformDataType.Vec4, count);
    }

    /// <summary>Gives each property the material's value, else the one that holds for all shaders, else the shader's own.</summary>
    public void SetMaterial(Material material, Texture? texture, TextureUnits textures)
    {
        foreach (var slot in _slots)
        {
            var own = material.Properties.TryGet(slot.Property.Id, out var value);
            var found = own || ShaderGlobals.Properties.TryGet(slot.Property.Id, out value);
            switch (slot.Property.Kind)
            {
                case ShaderValueKind.Texture:
                    // Unit 0 belongs to the first texture property that the compiled shader uses;
                    // there the caller's texture goes before the material's.
                    var shown = slot.TextureUnit == 0 && texture ? texture : value.Texture.Live() ?? Texture.White;
                    textures.Bind(slot.TextureUnit, shown);
                    break;
                case ShaderValueKind.Matrix:
                    Rlgl.SetUniformMatrix(slot.Location, found ? value.Matrix : Matrix4x4.Identity);
                    break;
                default:
                    Give(slot, found ? value.Value : slot.Property.Default);
                    break;
            }
        }
    }

    public void Free() => Rlgl.UnloadShaderProgram(_id);

    private static void Give(ShaderSlot slot, Vector4 value)
    {
        // Uniforms stay in the program, so an equal value needs no call. Given starts as NaN,
        // which equals nothing, so the first value is sent even if it is zero.
        if (slot.Given == value) return;
        slot.Given = value;
        switch (slot.Property.Kind)
        {
            case ShaderValueKind.Float: Set(slot.Location, value.X); break;
            case ShaderValueKind.Int: Set(slot.Location, (int)value.X); break;
            default: Rlgl.SetUniform(slot.Location, &value, (int)ShaderUniformDataType.Vec4, 1); break;
        }
    }

    private ShaderSlot[] LocateProperties(ShaderSource source)
    {
        var slots = new List<ShaderSlot>();
        var unit = 0;
        Use();
        foreach (var property in source.Properties)
        {
            var name = property.Kind == ShaderValueKind.Tiling ? property.Id.Name + ShaderSource.TilingEnding : property.Id.Name;
            var location = Locate(name);
            // Uniforms that the compiled program lacks give -1 and get no slot. Units count only
            // the textures found: of three with the second unused, the others get 0 and 1.
            if (location < 0) continue;
            var isTexture = property.Kind == ShaderValueKind.Texture;
            if (isTexture) Set(location, unit);
            slots.Add(new ShaderSlot(property, location, isTexture ? unit++ : -1));
        }
        return [.. slots];
    }

    private int Locate(string uniform)
    {
        fixed (byte* name = Encoding.UTF8.GetBytes(uniform + '\0')) return Rlgl.GetLocationUniform(_id, (sbyte*)name);
    }

    private static byte[] Write(ShaderSource source, ulong keywords, string stage)
    {
        // GLSL wants #version before all else, and the defines must precede the text that tests
        // them. Both stages come from the same text; only the vertex one has VERTEX defined.
        var text = new StringBuilder("#version 330\n#extension GL_ARB_texture_gather : enable\n").Append(stage);
        foreach (var keyword in Keywords.NamesOf(keywords)) text.Append("#define ").Append(keyword).Append('\n');
        return Encoding.UTF8.GetBytes(text.Append(ShaderSource.Frame).Append(source.Text).Append('\0').ToString());
    }

    private static void Set(int location, float value) => Rlgl.SetUniform(location, &value, (int)ShaderUniformDataType.Float, 1);

    private static void Set(int location, int value) => Rlgl.SetUniform(location, &value, (int)ShaderUniformDataType.Int, 1);

    private static void Set(int location, Vector3 value) => Rlgl.SetUniform(location, &value, (int)ShaderUniformDataType.Vec3, 1);
}
