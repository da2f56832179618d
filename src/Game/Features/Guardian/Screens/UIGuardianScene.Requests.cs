/*
 * Locks guardians and buys room for more of them. Each request is checked against local data
 * first, and a refusal opens a message instead of asking the service. Answers arrive later, so the
 * code looks at the guardian or page again before using it.
 */
using DB;
using TBL.Guardian;

namespace Game;

// What the page asks the service for itself.
public sealed partial class UIGuardianScene
{
    private const int IsExploring = 113423, CoolsDown = 7002010, NoMoreRoom = 6000080, HasMoreRoom = 6000090;

    public void TryToggleGuardianLock(GuardianUid guardianUid)
    {
        if (Find(guardianUid) is not { } guardian) return;
        var locks = Global.LocalCoolTimeManager;
        // Rounds up and shows at least 1: 2.3 remaining becomes 3, and 0 becomes 1.
        if (!locks.IsValidLockStack) Screens.OpenMsgPopup(CoolsDown, null, null, Math.Max(1, (int)MathF.Ceiling(locks.changeLockRemainTime)));
        else if (guardian.isExploring) Screens.OpenMsgPopup(IsExploring);
        else RequestGuardianLock(guardianUid, !guardian.is_lock).LeaveRunning();
    }

    /// <param name="extensionAddCount">How many steps the player has afterwards.</param>
    public void TryGuardianInvenExtention(int extensionAddCount)
    {
        Screens.CloseUI<UIGuardianInventoryExtensionPopup>(false);
        Requests.Ask(server => server.GuardianInventoryBuy(extensionAddCount), _ =>
        {
            Screens.OpenMsgPopup(HasMoreRoom);
            if (this) UpdateGuardianInvenCount();
        }).LeaveRunning();
    }

    private static async Task RequestGuardianLock(GuardianUid guardianUid, bool isLock)
    {
        // UseLock comes first, so a refused use sends no request.
        if (!Global.LocalCoolTimeManager.UseLock() || !await Requests.Ask(server => server.GuardianLock(guardianUid, isLock))) return;
        // Reports the lock state now on record, not the one asked for.
        if (Find(guardianUid) is { } guardian) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.GuardianLockChange, guardianUid, guardian.is_lock);
    }

    private static void OnClick_InventoryExtension()
    {
        // The next step needs a table row: with 2 steps bought, key 3 must exist.
        if (GuardianInventory.Map_.ContainsKey((short)(RecordHost.Player.guardianInfo.InventoryAddCount + 1))) Screens.OpenUI<UIGuardianInventoryExtensionPopup>(false);
        else Screens.OpenMsgPopup(NoMoreRoom);
    }
}
