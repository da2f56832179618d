using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A handful of shader properties, found by walking through them.</summary>
internal sealed class PropertySet
{
    private readonly List<Property> _properties = [];

    public ReadOnlySpan<Property> All => CollectionsMarshal.AsSpan(_properties);

    public bool TryGet(PropertyId id, out Property found)
    {
        foreach (ref readonly var property in All)
        {
            if (property.Id != id) continue;
            found = property;
            return true;
        }
        found = default;
        return false;
    }

    public void Set(PropertyId id, Vector4 value) => At(id).Value = value;

    public void Set(PropertyId id, Texture? texture) => At(id).Texture = texture;

    public void Set(PropertyId id, in Matrix4x4 matrix) => At(id).Matrix = matrix;

    public void CopyFrom(PropertySet other)
    {
        _properties.Clear();
        _properties.AddRange(other._properties);
    }

    public void Clear() => _properties.Clear();

    private ref Property At(PropertyId id)
    {
        foreach (ref var property in CollectionsMarshal.AsSpan(_properties))
            if (property.Id == id) return ref property;
        _properties.Add(new Property(id, Property.PlainTiling, null, default));
        return ref CollectionsMarshal.AsSpan(_properties)[^1];
    }
}
