using System.Numerics;
using Engine.Backend;

namespace Engine;

/// <summary>What one view draws: gathered, put in order, then drawn. It keeps its room from frame to frame.</summary>
internal sealed class DrawQueue
{
    /// <summary>From this queue on things are drawn from far to near.</summary>
    public const int FirstTransparent = 2500;

    private DrawItem[] _items = new DrawItem[64];
    private ulong[] _keys = new ulong[64];
    private int[] _order = new int[64];

    public int Count { get; private set; }

    public ref DrawItem this[int place] => ref _items[_order[place]];

    public void Clear()
    {
        Array.Clear(_items, 0, Count);
        Count = 0;
    }

    /// <param name="distance">How far from the eye.</param>
    /// <param name="order">Among transparent things of one queue, higher numbers cover lower ones.</param>
    public ref DrawItem Add(Material material, float distance, int order = 0)
    {
        if (Count == _items.Length) Grow();
        _keys[Count] = KeyOf(material, distance, order);
        _order[Count] = Count;
        ref var item = ref _items[Count++];
        item.Material = material;
        item.World = Matrix4x4.Identity;
        item.Lights = LightPick.None;
        return ref item;
    }

    public void Sort() => Array.Sort(_keys, _order, 0, Count);

    /// <summary>The first place whose queue is at least this one; things are in order.</summary>
    public int FirstOf(int queue)
    {
        var found = Array.BinarySearch(_keys, 0, Count, (ulong)queue << 48);
        if (found < 0) return ~found;
        while (found > 0 && _keys[found - 1] == _keys[found]) found--;
        return found;
    }

    private static ulong KeyOf(Material material, float distance, int order)
    {
        var queue = (ulong)Math.Clamp(material.Queue, 0, ushort.MaxValue) << 48;
        // The bits of floats above zero sort like the floats.
        var far = BitConverter.SingleToUInt32Bits(MathF.Max(distance, 0));
        if (material.Queue >= FirstTransparent) return queue | (ulong)(ushort)(order + 32768) << 32 | ~far;
        // Opaque things change the device's state least often when those of one shader, then of one material, come together.
        return queue | (ulong)(byte)material.Source.Number << 40 | (ulong)(ushort)material.Id << 24 | far >> 8;
    }

    private void Grow()
    {
        Array.Resize(ref _items, Count * 2);
        Array.Resize(ref _keys, Count * 2);
        Array.Resize(ref _order, Count * 2);
    }
}
