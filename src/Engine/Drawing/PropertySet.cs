/*
 * Keeps shader properties in a list searched from the front, with one entry for each id. The
 * setters get a reference to the entry from At, which adds a missing one, and hand it to Change,
 * which writes only a differing value. Version grows with each such write, so an unchanged Version
 * means unchanged contents.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A handful of shader properties, found by walking through them.</summary>
internal sealed class PropertySet
{
    private readonly List<Property> _properties = [];

    /// <summary>Grows with each change.</summary>
    public int Version { get; private set; }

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

    public void Set(PropertyId id, Vector4 value)
    {
        ref var property = ref At(id);
        // Only the numbers are replaced: on an id that holds a texture this changes the tiling and
        // keeps the texture.
        Change(ref property, property with { Value = value });
    }

    public void Set(PropertyId id, Texture? texture)
    {
        ref var property = ref At(id);
        Change(ref property, property with { Texture = texture });
    }

    public void Set(PropertyId id, in Matrix4x4 matrix)
    {
        ref var property = ref At(id);
        Change(ref property, property with { Matrix = matrix });
    }

    public void CopyFrom(PropertySet other)
    {
        _properties.Clear();
        _properties.AddRange(other._properties);
        Version++;
    }

    public void Clear()
    {
        _properties.Clear();
        Version++;
    }

    private void Change(ref Property property, in Property wanted)
    {
        if (property == wanted) return;
        property = wanted;
        Version++;
    }

    /// <summary>
    /// The reference points into the list's storage, so use it before anything else is added.
    /// </summary>
    private ref Property At(PropertyId id)
    {
        foreach (ref var property in CollectionsMarshal.AsSpan(_properties))
            if (property.Id == id) return ref property;
        // Counted here because Change sees no difference when the wanted value equals the fresh
        // entry, such as a null texture.
        Version++;
        _properties.Add(new Property(id, Property.PlainTiling, null, default));
        return ref CollectionsMarshal.AsSpan(_properties)[^1];
    }
}
