namespace Engine;

/// <summary>Says for each pair of layers whether their colliders meet.</summary>
public sealed class LayerMatrix
{
    private readonly int[] _meets = new int[32];

    public LayerMatrix()
    {
        // Characters stand on ground, props and walls; attacks reach the other side; dropped items only lie on the world.
        foreach (var character in (int[])[0, 8, 9, 14])
            foreach (var other in (int[])[0, 8, 9, 14, 19, 20, 23, 24]) Set(character, other, true);
        foreach (var target in (int[])[9, 20]) Set(10, target, true);
        foreach (var target in (int[])[8, 14, 20]) Set(11, target, true);
        foreach (var ground in (int[])[19, 23, 24]) Set(12, ground, true);
    }

    /// <summary>Every layer that this one meets, a bit each.</summary>
    public int MaskOf(int layer) => _meets[layer];

    public void Set(int layer, int other, bool meets)
    {
        _meets[layer] = meets ? _meets[layer] | 1 << other : _meets[layer] & ~(1 << other);
        _meets[other] = meets ? _meets[other] | 1 << layer : _meets[other] & ~(1 << layer);
    }
}
