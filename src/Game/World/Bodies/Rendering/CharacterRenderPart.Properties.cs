/*
 * Passes one material property on to the parts of a body. Each public setter hands its id, its
 * value and a small static action to SetProperty, which runs the action through ForEach, so
 * effectors without a renderer are left out.
 */
using System.Numerics;

namespace Game;

// Sets a property of the first material of each part that has it.
public partial class CharacterRenderPart
{
    public void SetFloat(PropertyId id, float value) => SetProperty(id, value, static (material, id, value) => material.Set(id, value));

    public void SetVector(PropertyId id, Vector4 value) => SetProperty(id, value, static (material, id, value) => material.Set(id, value));

    public void SetMatrix(PropertyId id, Matrix4x4 value) => SetProperty(id, value, static (material, id, value) => material.Set(id, value));

    public void SetColor(PropertyId id, Color value) => SetProperty(id, value, static (material, id, value) => material.Set(id, value));

    public void SetTexture(PropertyId id, Texture? value) => SetProperty(id, value, static (material, id, value) => material.Set(id, value));

    /// <summary>
    /// SetTiling takes scale and offset together, so the present scale is read and written back
    /// with the new offset.
    /// </summary>
    public void SetTextureOffset(PropertyId id, Vector2 value) =>
        SetProperty(id, value, static (material, id, offset) => material.SetTiling(id, Tiling(material, id).Scale, offset));

    public void SetTextureScale(PropertyId id, Vector2 value) =>
        SetProperty(id, value, static (material, id, scale) => material.SetTiling(id, scale, Tiling(material, id).Offset));

    /// <summary>
    /// Scale lies in X and Y, offset in Z and W: (2, 2, 0.5, 0) gives scale (2, 2) and offset (0.5,
    /// 0).
    /// </summary>
    private static (Vector2 Scale, Vector2 Offset) Tiling(Material material, PropertyId id)
    {
        var tiling = material.GetVector(id);
        return (new Vector2(tiling.X, tiling.Y), new Vector2(tiling.Z, tiling.W));
    }

    /// <summary>
    /// Id, value and action travel as one tuple, because a static lambda can't capture them.
    /// </summary>
    private void SetProperty<T>(PropertyId id, T value, Action<Material, PropertyId, T> set) =>
        ForEach((id, value, set), static (effector, property) =>
        {
            if (effector.Renderer!.Material is { } material && material.Has(property.id)) property.set(material, property.id, property.value);
        });
}
