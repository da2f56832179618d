/*
 * Pays out claims on the item and boss books. Inside _player.Do the book checks and marks a claim
 * and yields reward ids, which GiveFromBooks hands out and has the client show; the callback takes
 * the result code. The three item requests differ only in the claim they pass to PayFromItemBook.
 */
using OutGame;

namespace Service;

// What the books of finds and victories pay.
internal sealed partial class FieldSession
{
    public override void ItemDictionaryReward(int itemDictionaryID, int arrayIndex, Delegate_ItemDictionaryReward__out__ return_action__, Current current__) =>
        PayFromItemBook(mine => [mine.ItemBook.Claim(itemDictionaryID, arrayIndex)], return_action__.Invoke);

    public override void ItemDictionaryGroupReward(int itemDictionaryID, Delegate_ItemDictionaryGroupReward__out__ return_action__, Current current__) =>
        PayFromItemBook(mine => [mine.ItemBook.ClaimWhole(itemDictionaryID)], return_action__.Invoke);

    /// <summary>
    /// ClaimAll is lazy and claims while GiveFromBooks enumerates it. Listing it first would test
    /// room for each reward before the earlier ones were in the bags.
    /// </summary>
    public override void ItemDictionaryRewardAll(Delegate_ItemDictionaryRewardAll__out__ return_action__, Current current__) =>
        PayFromItemBook(static mine => mine.ItemBook.ClaimAll(mine.HasRoomForReward), return_action__.Invoke);

    public override void BossDictionaryReward(int monsterID, bool isHard, int rewardLevel, Delegate_BossDictionaryReward__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.GiveFromBooks(
            eRewardReasonType.BossDictionary, [deed.Mine.BossBook.Claim(monsterID, isHard, rewardLevel)], eSERVER_ERROR.BOSS_DICTIONARY_OVERFLOW_COST, this), return_action__.Invoke);

    private void PayFromItemBook(Func<Hand, IEnumerable<int>> claim, Action<eSERVER_ERROR> answer) =>
        _player.Do(deed => deed.Mine.GiveFromBooks(eRewardReasonType.ItemDictionary, claim(deed.Mine), eSERVER_ERROR.ITEM_DICTIONARY_OVERFLOW_COST, this), answer);
}
