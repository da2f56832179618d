namespace RTC;

/// <summary>The last things of a kind, through which one goes back and forth.</summary>
public sealed class CircularBuffer<T>
{
    private readonly T?[] _buffer;
    private int _front;
    private int _position = -1;
    private bool _full;

    public CircularBuffer(int capacity)
    {
        if (capacity < 1) throw new ArgumentOutOfRangeException(nameof(capacity), "Capacity cannot be less or equal to zero.");
        _buffer = new T?[capacity];
    }

    public void Add(T item)
    {
        _buffer[_front++] = item;
        if (_front < _buffer.Length) return;
        _front = 0;
        _full = true;
    }

    /// <summary>The next newer one; after the newest comes the oldest.</summary>
    public T? GetNext()
    {
        _position++;
        if (_position == _buffer.Length || _position == _front) _position = 0;
        return _buffer[_position];
    }

    /// <summary>The next older one; until the buffer is full, nothing stands before the oldest.</summary>
    public T? GetPrevious()
    {
        _position--;
        if (_position < 0) _position = _full ? _buffer.Length - 1 : _front;
        return _buffer[_position];
    }
}
