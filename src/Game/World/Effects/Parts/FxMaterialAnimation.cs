/*
 * Writes the value of each key at a given point of time into a material, passing over keys that
 * are off or whose property the material lacks. Simulate goes through colours, vectors, floats and
 * ranges in this order, so the later key wins where two name the same property.
 */
using System.Numerics;

namespace Game;

/// <summary>Changes properties of a material over time.</summary>
[Authored]
public partial class FxMaterialAnimation
{
    public List<ColorKey> _colorKey = [];
    public List<VectorKey> _vectorKey = [];
    public List<FloatKey> _floatKey = [];
    public List<FloatKey> _rangeKey = [];

    /// <param name="normalizedTime">0 at the beginning, 1 at the end.</param>
    public void Simulate(Material? material, float normalizedTime)
    {
        if (material == null) return;
        foreach (var key in _colorKey)
            if (key.IsFor(material)) material.Set(key.Property, key._value.At(normalizedTime));
        foreach (var key in _vectorKey)
            if (key.IsFor(material)) material.Set(key.Property, key.At(normalizedTime));
        foreach (var key in _floatKey)
            if (key.IsFor(material)) material.Set(key.Property, key._value.At(normalizedTime));
        foreach (var key in _rangeKey)
            if (key.IsFor(material)) material.Set(key.Property, key._value.At(normalizedTime));
    }

    /// <summary>What one property does.</summary>
    [Authored]
    public abstract partial class AniKey
    {
        public bool _enable = true;
        public string _propertyName = "";

        private PropertyId? _property;

        /// <summary>
        /// Looked up at the first use and then kept, so a later change of _propertyName has no
        /// effect.
        /// </summary>
        internal PropertyId Property => _property ??= _propertyName;

        /// <summary>
        /// The flag is tested first, so a key that is off does not look its name up.
        /// </summary>
        internal bool IsFor(Material material) => _enable && material.Has(Property);
    }

    [Authored]
    public partial class ColorKey : AniKey
    {
        public Gradient _value = Gradient.White;
    }

    [Authored]
    public partial class VectorKey : AniKey
    {
        public Curve _xValue = Curve.Linear, _yValue = Curve.Linear, _zValue = Curve.Linear, _wValue = Curve.Linear;

        /// <summary>
        /// Reads four separate curves at the same time; with the default ones the components are
        /// equal.
        /// </summary>
        internal Vector4 At(float time) => new(_xValue.At(time), _yValue.At(time), _zValue.At(time), _wValue.At(time));
    }

    [Authored]
    public partial class FloatKey : AniKey
    {
        public Curve _value = Curve.Linear;
    }
}
