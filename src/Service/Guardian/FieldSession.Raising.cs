/*
 * Runs a player's guardian requests, each as one deed through _player.Do, with the outcome going
 * to the reply callback. The checks, payments and changes are in Hand, reached through deed.Mine.
 * When the companion is exchanged, levelled up or taught, an action handed to deed.Then shows it
 * with ShowGuardian.
 */
using MultiGame;
using TBL.GameModeTable;

namespace Service;

// What one does with guardians on their page. The channel sees what becomes of the companion.
internal sealed partial class FieldSession
{
    public override void GuardianChange(GuardianUid guardianUid, Delegate_GuardianChange__out__ return_action__, Current current__) => _player.Do(deed =>
    {
        // Asked before anything is changed or paid. A battle refuses only if its mode has a row
        // with ChangeGuardian false; a mode without a row gives null, which the pattern does not
        // match, so the change is allowed.
        NeedCare();
        deed.Mine.Befriend(guardianUid);
        deed.Then(() => ShowGuardian(eGuardianNetPlayerChangeType.GuardianChange));
    }, return_action__.Invoke);

    public override void GuardianLock(GuardianUid guardianUID, bool isLock, Delegate_GuardianLock__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.LockGuardian(guardianUID, isLock), return_action__.Invoke);

    public override void GuardianInventoryBuy(int buyAddCount, Delegate_GuardianInventoryBuy__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.BuyRoomForGuardians(buyAddCount), return_action__.Invoke);

    public override void GuardianLevelUp(GuardianUid guardianUid, List<GuardianUid> uidList, Delegate_GuardianLevelUp__out__ return_action__, Current current__) => _player.Do(deed =>
    {
        NeedCare();
        deed.Mine.RaiseGuardian(guardianUid, uidList);
        ShowCompanion(deed, guardianUid, eGuardianNetPlayerChangeType.LevelUP);
    }, return_action__.Invoke);

    public override void GuardianEnchant(GuardianUid guardianUid, List<GuardianUid> uidList, Delegate_GuardianEnchant__out__ return_action__, Current current__) => _player.Do(deed =>
    {
        NeedCare();
        deed.Mine.TeachGuardian(guardianUid, uidList);
        ShowCompanion(deed, guardianUid, eGuardianNetPlayerChangeType.Enchant);
    }, return_action__.Invoke);

    /// <summary>In some battles everybody keeps whom he came with.</summary>
    private void NeedCare() => Need(GameMode.Map_.GetValueOrDefault(_channel.Stage.GameModeID) is not { ChangeGuardian: false });

    private void ShowCompanion(Deed deed, GuardianUid changed, eGuardianNetPlayerChangeType change)
    {
        // Only the equipped guardian is shown, so raising another one from the list causes no
        // notice here.
        if (deed.Mine.Tables.guardianInfo.equip_guardian_uid == changed) deed.Then(() => ShowGuardian(change));
    }
}
