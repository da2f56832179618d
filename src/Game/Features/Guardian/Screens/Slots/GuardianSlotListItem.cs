namespace Game;

/// <summary>A row of a grid of guardians: as many copies of its first slot as fit.</summary>
public sealed partial class GuardianSlotListItem : Component
{
    private readonly List<UIGuardianSlot> _slots = [];

    [Authored] private UIGuardianSlot _slot = null!;
    [Authored] private int _slotCount = 4;

    public int SlotCount => _slotCount;

    public IReadOnlyList<UIGuardianSlot> guardianSlotList => _slots;

    /// <summary>Whether the row has its slots.</summary>
    public bool IsReady => _slots.Count > 0;

    /// <summary>Makes the slots, once.</summary>
    public void Init()
    {
        if (IsReady) return;
        _slots.Add(_slot);
        while (_slots.Count < _slotCount) _slots.Add(_slot.Copy(Transform));
    }
}
