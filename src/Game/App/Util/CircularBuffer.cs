namespace Game;

/// <summary>Keeps the newest items; once full, each push replaces the oldest. Offset 0 is the oldest item.</summary>
public class CircularBuffer<T>
{
    private int _startRawOffset;
    private int _nextRawOffset;
    private readonly int _capacity;
    private readonly T[] _buffer;
    private readonly T _initialValue;
    private bool _isFull;

    /// <param name="initializeValue">Whether the slots begin with the initial value.</param>
    /// <param name="initialValue">What slots are reset to.</param>
    public CircularBuffer(int capacity, bool initializeValue, T initialValue)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(capacity, 1);
        _capacity = capacity;
        _buffer = new T[capacity];
        _initialValue = initialValue;
        Clear(initializeValue);
    }

    public int Count => _isFull ? _capacity : Wrap(_nextRawOffset - _startRawOffset + _capacity);

    /// <summary>All slots, in their own order.</summary>
    public T[] RawBuffer => _buffer;

    public T this[int offset]
    {
        get => _buffer[SlotOf(offset)];
        set => Set(offset, value);
    }

    public virtual void Push(T item)
    {
        _buffer[_nextRawOffset] = item;
        _nextRawOffset = Wrap(_nextRawOffset + 1);
        if (_isFull) _startRawOffset = _nextRawOffset;
        else _isFull = _nextRawOffset == _startRawOffset;
    }

    public virtual void Set(int offset, T item) => _buffer[SlotOf(offset)] = item;

    /// <summary>Removes the newest item.</summary>
    public virtual bool Pop(bool resetRemovedValue) => Pop(Math.Max(0, Count - 1), resetRemovedValue);

    /// <summary>Removes an item and all that are newer.</summary>
    public virtual bool Pop(int offset, bool resetRemovedValue)
    {
        var count = Count;
        if (count == 0)
        {
            Log.Error("You can not pop for an empty cicular buffer.");
            return false;
        }
        if (offset < 0 || offset >= count)
        {
            Log.Error($"{offset} is out of range.");
            return false;
        }
        if (resetRemovedValue)
        {
            for (var i = offset; i < count; i++) _buffer[SlotOf(i)] = _initialValue;
        }
        _nextRawOffset = SlotOf(offset);
        _isFull = false;
        return true;
    }

    public virtual void Clear(bool resetValue)
    {
        _startRawOffset = _nextRawOffset = 0;
        _isFull = false;
        if (resetValue) Array.Fill(_buffer, _initialValue);
    }

    private int SlotOf(int offset) => Wrap(_startRawOffset + offset);

    private int Wrap(int rawOffset) => rawOffset >= _capacity ? rawOffset - _capacity : rawOffset;
}
