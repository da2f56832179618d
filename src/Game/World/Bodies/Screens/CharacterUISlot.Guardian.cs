/*
 * Keeps one guardian at most beside the slot's body. InitGuardian releases the present one first,
 * even when no new one follows, and needs the body to be there already.
 */
using DB.game;

namespace Game;

public sealed partial class CharacterUISlot
{
    private Guardian? _guardian;

    /// <summary>Shows the character's guardian beside it; none lets the present one go.</summary>
    public void InitGuardian(eCharacterClassType classType, t_guardian? equippedGuardian)
    {
        ReleaseGuardian();
        if (equippedGuardian is null || Body is not { } body || body == null) return;
        _guardian = GuardianCreateHelper.CreateGuardian(
            body, classType, equippedGuardian.id, equippedGuardian.level, equippedGuardian.passive_level, eObjectLayer.UIModel);
    }

    private void ReleaseGuardian()
    {
        if (_guardian) _guardian.Release(false);
        // Forgetting it keeps a second call from releasing it again.
        _guardian = null;
    }
}
