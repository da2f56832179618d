using DB;

namespace Game;

public static partial class ItemMananger
{
    private const int TooManyLocks = 7002010;

    /// <summary>A piece of equipment was locked or unlocked.</summary>
    public static Action<ItemUid, bool>? onChangeEquipItemLockCallback
    {
        get => InPlay.Of<LockListeners>().All;
        set => InPlay.Of<LockListeners>().All = value;
    }

    /// <summary>Locks or unlocks a piece of equipment, unless the player has done so too often just now.</summary>
    public static void TryEquipItemLock(ItemUid uid, bool isLock)
    {
        var locks = Global.LocalCoolTimeManager;
        if (locks.IsValidLockStack) RequestEquipItemLock(uid, isLock).LeaveRunning();
        else Global.UIManager.OpenMsgPopup(TooManyLocks, null, null, Math.Max((int)MathF.Ceiling(locks.changeLockRemainTime), 1));
    }

    /// <summary>The servers push the changed piece before they answer.</summary>
    public static Task RequestEquipItemLock(ItemUid uid, bool isLock) => Global.LocalCoolTimeManager.UseLock()
        ? Requests.Ask(server => server.EquipItemLock(uid, isLock), _ => TellLock(uid))
        : Task.CompletedTask;

    private static void TellLock(ItemUid uid)
    {
        if (RecordHost.Player.FindEquipItem(uid) is { } piece) onChangeEquipItemLockCallback?.Invoke(uid, piece.is_lock);
    }

    private sealed class LockListeners
    {
        public Action<ItemUid, bool>? All;
    }
}
