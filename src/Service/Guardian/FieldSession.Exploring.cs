/*
 * Passes the three exploration calls of a client on to the character's side of a deed and returns
 * the outcome through the callback.
 */
using MultiGame;
using OutGame;

namespace Service;

internal sealed partial class FieldSession
{
    public override void GuardianExplorationStart(GuardianUid guardianUID, int explorationID, Delegate_GuardianExplorationStart__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.SendExploring(guardianUID, explorationID), return_action__.Invoke);

    public override void GuardianExplorationCancel(GuardianUid guardianUID, Delegate_GuardianExplorationCancel__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.CallBack(guardianUID), return_action__.Invoke);

    /// <summary>
    /// Without a find, as when the deed yields no result, the client gets two empty rewards instead
    /// of nulls.
    /// </summary>
    public override void GuardianExplorationCompleted(GuardianUid guardianUID, Delegate_GuardianExplorationCompleted__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.Welcome(guardianUID), (code, found) => return_action__(code, found?.Usual ?? new RewardInfo(), found?.Special ?? new RewardInfo()));
}
