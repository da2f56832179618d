namespace ZozivuVIR;

/// <summary>Gives out servant ids in blocks of shuffled order; an id that comes back waits behind all that are free.</summary>
internal sealed class ServantIds
{
    private const int BlockSize = 100_000;

    private readonly Queue<uint> _free = new(BlockSize);
    private uint _nextBlock = 1;

    public uint Take()
    {
        lock (_free)
        {
            if (_free.Count == 0) AddBlock();
            return _free.Dequeue();
        }
    }

    public void Return(uint id)
    {
        lock (_free) _free.Enqueue(id);
    }

    private void AddBlock()
    {
        var block = new uint[BlockSize];
        for (var i = 0; i < BlockSize; i++) block[i] = _nextBlock++;
        Random.Shared.Shuffle(block);
        foreach (var id in block) _free.Enqueue(id);
    }
}
