/*
 * Hands composing, awakening and changing of guardians to the character's side of a deed, and
 * shapes each result for the client's callback.
 */
using MultiGame;
using OutGame;

namespace Service;

// Guardians that join, awaken and change.
internal sealed partial class FieldSession
{
    /// <summary>
    /// A missing result becomes an empty list.
    /// </summary>
    public override void GuardianCompose(List<GuardianComposeInfo> list, Delegate_GuardianCompose__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.Join(list), (code, results) => return_action__(code, results ?? []));

    /// <summary>
    /// The flag is derived from the result: it is true only when Awaken gave something other than
    /// the default value.
    /// </summary>
    public override void GuardianGradeUp(GuardianUid guardianUID, Delegate_GuardianGradeUp__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.Awaken(guardianUID), (code, awakened) => return_action__(code, awakened != default, awakened));

    public override void GuardianRandomChange(GuardianUid guardianUID, Delegate_GuardianRandomChange__out__ return_action__, Current current__) =>
        _player.Do(deed => deed.Mine.ChangeGuardian(guardianUID), return_action__.Invoke);
}
