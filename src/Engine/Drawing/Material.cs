using System.Numerics;
using Maths;

namespace Engine;

/// <summary>A shader by name with its own property values and keywords. What the shader does not know is ignored.</summary>
public sealed class Material : EngineObject
{
    /// <summary>The queue of what covers all behind it, and of what lets it shine through.</summary>
    public const int OpaqueQueue = 2000, TransparentQueue = 3000;

    private static readonly PropertyId s_texture = "_MainTex";
    private static readonly PropertyId s_color = "_TintColor";

    private int? _queue;

    public Material(string shader)
    {
        Source = ShaderSource.Find(shader);
        Name = shader;
    }

    /// <summary>A copy that may change without the original.</summary>
    public Material(Material original) : this(original.Shader)
    {
        Name = original.Name;
        CopyFrom(original);
    }

    public string Shader
    {
        get => Source.Name;
        set => Source = ShaderSource.Find(value);
    }

    /// <summary>Places what is drawn: lower numbers first, opaque from near to far, transparent from far to near.</summary>
    public int Queue
    {
        get => _queue ?? Source.Queue;
        set => _queue = value;
    }

    public Texture? Texture
    {
        get => GetTexture(s_texture);
        set => Set(s_texture, value);
    }

    public Color Color
    {
        get => GetColor(s_color);
        set => Set(s_color, value);
    }

    internal ShaderSource Source { get; private set; }

    internal PropertySet Properties { get; } = new();

    internal ulong KeywordBits { get; private set; }

    /// <summary>True when the shader reads such a property, whether it was set or not.</summary>
    public bool Has(PropertyId id) => Source.TryGetDefault(id, out _);

    public void Set(PropertyId id, float value) => Properties.Set(id, new Vector4(value, 0, 0, 0));

    public void Set(PropertyId id, Vector4 value) => Properties.Set(id, value);

    public void Set(PropertyId id, Color value) => Properties.Set(id, value.ToVector4());

    public void Set(PropertyId id, Texture? value) => Properties.Set(id, value);

    /// <summary>The shader applies the matrix to row vectors.</summary>
    public void Set(PropertyId id, in Matrix4x4 value) => Properties.Set(id, value);

    /// <summary>Stretches and shifts a texture's coordinates.</summary>
    public void SetTiling(PropertyId id, Vector2 scale, Vector2 offset = default) =>
        Properties.Set(id, new Vector4(scale, offset.X, offset.Y));

    public float GetFloat(PropertyId id) => GetVector(id).X;

    public int GetInt(PropertyId id) => (int)GetVector(id).X;

    public Color GetColor(PropertyId id)
    {
        var value = GetVector(id);
        return new Color(value.X, value.Y, value.Z, value.W);
    }

    /// <summary>The value set here, else the shader's own; zero for what it does not know.</summary>
    public Vector4 GetVector(PropertyId id)
    {
        if (Properties.TryGet(id, out var found)) return found.Value;
        return Source.TryGetDefault(id, out var value) ? value : default;
    }

    public Texture? GetTexture(PropertyId id) => Properties.TryGet(id, out var found) ? found.Texture.Live() : null;

    public void SetKeyword(string keyword, bool on)
    {
        var bit = Keywords.BitOf(keyword);
        KeywordBits = on ? KeywordBits | bit : KeywordBits & ~bit;
    }

    public bool HasKeyword(string keyword) => (KeywordBits & Keywords.BitOf(keyword)) != 0;

    public void CopyFrom(Material other)
    {
        Source = other.Source;
        Properties.CopyFrom(other.Properties);
        KeywordBits = other.KeywordBits;
        _queue = other._queue;
    }
}
